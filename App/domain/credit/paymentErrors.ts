import { onlineManager } from "@tanstack/react-query";

type Reason = {
  /** The end of its text's key. */
  text: string;
  /**
   * In answer to a charge, too. Not when the gateway may have failed after it, or the token may be gone because this
   * very charge has used it: browsers and phones send a request again by themselves when its connection breaks.
   */
  provesNoCharge?: true;
};

/** What the card system means by its codes. */
const reasons = new Map<unknown, Reason>([
  ["PAY_ERR_001", { text: "invalidCardType", provesNoCharge: true }],
  ["PAY_ERR_002", { text: "notPossibleValidate", provesNoCharge: true }],
  ["PAY_ERR_003", { text: "3DSnotSupported", provesNoCharge: true }],
  ["PAY_ERR_004", { text: "3DSnotDone", provesNoCharge: true }],
  ["PAY_ERR_005", { text: "customerIsNotAble", provesNoCharge: true }],
  ["PAY_ERR_006", { text: "errorInGateway" }],
  ["PAY_ERR_007", { text: "provideToken", provesNoCharge: true }],
  ["PAY_ERR_008", { text: "tokenNotPresent" }],
  ["PAY_ERR_009", { text: "onlyMexican", provesNoCharge: true }],
  ["PAY_ERR_010", { text: "notApproved", provesNoCharge: true }],
]);

/** The key of the text for a payment that wasn't made. */
export function refusalText(code: unknown) {
  const reason = reasons.get(code);
  if (reason) return `credit.paymentsDetail.error.${reason.text}`;
  return onlineManager.isOnline() ? "server.error.timeout" : "Network request failed";
}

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
  return reasons.get(code)?.provesNoCharge ? { isPaid: false, code } : undefined;
}

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : undefined);
