const boundary = /[^\p{L}\p{N}]+|(?<=\p{Ll})(?=\p{Lu})|(?<=\p{L})(?=\p{N})|(?<=\p{N})(?=\p{L})/u;

/** Cuts at signs, before capitals and between letters and digits: "c_firstName2" has four words. */
export const splitWords = (text: string) => text.split(boundary).filter(Boolean);
