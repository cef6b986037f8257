/*
 * Adds a white link to ImageBanner if the link has a title. The props are passed by name and
 * include no onPress, so the picture itself cannot be pressed.
 */
import { CtaLink } from "../shared/CtaLink";
import { ImageBanner, type ImageBannerProps } from "./ImageBanner";
import type { TextLink } from "./TextLink";

type ShortHeightImageBannerProps = ImageBannerProps & { touchableOpacityConfig?: TextLink };

export const ShortHeightImageBanner = ({
  imageURI,
  browText,
  headerTitle,
  bodyText,
  touchableOpacityConfig: link,
}: ShortHeightImageBannerProps) => (
  <ImageBanner imageURI={imageURI} browText={browText} headerTitle={headerTitle} bodyText={bodyText}>
    {!!link?.title && <CtaLink {...link} white className="mt-3" />}
  </ImageBanner>
);
