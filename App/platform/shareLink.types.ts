/** Opens the system's share sheet. Where there is none the link is "copied", which the user should be told. */
export type ShareLink = (url: string) => Promise<"shared" | "dismissed" | "copied">;
