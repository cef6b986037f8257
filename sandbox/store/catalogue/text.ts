/** Lower case without accents. */
export const plain = (text: string) => text.normalize("NFD").replace(/\p{M}/gu, "").toLowerCase();

export const slug = (text: string) =>
  plain(text)
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");

const fillers = new Set(["a", "con", "de", "del", "el", "en", "la", "las", "los", "para", "un", "una", "y"]);

/** The words of a text, cut to the part that singular, plural and both genders share. */
export const stems = (text: string) =>
  plain(text)
    .split(/[^a-z0-9]+/)
    .filter((word) => word && !fillers.has(word))
    .map((word) =>
      word.length > 2
        ? word
            .replace(/s$/, "")
            .replace(/[aeo]$/, "")
            .replace(/z$/, "c")
        : word,
    );
