/*
 * Lays a subtitle, a title, a body and an optional button over a picture. The same `onPress` goes
 * to the tile and to the button, and `hasButton` tells the tile whether there is one. The tile
 * keeps the plain `testID`, while its parts get ids with a prefix of their own.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Button, type ButtonVariant } from "../../DesignSystem/Button/Button";
import { Copy } from "../shared/Copy";
import { PictureTile } from "../shared/PictureTile";
import { partIds } from "../shared/partIds";

type FullHeightWithCtaProps = {
  image_url?: string;
  subtitle?: string;
  title?: string;
  body?: string;
  cta?: string;
  /**
   * Matters only when `cta` has text, as there is no button otherwise.
   */
  ctaVariant?: ButtonVariant;
  /**
   * Places the block of texts and also aligns the lines within each text.
   */
  align?: "center" | "left";
  onPress?: () => void;
  testID?: string;
  containerClassName?: ClassInput;
  /**
   * This and the two below are put after the built-in classes of their text.
   */
  subtitleClassName?: ClassInput;
  titleClassName?: ClassInput;
  bodyClassName?: ClassInput;
};

/** A hero: a picture across the screen with texts and a button over it. */
export function FullHeightWithCta({
  image_url,
  subtitle,
  title,
  body,
  cta,
  ctaVariant = "secondary",
  align = "center",
  onPress,
  testID,
  containerClassName,
  subtitleClassName,
  titleClassName,
  bodyClassName,
}: FullHeightWithCtaProps) {
  // `hero` becomes `hero_fhcc`. The check keeps a missing `testID` missing, where the template
  // alone would make the text `undefined_fhcc` of it.
  const id = partIds(testID && `${testID}_fhcc`);
  const centered = align === "center";
  // `Boolean(cta)` for the tile and `!!cta` for the button have to agree. An empty string counts
  // as no button in both.
  return (
    <PictureTile
      image_url={image_url}
      onPress={onPress}
      hasButton={Boolean(cta)}
      className={containerClassName}
      testID={testID}
      imageTestID={id("image")}
    >
      <View
        style={tailwind.style("px-4 py-6", centered ? "items-center" : "items-start")}
        {...testProperties(id("text_wrapper"))}
      >
        <Copy
          look="caption"
          centered={centered}
          numberOfLines={2}
          className={["mb-1", subtitleClassName]}
          testID={id("subtitle")}
        >
          {subtitle}
        </Copy>
        <Copy
          look="largeTitle"
          white
          centered={centered}
          numberOfLines={2}
          className={titleClassName}
          testID={id("title")}
        >
          {title}
        </Copy>
        <Copy look="body" white centered={centered} className={["mt-1", bodyClassName]} testID={id("body")}>
          {body}
        </Copy>
        {!!cta && (
          <Button
            title={cta}
            variant={ctaVariant}
            onPress={onPress}
            containerClassName="mt-4 px-8"
            testID={id("cta")}
          />
        )}
      </View>
    </PictureTile>
  );
}
