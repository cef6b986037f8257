/*
 * Renders a list of sections as headers that open and close, and mounts a section's content only
 * while it is open. The open ones are kept as positions in a state array, which a press on a
 * header changes and each render reads.
 */
import type { DisplayTemplate } from "@domain/content";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useState } from "react";
import { TouchableOpacity, View } from "react-native";
import { Icon } from "../../DesignSystem/Icon/Icon";
import { Text } from "../../DesignSystem/Text/Text";
import { Content } from "./Content";
import type { ProductInfoSection } from "./infoSections";

type ProductInfoAccordionProps = {
  sections: readonly ProductInfoSection[];
  openFirstSection?: boolean;
  template?: DisplayTemplate;
};

/** What there is to know about a product, each section behind its title. */
export function ProductInfoAccordion({
  sections,
  openFirstSection = false,
  template,
}: ProductInfoAccordionProps) {
  // Read on the first render only: a later change of openFirstSection opens or closes nothing.
  // Positions are kept, not groups, so if the sections change order, the same places stay open.
  const [open, setOpen] = useState(openFirstSection ? [0] : []);
  // Sections open independently of each other: from [0], pressing the third header gives [0, 2],
  // and pressing the first then gives [2]. A new array is made each time, since React skips an
  // update to the same one.
  const toggle = (position: number) =>
    setOpen(open.includes(position) ? open.filter((other) => other !== position) : [...open, position]);

  return sections.map((section, position) => {
    const isOpen = open.includes(position);
    return (
      <View key={section.group} style={tailwind`border-b border-border`}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isOpen}
          activeOpacity={0.8}
          onPress={() => toggle(position)}
          style={tailwind`min-h-14 flex-row items-center justify-between py-3`}
          {...testProperties(`accordion-header-${section.group}`)}
        >
          <Text className={["mr-4 flex-1 uppercase", template?.pdp?.infoAccordion?.sectionTitle]}>
            {section.group}
          </Text>
          <Icon iconName={isOpen ? "ChevronUp" : "ChevronDown"} width={24} height={24} />
        </TouchableOpacity>
        {isOpen && (
          <View style={tailwind`pb-5`} {...testProperties(`accordion-content-${section.group}`)}>
            <Content section={section} template={template} />
          </View>
        )}
      </View>
    );
  });
}
