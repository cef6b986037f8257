import { downloadPDF } from "@lib/pdf/downloads";
import { unauthorizedHandler } from "../clients/unauthorized";

/** The file of a monthly statement. A session that has run out is renewed once. */
export async function loadStatement(uri: string, fileName: string) {
  try {
    return await downloadPDF(uri, fileName);
  } catch (error) {
    if ((error as Error).cause !== 401) throw error;
    await unauthorizedHandler()?.();
    return downloadPDF(uri, fileName);
  }
}
