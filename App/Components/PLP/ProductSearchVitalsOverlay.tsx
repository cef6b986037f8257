/*
 * Draws a small panel over a product list with the state of its query, one line for each value.
 * Whether it shows is kept in the shared development state, which the close button toggles, so the
 * choice holds for each list that mounts it.
 */
import { development, toggleProductListVitalsOverlay } from "@config/development";
import { tailwind } from "@lib/pure/tailwind";
import { Colors, Icons } from "@themes";
import { ScrollView, useWindowDimensions, View } from "react-native";
import { useSnapshot } from "valtio";
import { Pressable } from "../DesignSystem/Pressable/Pressable";
import { Text } from "../DesignSystem/Text/Text";

/**
 * The constant tuple serves twice: its literal names form the type below, and the panel prints
 * them in this order.
 */
const flags = [
  "isInitialLoading",
  "isLoading",
  "isFetching",
  "isFetchingNextPage",
  "isError",
  "isSuccess",
  "isPreviousData",
  "isRefetching",
] as const;

/**
 * A name added to the tuple becomes a required boolean here, so callers that don't pass it no
 * longer compile.
 */
type Vitals = { [Flag in (typeof flags)[number]]: boolean } & {
  status: string;
  fetchStatus: string;
  hasNextPage?: boolean;
  total: number;
  productsFetchCount: number;
  error?: unknown;
};

/** For developers: how the search behind a list is doing. */
export function ProductSearchVitalsOverlay(vitals: Vitals) {
  // The snapshot subscribes this component, so toggling the flag renders it again.
  const { showProductListVitalsOverlay } = useSnapshot(development);
  const { width } = useWindowDimensions();
  if (!showProductListVitalsOverlay) return null;

  // Entries without news become false or undefined and are skipped when drawn. Each line starts
  // with its own label, which keeps the lines distinct as keys.
  const lines = [
    `status: ${vitals.status}`,
    `fetchStatus: ${vitals.fetchStatus}`,
    ...flags.map((flag) => `${flag}: ${vitals[flag]}`),
    vitals.hasNextPage && "hasNextPage: true",
    `Products Fetched Count: ${vitals.productsFetchCount}`,
    `Products Total: ${vitals.total}`,
    Boolean(vitals.error) && `Error: ${vitals.error}`,
  ];
  return (
    <View style={[tailwind`absolute bottom-2 left-2 max-h-56 rounded-lg bg-fader p-2`, { width: width / 2 }]}>
      <ScrollView>
        {lines.map(
          (line) =>
            line && (
              <Text key={line} className="text-xs text-white">
                {line}
              </Text>
            ),
        )}
      </ScrollView>
      <Pressable
        activeOpacity={1}
        aria-label="Close"
        onPress={toggleProductListVitalsOverlay}
        style={tailwind`absolute right-1 top-1`}
      >
        <Icons.CloseCircle color={Colors.white} width={24} height={24} />
      </Pressable>
    </View>
  );
}
