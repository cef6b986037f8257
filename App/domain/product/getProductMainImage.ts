/*
 * Finds the link of the first image that is both main and medium; a null link becomes undefined.
 */
import { ImageSize, ImageType } from "@domain/graphql/operations.generated";

type Image = { imageType?: string | null; imageSize?: string | null; link?: string | null };

export const getProductMainImage = (product?: { images?: Image[] | null } | null) =>
  product?.images?.find(
    ({ imageType, imageSize }) => imageType === ImageType.Main && imageSize === ImageSize.Medium,
  )?.link ?? undefined;
