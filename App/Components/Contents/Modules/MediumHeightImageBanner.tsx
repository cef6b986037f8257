/*
 * Adds a white tertiary button to ImageBanner if the button has a title. The banner's onPress and
 * the button's own stay separate.
 */
import { Button } from "../../DesignSystem/Button/Button";
import { ImageBanner, type ImageBannerProps } from "./ImageBanner";
import type { TextLink } from "./TextLink";

type MediumHeightImageBannerProps = ImageBannerProps & { buttonConfig?: TextLink; onPress?: () => void };

export const MediumHeightImageBanner = ({
  buttonConfig: button,
  ...banner
}: MediumHeightImageBannerProps) => (
  <ImageBanner {...banner}>
    {!!button?.title && <Button {...button} variant="tertiary-white" containerClassName="mt-4 px-8" />}
  </ImageBanner>
);
