export type PhotoSource = "camera" | "image-gallery" | "file";

export type PictureToCrop = { uri: string; width: number; height: number };

/** A part of a picture, in shares of its width and height. */
export type PicturePart = { left: number; top: number; right: number; bottom: number };

/** Gives nothing when the shopper gives up. */
export type CropPicture = (picture: PictureToCrop) => Promise<PicturePart | undefined>;

export type Photos = {
  /** Whether the shopper lets the app have pictures from there. Asks, where the system wants that. */
  mayUse(source: PhotoSource): Promise<boolean>;
  /** One picture as a data address; undefined when none was chosen. Phones let the shopper crop it first. */
  choose(source: PhotoSource, cropPicture: CropPicture): Promise<string | undefined>;
};
