import { getEnvironmentValues } from "@config/appConfig";
import { files } from "@platform/files";
import type { DownloadedFile } from "@platform/files.types";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { getSecureItem, SecureStorageKeys } from "@storage/secure";
import { noop } from "../pure/noop";

const NO_PDF = "File not in PDF format or corrupted";
const PDF = "application/pdf";
const LONGEST_WAIT = 120_000;

/** A statement: the device keeps it under its name until the session ends, or the app starts anew. */
export async function downloadPDF(url: string, fileName: string) {
  try {
    const file = await download(url, fileName);
    if (!isPdf(file)) notifyCrashMonitor(new Error(`${NO_PDF} ${description(file)}`));
    await requirePdf(file);
    return file;
  } catch (error) {
    notifyCrashMonitor(error);
    throw error;
  }
}

/** Where viewers and the share sheet find the file. */
export const getFilePathFromBlob = ({ uri }: Pick<DownloadedFile, "uri">) => uri;

/** `downloadAndShare` for who doesn't wait for its end: `onError` hears of any failure. */
export async function downloadAndSharePDF(
  url: string,
  onShown: () => void = noop,
  onError: (error: unknown) => void = noop,
) {
  downloadAndShare(url, onShown).catch(onError);
}

/**
 * Ends with the share sheet; `onShown` runs when that is about to open. One that is closed without sharing counts as
 * a failure.
 */
export async function downloadAndShare(url: string, onShown: () => void) {
  const file = await download(url, "file.pdf");
  await requirePdf(file);
  onShown();
  const outcome = await files.share(getFilePathFromBlob(file), { name: "file.pdf", type: PDF });
  if (outcome === "dismissed") throw new Error("User did not share");
  await files.remove(file.uri);
}

const download = async (url: string, name: string) =>
  files.download(url, name, { headers: await authorizationFor(url), timeLimit: LONGEST_WAIT });

/** The session opens the shop's own servers. The contract lies elsewhere, where nobody may see the token. */
async function authorizationFor(url: string) {
  const { statementsPdfUrl, ocapiDomain } = getEnvironmentValues().urls;
  const { origin } = new URL(url);
  const isOwn = [statementsPdfUrl, ocapiDomain].some(
    (address) => URL.canParse(address) && new URL(address).origin === origin,
  );
  const token = isOwn && (await getSecureItem(SecureStorageKeys.accessToken));
  return token ? { Authorization: `Bearer ${token}` } : undefined;
}

const isPdf = ({ status, headers }: DownloadedFile) => status === 200 && headers["content-type"] === PDF;

async function requirePdf(file: DownloadedFile) {
  if (isPdf(file)) return;
  await files.remove(file.uri).catch(noop);
  throw new Error(NO_PDF, { cause: file.status });
}

/** The other headers may hold cookies. */
const description = ({ uri, status, headers }: DownloadedFile) =>
  JSON.stringify({ uri, status, headers: { "content-type": headers["content-type"] } });
