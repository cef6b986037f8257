import { openAddress } from "@platform/openAddress";
import { isSecondTap, spendTap } from "@platform/secondTap";

let last = "";

/** Opens it outside the app. A page in a web view sends both of two quick taps on. */
export async function openOnce(url: string) {
  if (url === last && isSecondTap()) return;
  last = url;
  spendTap();
  await openAddress(url);
}
