/*
 * Draws a titled block that a press opens and closes, with one line for each label and amount. The
 * hook's `collapsed` moves the content, while `isOpen` picks the chevron and tells assistive
 * technology the state.
 */
import { CollapsableView } from "@components/DesignSystem/CollapsableView/CollapsableView";
import { Text } from "@components/DesignSystem/Text/Text";
import { useCollapsableView } from "@hooks/useCollapsableView";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, View } from "react-native";
import type { StatementRow } from "./statementFields";

/** Amounts behind their title. */
export function StatementSection({ title, rows }: { title: string; rows: readonly StatementRow[] }) {
  const { t } = useTranslation();
  const { collapsed, toggle } = useCollapsableView();
  const [isOpen, setIsOpen] = useState(false);
  const Chevron = isOpen ? Icons.ChevronUp : Icons.ChevronDown;

  // Labels are the keys of the rows, so they must differ within one section. An undefined amount
  // leaves its label with nothing beside it.
  return (
    <View style={tailwind`mb-0.5 bg-white`}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => {
          // The two states know nothing of each other: changing one without the other would leave
          // the chevron saying the opposite of the content.
          toggle();
          setIsOpen(!isOpen);
        }}
        style={tailwind`flex-row items-center justify-between gap-4 p-4`}
      >
        <Text className="shrink text-xs uppercase text-black1">{title}</Text>
        <Chevron />
      </Pressable>
      <CollapsableView collapsed={collapsed} duration={800} style={tailwind`px-4`}>
        {rows.map(({ label, amount }) => (
          <View key={label} style={tailwind`mb-3 flex-row justify-between gap-4`}>
            <Text className="shrink text-xs leading-[18px]">{t(label)}</Text>
            <Text fontWeight="medium" className="text-xs leading-[18px]">
              {amount}
            </Text>
          </View>
        ))}
      </CollapsableView>
    </View>
  );
}
