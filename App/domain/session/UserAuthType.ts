/**
 * Names the two kinds of user, as values and as a type.
 */
export const UserAuthType = { Registered: "registered", Guest: "guest" } as const;

export type UserAuthType = (typeof UserAuthType)[keyof typeof UserAuthType];
