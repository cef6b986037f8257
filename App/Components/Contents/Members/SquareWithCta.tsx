/*
 * Lays a caption, a title, a body and a button over a picture. The button is drawn in each case,
 * which is why `hasButton` is set without a condition.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Button } from "../../DesignSystem/Button/Button";
import { Copy } from "../shared/Copy";
import { PictureTile } from "../shared/PictureTile";
import { partIds } from "../shared/partIds";

type SquareWithCtaProps = {
  image_url?: string;
  subtitle?: string;
  title?: string;
  body?: string;
  cta?: string;
  /**
   * Shared by the tile and its button, so the caller isn't told which of them was pressed.
   */
  onPress?: () => void;
  testID?: string;
};

export function SquareWithCta({
  image_url,
  subtitle,
  title,
  body,
  cta,
  onPress,
  testID,
}: SquareWithCtaProps) {
  // The tile keeps the plain `testID`; picture, gradient, texts and button get ids derived from
  // it.
  const id = partIds(testID);
  return (
    <PictureTile
      image_url={image_url}
      onPress={onPress}
      hasButton
      testID={testID}
      imageTestID={id("image")}
      gradientTestID={id("gradient")}
    >
      <View style={tailwind`items-start px-4 py-7`}>
        <Copy look="caption" className="text-sm" testID={id("subtitle")}>
          {subtitle}
        </Copy>
        <Copy look="title" white testID={id("title")}>
          {title}
        </Copy>
        <Copy look="body" white testID={id("body")}>
          {body}
        </Copy>
        <Button
          title={cta}
          variant="tertiary-white"
          onPress={onPress}
          containerClassName="mt-4 px-8"
          testID={id("cta")}
        />
      </View>
    </PictureTile>
  );
}
