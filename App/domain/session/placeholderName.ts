/** Accounts that were created without a name bear this one. No greeting and no form shows it. */
export const PLACEHOLDER_NAME = { givenName: "zelvor", familyName: "user" } as const;
