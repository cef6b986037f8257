/*
 * Asks Android for reading and writing the external storage in one go.
 */
import { PermissionsAndroid } from "react-native";

const { READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

/** No answer when asking fails. */
export async function requestPermissionsForPDFView(): Promise<boolean | undefined> {
  try {
    const answers = await PermissionsAndroid.requestMultiple([READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE]);
    // A single refusal gives false, which callers can tell from the undefined of a failed request.
    return [READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE].every(
      (permission) => answers[permission] === PermissionsAndroid.RESULTS.GRANTED,
    );
  } catch {
    return undefined;
  }
}
