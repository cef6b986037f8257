/*
 * Asks the system for the right to read images; which permission that is depends on the Android
 * version.
 */
import { PermissionsAndroid, Platform } from "react-native";

const { READ_EXTERNAL_STORAGE, READ_MEDIA_IMAGES } = PermissionsAndroid.PERMISSIONS;

export async function mayReadPhotos() {
  // From API level 33 on, images have a permission of their own.
  const permission = Number(Platform.Version) >= 33 ? READ_MEDIA_IMAGES : READ_EXTERNAL_STORAGE;
  return (await PermissionsAndroid.request(permission)) === PermissionsAndroid.RESULTS.GRANTED;
}
