/*
 * Shows the card tiers side by side as a radio group and reports the section key of a tile when it
 * is pressed. The default export gives its props to RemoteComponent, and the same props to the
 * local tiles that serve as the fallback. The tiles hold the selection themselves, so the owner
 * hears of a press but isn't called for the tile that is selected at the start.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { RemoteComponent } from "@components/RemoteComponent/RemoteComponent";
import { useCreditDashboardScreenRemote } from "@domain/content/screenReaders";
import { tailwind } from "@lib/pure/tailwind";
import { Picture } from "@platform/Picture";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";
import { benefitTiers, sectionKeyOf } from "./benefitTiers";

type CardListSectionProps = {
  /** The word for the tier of the holder's card. */
  cardFranchise?: string;
  onPressCard: (sectionKey: string) => void;
};

export default function CardListSection(props: CardListSectionProps) {
  return (
    <RemoteComponent
      path="Components/CreditSection/Benefits/CardListSection"
      fallback={<TierTiles {...props} />}
      {...props}
    />
  );
}

function TierTiles({ cardFranchise, onPressCard }: CardListSectionProps) {
  const { t } = useTranslation();
  const { marvosaCards } = useCreditDashboardScreenRemote();
  // Worked out on mount only: a later change of cardFranchise doesn't move the selection. A tier
  // that isn't listed, such as "TELLARO", starts at "card-benefit-vanta".
  const [selectedKey, setSelectedKey] = useState(() => sectionKeyOf(cardFranchise));

  return (
    <View
      role="radiogroup"
      aria-label={t("credit.paymentsDetail.selectCard")}
      style={tailwind`mt-4 flex-row gap-0.5`}
    >
      {benefitTiers.map(({ sectionKey, name, icon }) => {
        const isSelected = sectionKey === selectedKey;
        // A press on the selected tile reports its key again, though the state stays the same.
        const select = () => {
          onPressCard(sectionKey);
          setSelectedKey(sectionKey);
        };
        return (
          <TouchableOpacity
            key={sectionKey}
            accessibilityRole="radio"
            aria-checked={isSelected}
            activeOpacity={0.8}
            onPress={select}
            style={tailwind.style(
              "flex-1 items-center border border-background py-3",
              isSelected && "bg-background",
            )}
          >
            <View style={tailwind`h-[42px] w-16`}>
              {!!marvosaCards?.[icon] && <Picture source={marvosaCards[icon]} fit="contain" />}
            </View>
            <Text className="mt-3 px-1 text-center text-xxs uppercase">{t(name)}</Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}
