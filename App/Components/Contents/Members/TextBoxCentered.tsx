/*
 * A white box with a title, a description and a link, all centered. It keeps no state: texts,
 * handler and extra classes for each part come from the caller.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Copy } from "../shared/Copy";
import { CtaLink } from "../shared/CtaLink";
import { partIds } from "../shared/partIds";

type TextBoxCenteredProps = {
  title?: string;
  description?: string;
  cta?: string;
  onPress?: () => void;
  /**
   * A prefix for the ids of the parts. Even the box gets a derived one, from `root`, and not the
   * prefix itself.
   */
  testID?: string;
  /**
   * Comes after the built-in classes, so `bg-black` here takes the place of `bg-white`.
   */
  containerClassName?: ClassInput;
  titleClassName?: ClassInput;
  descriptionClassName?: ClassInput;
  /**
   * Goes to the link, while `ctaTextClassName` goes to the title within it.
   */
  ctaClassName?: ClassInput;
  ctaTextClassName?: ClassInput;
};

export function TextBoxCentered({
  title,
  description,
  cta,
  onPress,
  testID,
  containerClassName,
  titleClassName,
  descriptionClassName,
  ctaClassName,
  ctaTextClassName,
}: TextBoxCenteredProps) {
  const id = partIds(testID);
  return (
    <View style={tailwind.style("bg-white px-4 py-12", containerClassName)} {...testProperties(id("root"))}>
      <Copy look="largeTitle" centered className={["mb-2", titleClassName]} testID={id("title")}>
        {title}
      </Copy>
      <Copy look="body" centered className={["mb-7", descriptionClassName]} testID={id("description")}>
        {description}
      </Copy>
      <CtaLink
        title={cta}
        onPress={onPress}
        centered
        linkClassName={ctaClassName}
        titleClassName={ctaTextClassName}
        testID={id("cta")}
        titleTestID={id("cta_text")}
      />
    </View>
  );
}
