/** Accounts that were created without a name bear this one. No greeting and no form shows it. */
export const PLACEHOLDER_NAME = { givenName: "zelvor", familyName: "user" } as const;

/** A name to greet somebody with, if there is one. */
export const greetedName = (name?: string | null) =>
  name && name.split(" ")[0] !== PLACEHOLDER_NAME.givenName ? name : "";
