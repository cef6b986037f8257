/*
 * Draws the heading for the benefits and, depending on the holder's tier, a text below it.
 * RemoteComponent gets the same props as the local fallback.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { RemoteComponent } from "@components/RemoteComponent/RemoteComponent";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

type CreditBenefitsHeaderContentProps = {
  /** The word for the tier of the holder's card. */
  cardFranchise?: string;
};

export default function CreditBenefitsHeaderContent(props: CreditBenefitsHeaderContentProps) {
  return (
    <RemoteComponent
      path="Components/CreditSection/Benefits/CreditBenefitsHeaderContent"
      fallback={<Heading {...props} />}
      {...props}
    />
  );
}

/**
 * Without a tier, the guest text follows the title. "VANTA" and "ORBEL" get a sentence in three
 * parts, whose middle is looked up by the tier in lower case: "ORBEL" reads
 * credit.benefits.approachingLevel.orbel. For another value, such as "MARVOSA", the title stands
 * alone. A tier added to the condition needs its own translation key.
 */
function Heading({ cardFranchise }: CreditBenefitsHeaderContentProps) {
  const { t } = useTranslation();
  return (
    <View>
      <Text role="heading" fontWeight="medium" numberOfLines={2} className="mb-4 text-lg uppercase">
        {t("credit.benefits.headingTitle")}
      </Text>
      {!cardFranchise && <Text>{t("credit.benefits.approachingLevelGuest")}</Text>}
      {(cardFranchise === "VANTA" || cardFranchise === "ORBEL") && (
        <Text numberOfLines={2} adjustsFontSizeToFit>
          {t("credit.benefits.approachingLevelPartOne")}{" "}
          <Text fontWeight="medium">
            {t(`credit.benefits.approachingLevel.${cardFranchise.toLowerCase()}`)}
          </Text>{" "}
          {t("credit.benefits.approachingLevelPartTwo")}
        </Text>
      )}
    </View>
  );
}
