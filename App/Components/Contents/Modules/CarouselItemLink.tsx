/*
 * Draws a slide's call to action through CtaLink, with separate test ids for the link and its
 * title.
 */
import { CtaLink } from "../shared/CtaLink";
import { itemId } from "./carouselIds";

type CarouselItemLinkProps = { title?: string; index: number; white: boolean; onPress?: () => void };

export const CarouselItemLink = ({ index, ...link }: CarouselItemLinkProps) => (
  <CtaLink
    {...link}
    numberOfLines={2}
    className="mt-3"
    testID={itemId("item_cta", index)}
    titleTestID={itemId("item_cta_title", index)}
  />
);
