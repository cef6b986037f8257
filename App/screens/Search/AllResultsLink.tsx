/*
 * Links to the results for a typed text, either as one translated phrase with the text inside or
 * as two lines, with the text on its own.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { Pressable } from "react-native";

const MAX_LENGTH_BESIDE = 15;

/** A long text stands below the words, a short one among them. */
export function AllResultsLink({ text, onPress }: { text: string; onPress: () => void }) {
  const { t } = useTranslation();
  // Fifteen characters still fit inside the phrase; sixteen give two lines.
  const lines =
    text.length > MAX_LENGTH_BESIDE
      ? [t("search.viewAllResults"), text]
      : [t("search.viewResult", { words: text })];
  return (
    <Pressable role="link" onPress={onPress} style={tailwind`mb-4 min-h-11 justify-center self-start`}>
      {lines.map((line) => (
        <Text key={line} fontWeight="medium" className="text-sm underline">
          {line}
        </Text>
      ))}
    </Pressable>
  );
}
