/*
 * Small readings of a card that put up with missing fields.
 */
import type { MarvosaCard } from "./MarvosaCard";

type Maybe<Value> = Value | null | undefined;

/**
 * Trimmed first, so that a trailing space doesn't take a digit's place: "4152 3100 0011 2003 "
 * gives "2003", and null gives "".
 */
export const getCardLastFourDigits = ({ cardNumber }: Pick<MarvosaCard, "cardNumber">) =>
  (cardNumber ?? "").trim().slice(-4);

export const getCardHolderName = ({
  ownerFirstName,
  ownerLastName,
}: Pick<MarvosaCard, "ownerFirstName" | "ownerLastName">) =>
  [ownerFirstName, ownerLastName].filter(Boolean).join(" ");

export const isCardFrozen = (card: Maybe<Pick<MarvosaCard, "cardStatus">>) => card?.cardStatus === "FROZEN";
export const isCardBlocked = (card: Maybe<Pick<MarvosaCard, "cardStatus">>) => card?.cardStatus === "BLOCKED";
