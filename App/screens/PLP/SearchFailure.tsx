/*
 * Shows a failed search as a message with a button to try again. The error is first reduced to one
 * of two fixed messages, so `ProductsError` learns the kind of failure but not its original text.
 */
import { CombinedGraphQLErrors, ServerError, ServerParseError } from "@apollo/client";
import { Button } from "@components/DesignSystem/Button/Button";
import { ProductsError } from "@components/PLP/ProductsError";
import { UnreadableAnswer } from "@lib/shapes";
import { tailwind } from "@lib/tailwind";
import { useTranslation } from "react-i18next";
import { type StyleProp, View, type ViewStyle } from "react-native";

type SearchFailureProps = { error: Error; onRetry: () => void; style?: StyleProp<ViewStyle> };

export function SearchFailure({ error, onRetry, style }: SearchFailureProps) {
  const { t } = useTranslation();
  return (
    <View style={[tailwind`items-center justify-center gap-6 p-8`, style]}>
      <ProductsError error={forShoppers(error)} />
      <Button title={t("retry")} variant="tertiary" onPress={onRetry} containerClassName="px-8" />
    </View>
  );
}

/** Neither the server's own words nor those of the network are meant for people. */
function forShoppers(error: Error) {
  // An answer that came, but as an error or unreadable, counts as the server's; anything else
  // counts as the network's. So `new TypeError("Failed to fetch")` gives "Network request failed".
  const isAnswer =
    [CombinedGraphQLErrors, ServerError, ServerParseError].some((kind) => kind.is(error)) ||
    error instanceof UnreadableAnswer;
  return { message: isAnswer ? "generic_internal_server_error" : "Network request failed" };
}
