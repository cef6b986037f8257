import { formatDate } from "./formatDate";
import type { MarvosaCard } from "./MarvosaCard";

type Refund = Pick<MarvosaCard, "reimbursementAmount" | "reimbursementExpiration">;

/** Whether a refund waits for the card's holder. The server writes "0" for none. */
export const hasRefund = ({ reimbursementAmount, reimbursementExpiration }: Refund) =>
  !!reimbursementAmount && reimbursementAmount !== "0" && !formatDate.isDateExpired(reimbursementExpiration);
