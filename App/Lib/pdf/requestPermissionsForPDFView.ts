/** Only Android asks: there is no answer elsewhere. */
export async function requestPermissionsForPDFView(): Promise<boolean | undefined> {
  return undefined;
}
