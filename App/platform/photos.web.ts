import { CameraType, launchCameraAsync, launchImageLibraryAsync } from "expo-image-picker";
import type { Photos } from "./photos.types";

/** Browsers show a chooser of their own each time, which is the permission. Without a camera it shows files. */
export const photos: Photos = {
  mayUse: async () => true,
  async choose(source) {
    const open = source === "camera" ? launchCameraAsync : launchImageLibraryAsync;
    const { assets } = await open({ base64: true, cameraType: CameraType.back });
    const photo = assets?.[0];
    return photo && `data:${photo.mimeType};base64,${photo.base64}`;
  },
};
