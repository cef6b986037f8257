import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { useState } from "react";
import { BenefitsListSection } from "../Benefits/BenefitsListSection";
import CardListSection from "../Benefits/CardListSection";
import CreditBenefitsHeaderContent from "../Benefits/CreditBenefitsHeaderContent";
import CreditBenefitsNavigationContent from "../Benefits/CreditBenefitsNavigationContent";

const section = (tier: string, items: string[]) => ({
  sectionTitle: `credit.benefits.navigation.${tier}.title`,
  advertisement: "Promociones sujetas a cambios. Consulta las condiciones en tu tienda.",
  navigationItems: items.map((item) => ({
    title: `credit.benefits.navigation.${tier}.${item}`,
    bannerLocation: item,
  })),
});

const benefitsData = {
  benefitsNavigationList: {
    "card-benefit-vanta": section("vanta", ["one", "two", "three", "four"]),
    "card-benefit-orbel": section("orbel", ["one", "two", "three"]),
    "card-benefit-marvosa": section("marvosa", ["one", "two"]),
  },
};

function Benefits() {
  const [sectionKey, setSectionKey] = useState("card-benefit-orbel");
  return (
    <Story>
      <UseCase text="A holder's benefits" noPad containerClassName="p-4">
        <CreditBenefitsHeaderContent cardFranchise="ORBEL" />
        <CardListSection cardFranchise="ORBEL" onPressCard={setSectionKey} />
      </UseCase>
      <CreditBenefitsNavigationContent
        benefitsData={benefitsData}
        sectionKey={sectionKey}
        onPressBenefit={noop}
      />
    </Story>
  );
}

export default {
  group: "Store card",
  stories: {
    Benefits: () => <Benefits />,
    "Benefits header": () => (
      <Story>
        <UseCase text="Without a card">
          <CreditBenefitsHeaderContent />
        </UseCase>
        <UseCase text="Highest step">
          <CreditBenefitsHeaderContent cardFranchise="VANTA" />
        </UseCase>
        <UseCase text="Base card">
          <CreditBenefitsHeaderContent cardFranchise="MARVOSA" />
        </UseCase>
      </Story>
    ),
    "Benefit row": () => (
      <Story>
        <UseCase text="Default" noPad>
          <BenefitsListSection name="Meses sin intereses" onPress={noop} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
