export type PhotoSource = "camera" | "image-gallery" | "file";

export type Photos = {
  /** Whether the shopper lets the app have pictures from there. Asks, where the system wants that. */
  mayUse(source: PhotoSource): Promise<boolean>;
  /** One picture as a data address, cropped where the system offers that; undefined when none was chosen. */
  choose(source: PhotoSource): Promise<string | undefined>;
};
