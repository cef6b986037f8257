/*
 * Fills the band of a card that can't be used with a status pill, the card's description and a
 * logo. The description takes the room between the other two and is cut to one line.
 */
import { Icons } from "@themes/Icons";
import { CardBand } from "./CardBand";
import { CardPill } from "./CardPill";
import type { CardHeaderProps } from "./cardFace.types";
import { FaceText } from "./FaceText";

type StatusHeaderProps = CardHeaderProps & { status: string; isAlarming?: boolean; testID: string };

/**
 * The remaining props, testID and onPress among them, go to CardBand untouched. Leaving out
 * isAlarming gives the plain colours.
 */
export const StatusHeader = ({ status, isAlarming, ...props }: StatusHeaderProps) => (
  <CardBand {...props} className="min-h-[58px] border-b border-gray10 pl-6 pr-4">
    <CardPill
      text={status}
      className={isAlarming ? "bg-error-light" : "bg-background"}
      textClassName={isAlarming ? "text-service-error" : undefined}
    />
    <FaceText numberOfLines={1} className="mx-3 flex-1 text-xs uppercase">
      {props.cardData.cardDescription}
    </FaceText>
    <Icons.CreditCardLogoBordered />
  </CardBand>
);
