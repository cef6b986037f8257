/*
 * Stacks a title, a body text and any number of buttons, aligned to the left. The buttons share
 * one onPress, which learns from the address it receives which of them was pressed.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Button, type ButtonVariant } from "../../DesignSystem/Button/Button";
import { Copy } from "../shared/Copy";

type LeftAlignedTextBoxWithCTAProps = {
  title?: string;
  bodyText?: string;
  bodyTextClassName?: ClassInput;
  /**
   * A button without a variant becomes "tertiary". The first one stands further from the text
   * (mt-6) than those after it (mt-2).
   */
  buttonConfig?: { cta_text?: string; cta_url?: string; buttonVariants?: ButtonVariant }[];
  containerClassName?: ClassInput;
  /**
   * Receives undefined for a button without a cta_url.
   */
  onPress?: (url?: string) => void;
};

export const LeftAlignedTextBoxWithCTA = ({
  title,
  bodyText,
  bodyTextClassName,
  buttonConfig,
  containerClassName,
  onPress,
}: LeftAlignedTextBoxWithCTAProps) => (
  <View style={tailwind.style("px-4 py-6", containerClassName)}>
    <Copy look="title">{title}</Copy>
    <Copy look="body" className={["mt-2", bodyTextClassName]}>
      {bodyText}
    </Copy>
    {buttonConfig?.map(({ cta_text, cta_url, buttonVariants }, index) => (
      <Button
        // biome-ignore lint/suspicious/noArrayIndexKey: two buttons may say and open the same
        key={index}
        title={cta_text}
        variant={buttonVariants || "tertiary"}
        onPress={() => onPress?.(cta_url)}
        containerClassName={index === 0 ? "mt-6" : "mt-2"}
      />
    ))}
  </View>
);
