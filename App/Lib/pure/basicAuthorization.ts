type Credential = { username: string; password: string };

/** The value of an Authorization header; names and passwords may have accents. */
export function basicAuthorization({ username, password }: Credential) {
  const pair = String.fromCharCode(...new TextEncoder().encode(`${username}:${password}`));
  return `Basic ${btoa(pair)}`;
}
