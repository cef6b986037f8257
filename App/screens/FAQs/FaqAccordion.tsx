import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { useState } from "react";
import { Pressable, View } from "react-native";
import type { FaqSection } from "./faqContent";

const icon = { width: 24, height: 24, color: Colors.grey };

/** One section open at a time. Its place in the list counts: another search opens what stands there then. */
export function FaqAccordion({ sections }: { sections: FaqSection[] }) {
  const [open, setOpen] = useState<number | undefined>(0);

  return sections.map(({ title, data }, index) => {
    const isOpen = index === open;
    const Sign = isOpen ? Icons.CloseSmall : Icons.Plus;
    return (
      // The same title may come twice.
      // biome-ignore lint/suspicious/noArrayIndexKey: a section is known by its place
      <View key={index} style={tailwind`border-b border-border`}>
        <Pressable
          role="button"
          aria-expanded={isOpen}
          onPress={() => setOpen(isOpen ? undefined : index)}
          style={tailwind`min-h-14 flex-row items-center justify-between gap-4 px-4 py-3`}
        >
          <Text fontWeight="medium" className="shrink">
            {title}
          </Text>
          <Sign {...icon} />
        </Pressable>
        {isOpen && (
          <View style={tailwind`gap-4 px-4 pb-5`}>
            {data?.map(({ q, a }, place) => (
              <View key={q ?? place} style={tailwind`gap-1`}>
                {!!q && <Text fontWeight="semibold">{q}</Text>}
                {!!a && <Text className="text-gray15">{a}</Text>}
              </View>
            ))}
          </View>
        )}
      </View>
    );
  });
}
