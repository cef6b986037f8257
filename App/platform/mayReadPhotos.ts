/*
 * Asks for the photo library, and counts access to selected photos as a refusal.
 */
import { requestMediaLibraryPermissionsAsync } from "expo-image-picker";

export async function mayReadPhotos() {
  const { granted, accessPrivileges } = await requestMediaLibraryPermissionsAsync();
  return granted && accessPrivileges !== "limited";
}
