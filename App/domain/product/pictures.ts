/*
 * Reads pictures, swatches and choices out of the shop's image groups and variation attributes.
 * largePictures and swatchesOf both keep the order of the groups, and mapOcapiProduct relies on
 * that when it pairs them by position.
 */
import type { ShopProduct } from "@domain/clients/ocapi.types";

export type ImageGroup = NonNullable<ShopProduct["image_groups"]>[number];
type Attributes = NonNullable<ShopProduct["variation_attributes"]>;

export type ProductColor = { images: string[]; name?: string; color?: string; swatch?: string };

/**
 * An image without a link adds nothing, so the result can be shorter than the group.
 */
export const linksOf = (group: ImageGroup) => (group.images ?? []).flatMap(({ link }) => link ?? []);

/** The large pictures, by colour and all together. */
export function largePictures(groups: ImageGroup[]): { colors?: ProductColor[]; allImages?: string[] } {
  // No groups at all give no keys; groups without a large one give two empty lists.
  if (groups.length === 0) return {};
  const large = groups.filter((group) => group.view_type === "large");
  // A group without a variation attribute makes no colour, but its pictures still go into
  // allImages.
  const colors = large.filter(hasChoice).map((group) => ({
    images: linksOf(group),
    name: group.images?.[0]?.title,
    color: colorOf(group),
  }));
  return { colors, allImages: large.flatMap(linksOf) };
}

export const swatchesOf = (groups: ImageGroup[]) =>
  groups
    .filter((group) => group.view_type === "swatch" && hasChoice(group))
    .map((group) => ({
      swatch: group.images?.[0]?.link,
      name: group.images?.[0]?.title,
      color: colorOf(group),
    }));

/**
 * Only the presence of a first attribute counts, not its id.
 */
const hasChoice = (group: ImageGroup) => Boolean(group.variation_attributes?.[0]);
const colorOf = (group: ImageGroup) => group.variation_attributes?.[0]?.values?.[0]?.value;

/** What can be chosen of a size or colour; of two attributes with one id the later counts. */
export const choicesOf = (attributes: Attributes | undefined, id: "size" | "color") =>
  attributes?.findLast((attribute) => attribute.id === id)?.values;
