/*
 * Draws an underlined link with an icon and calls onPress. What opens is left to the caller, and
 * so is the decision to leave the link out when there are no sizes.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { Pressable } from "react-native";
import type { ClassInput } from "twrnc";

type SizeGuideProps = { onPress: () => void; containerClassName?: ClassInput };

/** The link to the table of sizes. */
export function SizeGuide({ onPress, containerClassName }: SizeGuideProps) {
  const { t } = useTranslation();
  // The caller's classes come last and so win: a self-end from outside replaces the self-start
  // given here.
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        tailwind.style("min-h-[44px] flex-row items-center self-start", containerClassName),
        pressed && tailwind`opacity-60`,
      ]}
    >
      <Icons.SizeGuide width={20} />
      <Text className="ml-2 text-xs underline" {...testProperties("size_guide_link")}>
        {t("pdp.sizeGuide.title")}
      </Text>
    </Pressable>
  );
}
