/*
 * Stacks a title, a body text and an optional link, all centred. The link appears when it has a
 * title, and its press handler travels with it.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Text } from "../../DesignSystem/Text/Text";
import { Copy } from "../shared/Copy";
import { CtaLink } from "../shared/CtaLink";
import type { TextLink } from "./TextLink";

type CenteredTextBoxWithCTAProps = {
  title?: string;
  bodyText?: string;
  touchableOpacityConfig?: TextLink;
  containerClassName?: ClassInput;
};

/**
 * The heading role is set only with a title, so that screen readers do not meet an empty heading.
 */
export const CenteredTextBoxWithCTA = ({
  title,
  bodyText,
  touchableOpacityConfig: link,
  containerClassName,
}: CenteredTextBoxWithCTAProps) => (
  <View style={tailwind.style("items-center px-4 py-6", containerClassName)}>
    <Text role={title ? "heading" : undefined} className="text-center text-lg uppercase">
      {title}
    </Text>
    <Copy look="body" centered className="mt-2 text-gray15">
      {bodyText}
    </Copy>
    {!!link?.title && <CtaLink {...link} centered className="mt-4" titleClassName="text-center" />}
  </View>
);
