/** A random identifier in the version-4 UUID layout: for naming things, never for secrets. */
export function generateUUID() {
  const variant = Math.floor(8 + 4 * Math.random()).toString(16);
  return [
    group() + group(),
    group(),
    `4${group().slice(1)}`,
    variant + group().slice(1),
    group() + group() + group(),
  ].join("-");
}

function group() {
  return Math.floor((1 + Math.random()) * 0x10000)
    .toString(16)
    .slice(1);
}
