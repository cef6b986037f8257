import { getDocumentAsync } from "expo-document-picker";
import { ImageManipulator, type ImageManipulatorContext, SaveFormat } from "expo-image-manipulator";
import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from "expo-image-picker";
import { Platform } from "react-native";
import { mayReadPhotos } from "./mayReadPhotos";
import type { CropPicture, PhotoSource, Photos } from "./photos.types";

const options: ImagePickerOptions = { mediaTypes: "images", allowsEditing: true, quality: 1 };

export const photos: Photos = {
  async mayUse(source) {
    try {
      if (source !== "camera") return await mayReadPhotos();
      return (await requestCameraPermissionsAsync()).granted;
    } catch {
      return false;
    }
  },
  async choose(source, cropPicture) {
    const photo = await pick(source);
    if (!photo) return;
    if (isIphoneFile(source)) return cropped(photo.uri, cropPicture);
    return drawn(ImageManipulator.manipulate(photo.uri));
  },
};

/** Its chooser of files can't crop. */
const isIphoneFile = (source: PhotoSource) => source === "file" && Platform.OS === "ios";

async function pick(source: PhotoSource) {
  const { assets } = await open(source);
  return assets?.[0];
}

function open(source: PhotoSource) {
  if (source === "camera") return launchCameraAsync(options);
  // Android's older chooser offers files too, and what is chosen there can be cropped.
  if (isIphoneFile(source)) return getDocumentAsync({ type: "image/*" });
  return launchImageLibraryAsync({ ...options, legacy: true });
}

async function cropped(uri: string, cropPicture: CropPicture) {
  const whole = await ImageManipulator.manipulate(uri).renderAsync();
  const { width, height } = whole;
  const part = await cropPicture({ uri, width, height });
  if (!part) return;
  const [originX, originY] = [Math.floor(part.left * width), Math.floor(part.top * height)];
  const size = {
    width: Math.floor(part.right * width) - originX,
    height: Math.floor(part.bottom * height) - originY,
  };
  return drawn(ImageManipulator.manipulate(whole).crop({ originX, originY, ...size }));
}

/** Anew: the file also tells where and when it was taken. iPhones take large photos, in a format of their own. */
async function drawn(picture: ImageManipulatorContext) {
  const image = await (Platform.OS === "ios" ? picture.resize({ width: 1000 }) : picture).renderAsync();
  const { base64 } = await image.saveAsync({ base64: true, compress: 1, format: SaveFormat.JPEG });
  return `data:image/jpeg;base64,${base64}`;
}
