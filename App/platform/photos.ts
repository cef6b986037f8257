import { getDocumentAsync } from "expo-document-picker";
import { File } from "expo-file-system";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from "expo-image-picker";
import { Platform } from "react-native";
import { mayReadPhotos } from "./mayReadPhotos";
import type { PhotoSource, Photos } from "./photos.types";

const cropped: ImagePickerOptions = { mediaTypes: "images", allowsEditing: true, quality: 1 };

export const photos: Photos = {
  async mayUse(source) {
    try {
      if (source !== "camera") return await mayReadPhotos();
      return (await requestCameraPermissionsAsync()).granted;
    } catch {
      return false;
    }
  },
  async choose(source) {
    const photo = await pick(source);
    if (!photo) return;
    if (Platform.OS === "ios") return scaled(photo.uri);
    return `data:${photo.mimeType ?? "image/jpeg"};base64,${await new File(photo.uri).base64()}`;
  },
};

async function pick(source: PhotoSource) {
  const { assets } = await open(source);
  return assets?.[0];
}

function open(source: PhotoSource) {
  if (source === "camera") return launchCameraAsync(cropped);
  // Android's older chooser offers files too, and what is chosen there can be cropped.
  if (source === "file" && Platform.OS === "ios") return getDocumentAsync({ type: "image/*" });
  return launchImageLibraryAsync({ ...cropped, legacy: true });
}

/** iPhones take large photos, in a format of their own. */
async function scaled(uri: string) {
  const image = await ImageManipulator.manipulate(uri).resize({ width: 1000 }).renderAsync();
  const { base64 } = await image.saveAsync({ base64: true, compress: 1, format: SaveFormat.JPEG });
  return `data:image/jpeg;base64,${base64}`;
}
