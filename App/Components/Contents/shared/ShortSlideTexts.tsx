/*
 * Draws a slide's title, description and link beneath one another, without a box of their own, so
 * the slide around them decides on the layout. Missing texts take no room, and without `cta` there
 * is no link, so `onCtaPress` can't be called.
 */
import type { ClassInput } from "twrnc";
import { Copy } from "./Copy";
import { CtaLink } from "./CtaLink";
import { partIds } from "./partIds";

export type ShortSlide = { image_url?: string; title?: string; description?: string; cta?: string };

type ShortSlideTextsProps = {
  slide: ShortSlide;
  index: number;
  /** Of the carousel. */
  testID?: string;
  white?: boolean;
  onCtaPress: () => void;
  titleClassName?: ClassInput;
  descriptionClassName?: ClassInput;
};

export function ShortSlideTexts({
  slide: { title, description, cta },
  index,
  testID,
  white,
  onCtaPress,
  titleClassName,
  descriptionClassName,
}: ShortSlideTextsProps) {
  // The index keeps the slides apart: with "hero", the second slide's title is
  // "hero_item_title#1".
  const id = partIds(testID);
  return (
    <>
      <Copy look="title" white={white} className={titleClassName} testID={id("item_title", index)}>
        {title}
      </Copy>
      <Copy look="body" white={white} className={descriptionClassName} testID={id("item_description", index)}>
        {description}
      </Copy>
      {!!cta && (
        <CtaLink
          title={cta}
          onPress={onCtaPress}
          white={white}
          className="mt-2"
          testID={id("item_cta", index)}
          titleTestID={id("item_cta_title", index)}
        />
      )}
    </>
  );
}
