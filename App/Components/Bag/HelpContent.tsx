/*
 * Makes one row of each help item and hands the item that was pressed to the caller, who decides
 * what to open. The titles serve as keys, so they must differ.
 */
import { type BagHelpRow, useShoppingCartScreenRemote } from "@domain/content/screenReaders";
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { HelpContentItem } from "./HelpContentItem";

type HelpContentProps = {
  onHelpContentItemPress?: (item: BagHelpRow) => void;
  containerClassName?: ClassInput;
};

/** Questions that come up before paying, as the content server has them. */
export function HelpContent({ onHelpContentItemPress, containerClassName }: HelpContentProps) {
  const { helpContent } = useShoppingCartScreenRemote();
  // Without a list not even the container is drawn; an empty list still gives the container.
  if (!helpContent?.items) return null;
  return (
    <View style={tailwind.style(containerClassName)}>
      {helpContent.items.map((item) => (
        <HelpContentItem key={item.title} item={item} onPress={onHelpContentItemPress} />
      ))}
    </View>
  );
}
