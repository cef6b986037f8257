/*
 * Fills the band of a usable card with its description and, on a secondary card, a pill before it.
 * The tier chooses the colours and says whether its picture already bears the name. In that case
 * the text is drawn transparent, not left out, so the button keeps a name.
 */
import { useTranslation } from "react-i18next";
import { CardBand } from "./CardBand";
import { CardPill } from "./CardPill";
import type { CardHeaderProps } from "./cardFace.types";
import { FaceText } from "./FaceText";

/**
 * Without ink both texts keep their default colour.
 */
type TierHeaderProps = CardHeaderProps & { pill: string; ink?: string; isNameInPicture?: boolean };

export function TierHeader({ pill, ink, isNameInPicture, ...props }: TierHeaderProps) {
  const { t } = useTranslation();
  const { cardData, isSecondary } = props;
  // A name that stands first is set 24 from the edge; after a pill 16 is enough, as the pill has
  // its own margin.
  return (
    <CardBand {...props} testID="resume-orbel-card" className="h-full">
      {isSecondary && (
        <CardPill text={t("credit.payments.card.secondary")} className={`ml-4 ${pill}`} textClassName={ink} />
      )}
      <FaceText
        numberOfLines={1}
        fontWeight="medium"
        className={[
          "shrink uppercase",
          isSecondary && !isNameInPicture ? "ml-4" : "ml-6",
          isNameInPicture ? "text-transparent" : ink, // still there for screen readers
        ]}
      >
        {cardData.cardDescription}
      </FaceText>
    </CardBand>
  );
}
