/*
 * A white box with a title, a description and as many buttons as the caller lists, drawn in the
 * order of the list. Each entry brings its own label, look and handler, so the box itself knows
 * nothing of presses.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Button, type ButtonProps } from "../../DesignSystem/Button/Button";
import { Copy } from "../shared/Copy";
import { partIds } from "../shared/partIds";

type TextBoxWithDynamicCTAProps = {
  title?: string;
  description?: string;
  /**
   * The loop takes out just these four props. A further one has to be added both here and there to
   * reach the button.
   */
  buttons: readonly Pick<ButtonProps, "title" | "variant" | "onPress" | "containerClassName">[];
  testID?: string;
  /**
   * Styles the box. The field of the same name in an entry of `buttons` styles that button alone.
   */
  containerClassName?: ClassInput;
  titleClassName?: ClassInput;
  descriptionClassName?: ClassInput;
};

export function TextBoxWithDynamicCTA({
  title,
  description,
  buttons,
  testID,
  containerClassName,
  titleClassName,
  descriptionClassName,
}: TextBoxWithDynamicCTAProps) {
  // Within the loop below, `title` and `containerClassName` are those of the button and hide those
  // of the box.
  const id = partIds(testID);
  return (
    <View
      style={tailwind.style("bg-white px-4 pt-12 pb-4", containerClassName)}
      {...testProperties(id("root"))}
    >
      <Copy look="largeTitle" className={["mb-2", titleClassName]} testID={id("title")}>
        {title}
      </Copy>
      <Copy look="body" className={["mb-7 text-gray15", descriptionClassName]} testID={id("description")}>
        {description}
      </Copy>
      {buttons?.map(({ title, variant, onPress, containerClassName }, index) => (
        <Button
          // biome-ignore lint/suspicious/noArrayIndexKey: two buttons may say the same
          key={index}
          title={title}
          variant={variant}
          onPress={onPress}
          containerClassName={containerClassName}
        />
      ))}
    </View>
  );
}
