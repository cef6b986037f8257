/*
 * Draws a usable card: a band on top, and below it the balances or the owner's name, then the
 * number and the expiry date. The tier supplies the header, colours and picture, and this
 * component does the layout. The measured width sets the height, and that sets the band's. The
 * picture comes from remote content, and the colours show until it is there.
 */
import { type CardPictures, useCreditDashboardScreenRemote } from "@domain/content/screenReaders";
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { tailwind } from "@lib/pure/tailwind";
import { outOfReach } from "@platform/focus";
import { Picture } from "@platform/Picture";
import { type ComponentType, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { BalanceRow } from "./BalanceRow";
import { CardNumberRow } from "./CardNumberRow";
import type { CardFaceProps, CardHeaderProps } from "./cardFace.types";
import { cardShadow } from "./cardShadow";
import { FaceText } from "./FaceText";

type TierFaceProps = CardFaceProps & {
  /**
   * Passed as a component, not an element, so that the face can hand it the card, the press and
   * the covered state itself.
   */
  Header: ComponentType<CardHeaderProps>;
  /**
   * Which of the remote pictures to use; the address itself is looked up at render.
   */
  picture: keyof CardPictures;
  /** The colours while the picture isn't there. */
  ground: string;
  /**
   * Colours the strip behind the header, apart from the rest of the face.
   */
  bandGround: string;
  ink: string;
};

/** That of a face which is as wide as it may be. */
const FULL_HEIGHT = 233;

/** The face of a card that can be used. */
export function TierFace({ Header, picture, ground, bandGround, ink, ...props }: TierFaceProps) {
  // An ownerName changes both rows: the available balance turns transparent but keeps its place,
  // and the name replaces the used one. On a secondary card without a name the used balance is
  // hidden the same way.
  const { cardData, onChangeSelectedCard, showShadow, isCovered = false, isSecondary, ownerName } = props;
  const { t } = useTranslation();
  const { marvosaCards } = useCreditDashboardScreenRemote();
  // At the full width of 358 the ratio gives 358 * 0.65 = 232.7, rounded up to 233, so such a card
  // doesn't jump after its first layout. A width of 320 gives 208. Only the width is read, so
  // setting the height doesn't set off another change.
  const [height, setHeight] = useState(FULL_HEIGHT);
  // The band takes 29% of the height: 68 of 233, or 61 of 208. The coloured strip and the header
  // share this value so that they line up.
  const band = { height: Math.ceil(height * 0.29) };
  // Undefined while the content or this picture is missing; the picture is then left out.
  const address = marvosaCards?.[picture];

  // Order matters here: the strip comes first, the picture covers it, and header and body lie on
  // top. The height is a minimum, so larger type can stretch the face.
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(Math.ceil(nativeEvent.layout.width * 0.65))}
      style={[{ minHeight: height }, tailwind.style("rounded-lg", ground, showShadow && cardShadow)]}
    >
      <View style={[band, tailwind.style("absolute inset-x-0 rounded-t-lg", bandGround)]} />
      {address && <Picture source={address} fit="fill" style={tailwind`rounded-lg`} />}
      <View style={band}>
        <Header
          cardData={cardData}
          onPress={onChangeSelectedCard}
          isCovered={isCovered}
          isSecondary={isSecondary}
        />
      </View>
      <View {...outOfReach(isCovered)} style={tailwind`grow px-6 pb-2 pt-3`}>
        <BalanceRow label={t("credit.resume.availableBalance")} ink={ink} isHidden={Boolean(ownerName)}>
          <FaceText fontWeight="medium" className={["text-lg", ink]}>
            {formatCurrency(cardData.creditAvailableAmount ?? "")}
          </FaceText>
        </BalanceRow>
        {ownerName ? (
          <FaceText numberOfLines={2} className={["uppercase", ink]}>
            {ownerName}
          </FaceText>
        ) : (
          <BalanceRow label={t("credit.resume.usedBalance")} ink={ink} isHidden={isSecondary}>
            <FaceText className={["text-xs", ink]}>{formatCurrency(cardData.totalBalance ?? "")}</FaceText>
          </BalanceRow>
        )}
        <View style={tailwind`max-h-8 grow`} />
        <CardNumberRow cardData={cardData} ink={ink} />
        <FaceText className={["mt-3 text-xs", ink]}>{cardData.expirationDateFormat}</FaceText>
      </View>
    </View>
  );
}
