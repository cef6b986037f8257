/*
 * Lists the service rows of the shopping cart screen in the order they come, with a gap between
 * them but none after the last.
 */
import { useShoppingCartScreenRemote } from "@domain/content/screenReaders";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { CustomerServiceContentItem } from "./CustomerServiceContentItem";

/** What the shop promises, and how to reach it. */
export function CustomerServiceContent({ containerClassName }: { containerClassName?: ClassInput }) {
  const { customerServiceContent } = useShoppingCartScreenRemote();
  const { t } = useTranslation();
  // Rows with an empty translation go before the layout, so that the last row left is the one
  // without a margin.
  const items = customerServiceContent?.items?.filter(({ text }) => t(text)) ?? [];
  return (
    <View style={tailwind.style("bg-background p-4", containerClassName)}>
      {items.map((item, index) => (
        <View
          key={item.text}
          style={index < items.length - 1 && { marginBottom: (item.marginBottom ?? DEFAULT_GAP) * STEP }}
        >
          <CustomerServiceContentItem item={item} />
        </View>
      ))}
    </View>
  );
}

const STEP = 4;
/**
 * Counted in steps: 4 × 4 gives 16, a row with marginBottom 2 gets 8, and 0 stays 0 because `??`
 * replaces only null and undefined.
 */
const DEFAULT_GAP = 4;
