import { onlineManager } from "@tanstack/react-query";

/** What the card system means by its codes, as the end of a text's key. */
const reasons = new Map<unknown, string>([
  ["PAY_ERR_001", "invalidCardType"],
  ["PAY_ERR_002", "notPossibleValidate"],
  ["PAY_ERR_003", "3DSnotSupported"],
  ["PAY_ERR_004", "3DSnotDone"],
  ["PAY_ERR_005", "customerIsNotAble"],
  ["PAY_ERR_006", "errorInGateway"],
  ["PAY_ERR_007", "provideToken"],
  ["PAY_ERR_008", "tokenNotPresent"],
  ["PAY_ERR_009", "onlyMexican"],
  ["PAY_ERR_010", "notApproved"],
]);

/** The key of the text for a payment that wasn't made. */
export function refusalText(code: unknown) {
  const reason = reasons.get(code);
  if (reason) return `credit.paymentsDetail.error.${reason}`;
  return onlineManager.isOnline() ? "server.error.timeout" : "Network request failed";
}

/**
 * In answer to a charge these prove nothing: the gateway may have failed after it, and the token may be gone because
 * this very charge has used it. Browsers and phones send a request again by themselves when its connection breaks.
 */
const doubtful: readonly unknown[] = ["PAY_ERR_006", "PAY_ERR_008"];

type ChargeAnswer = { status: string | null; message: string | null; transaction: string | null };
type Outcome = { isPaid: true; transaction: string | null } | { isPaid: false; code: unknown };

/** What became of a charge; nothing, when its answer doesn't tell: a failure without a known reason may come after it. */
export async function outcomeOf(charge: Promise<ChargeAnswer | undefined>): Promise<Outcome | undefined> {
  const answer = await charge.catch((error) => ({
    status: "FAILED",
    message: messageOf(error),
    transaction: null,
  }));
  if (!answer) return undefined;
  const { status, message: code, transaction } = answer;
  if (status === "SUCCESS" || (status !== "FAILED" && transaction)) return { isPaid: true, transaction };
  return reasons.has(code) && !doubtful.includes(code) ? { isPaid: false, code } : undefined;
}

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : undefined);
