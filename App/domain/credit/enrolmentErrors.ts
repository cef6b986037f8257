import { getCardErrorCode } from "./cardErrorCodes";

export const NO_PHONE_ON_FILE = "ENR_ERR_002";
/** With this account or with another. */
export const LINKED_ALREADY = "ENR_ERR_005";

const codeRefusals = {
  ENR_ERR_007: "otpCodeInvalid",
  ENR_ERR_012: "OTPExpired",
};

const cardRefusals = {
  ...codeRefusals,
  ENR_ERR_001: "cardInvalid",
  ENR_ERR_003: "cvvInvalid",
  ENR_ERR_004: "expirationInvalid",
  ENR_ERR_005: "cardLinkedToAnotherAccount",
  ENR_ERR_006: "customerDeceased",
  ENR_ERR_008: "cardNotFound",
  ENR_ERR_011: "unableSendOTPcode",
  ENR_ERR_013: "EnrollKeyInvalid",
};

const textFrom = (refusals: Partial<Record<string, string>>) => (error?: unknown) =>
  `credit.addCard.error.${refusals[getCardErrorCode(error) ?? ""] ?? "occurredTryLater"}`;

/** The key of the text that tells why a card can't be linked. */
export const cardRefusalText = textFrom(cardRefusals);

/** The same for the code that was sent to the card's phone. */
export const codeRefusalText = textFrom(codeRefusals);
