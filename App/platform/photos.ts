/*
 * Gets one picture from the camera, the gallery or the file picker and returns the part the
 * shopper wants as a JPEG data address. `choose` opens the source, takes the first asset and hands
 * its address to `cropped`, which draws the photo, waits for `cropPicture` and draws the chosen
 * part. Giving up at either step yields undefined, while a failure there rejects.
 */
import { getDocumentAsync } from "expo-document-picker";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from "expo-image-picker";
import { Platform } from "react-native";
import { mayReadPhotos } from "./mayReadPhotos";
import type { CropPicture, Photos } from "./photos.types";

/** Some cameras take photos that no phone can hold whole. */
const LARGEST = { maxWidth: 4096, maxHeight: 4096 };

const options: ImagePickerOptions = { mediaTypes: "images", quality: 1 };

const open = {
  camera: () => launchCameraAsync(options),
  "image-gallery": () => launchImageLibraryAsync(options),
  file: () => getDocumentAsync({ type: "image/*" }),
};

export const photos: Photos = {
  async mayUse(source) {
    try {
      // Awaited here so that a rejection lands in the `catch` and counts as a refusal.
      if (source !== "camera") return await mayReadPhotos();
      return (await requestCameraPermissionsAsync()).granted;
    } catch {
      return false;
    }
  },
  async choose(source, cropPicture) {
    const { assets } = await open[source]();
    const photo = assets?.[0];
    return photo && cropped(photo.uri, cropPicture);
  },
};

/** Drawn anew: the file also tells where and when it was taken. */
async function cropped(uri: string, cropPicture: CropPicture) {
  const whole = await ImageManipulator.manipulate(uri, LARGEST).renderAsync();
  const part = await cropPicture({ uri, width: whole.width, height: whole.height });
  if (!part) return;
  // Shares become whole pixels, with the size taken from the rounded edges. At a width of 1001,
  // left 0.25 and right 0.75 give the edges 250 and 750, so 500 pixels.
  const [originX, originY] = [Math.floor(part.left * whole.width), Math.floor(part.top * whole.height)];
  const width = Math.floor(part.right * whole.width) - originX;
  const height = Math.floor(part.bottom * whole.height) - originY;
  // Goes on from the drawn picture, whose size the pixels were counted in; the file itself may be
  // larger.
  const picture = ImageManipulator.manipulate(whole).crop({ originX, originY, width, height });
  // iPhones take large photos.
  if (Platform.OS === "ios") picture.resize(width > height ? { width: 1000 } : { height: 1000 });
  const image = await picture.renderAsync();
  const { base64 } = await image.saveAsync({ base64: true, compress: 1, format: SaveFormat.JPEG });
  return `data:image/jpeg;base64,${base64}`;
}
