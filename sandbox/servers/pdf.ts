/**
 * Builds PDF files by hand: callers add pages, place text and boxes, and take the bytes at the
 * end. Drawing calls append PDF operators to the last page, so a page must be added first; without
 * one the command is dropped. `bytes` then turns the pages into numbered objects with a table of
 * their offsets. Right alignment and `wrap` both measure text with the same table of letter
 * widths.
 */
type Style = { size?: number; bold?: boolean; colour?: string; align?: "left" | "right" };

/**
 * Letter size at 72 points to the inch. `createPdf` takes coordinates as given and doesn't apply
 * the margin.
 */
export const PAGE = { width: 612, height: 792, margin: 48 };

/** Widths of Helvetica from the blank to "~", in thousandths of the type size. */
const widths = [
  278, 278, 355, 556, 556, 889, 667, 191, 333, 333, 389, 584, 278, 333, 278, 278, 556, 556, 556, 556, 556,
  556, 556, 556, 556, 556, 278, 278, 584, 584, 584, 556, 1015, 667, 667, 722, 722, 667, 611, 778, 722, 278,
  500, 667, 556, 833, 722, 778, 667, 778, 722, 667, 611, 722, 667, 944, 667, 667, 611, 278, 278, 278, 469,
  556, 333, 556, 556, 500, 556, 556, 278, 556, 556, 222, 222, 500, 222, 833, 556, 556, 556, 556, 333, 500,
  278, 556, 500, 722, 500, 500, 500, 334, 260, 334, 584,
];

/** Text and boxes on letter pages, measured in points from the top left corner. */
export function createPdf(title: string) {
  const pages: string[][] = [];
  const draw = (command: string) => pages.at(-1)?.push(command);

  return {
    addPage: () => pages.push([]),
    pageCount: () => pages.length,
    text(x: number, y: number, text: string, { size = 10, bold, colour = "#181818", align }: Style = {}) {
      // For right alignment x is the right edge, so the text starts its own width further left.
      const left = align === "right" ? x - widthOf(text, size) : x;
      // PDF counts y upwards from the bottom, so y 48 becomes 744.
      const place = `${left.toFixed(2)} ${(PAGE.height - y).toFixed(2)}`;
      draw(`BT /${bold ? "F2" : "F1"} ${size} Tf ${ink(colour)} rg ${place} Td <${hex(text)}> Tj ET`);
    },
    box(x: number, y: number, width: number, height: number, colour: string) {
      // A PDF rectangle starts at its lower corner, so the height comes off as well: y 100 with
      // height 20 starts at 672.
      draw(`${ink(colour)} rg ${x} ${PAGE.height - y - height} ${width} ${height} re f`);
    },
    bytes() {
      // Objects 1 to 4 are the catalogue, the page tree and the two fonts. Each page then takes
      // two numbers, itself and its content: the second page is 7 and its content 8. Reordering
      // `objects` would break these references.
      const firstPage = 5;
      const kids = pages.map((_, index) => `${firstPage + index * 2} 0 R`).join(" ");
      const objects = [
        "<< /Type /Catalog /Pages 2 0 R /Lang (es-MX) >>",
        `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} >>`,
        font("Helvetica"),
        font("Helvetica-Bold"),
        ...pages.flatMap((commands, index) => {
          const content = commands.join("\n");
          return [
            `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents ${firstPage + 1 + index * 2} 0 R /Resources << /Font << /F1 3 0 R /F2 4 0 R >> >> >>`,
            `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
          ];
        }),
        `<< /Title <${hex(title)}> >>`,
      ];
      let file = "%PDF-1.4\n";
      // Offsets and stream lengths count characters but PDF wants bytes. They agree because
      // everything written is ASCII, with texts in hex; raw accented letters would shift them.
      const offsets = objects.map((object, index) => {
        const offset = file.length;
        file += `${index + 1} 0 obj\n${object}\nendobj\n`;
        return `${String(offset).padStart(10, "0")} 00000 n \n`;
      });
      // One more than the objects, for the free entry 0 that opens the table. The title object
      // comes last, so its number is `objects.length`.
      const size = objects.length + 1;
      file += `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join("")}`;
      file += `trailer\n<< /Size ${size} /Root 1 0 R /Info ${objects.length} 0 R >>\nstartxref\n${file.lastIndexOf("xref\n0 ")}\n%%EOF\n`;
      return new TextEncoder().encode(file);
    },
  };
}

export type Pdf = ReturnType<typeof createPdf>;

/** Cuts a text into lines that fit into the width. */
export function wrap(text: string, width: number, size: number): string[] {
  const lines = [""];
  for (const word of text.split(" ")) {
    // Trim removes the blank that joining to a still empty line would leave. Words are never
    // split, so one wider than `width` overflows.
    const longer = `${lines.at(-1)} ${word}`.trim();
    if (widthOf(longer, size) <= width) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

function widthOf(text: string, size: number) {
  // An accent doesn't widen its letter.
  const plain = text.normalize("NFD").replace(/\p{M}/gu, "");
  // Characters outside the table, such as the bullet, count as 350.
  return (
    ([...plain].reduce((sum, letter) => sum + (widths[letter.charCodeAt(0) - 32] ?? 350), 0) * size) / 1000
  );
}

const font = (name: string) =>
  `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;

/** Latin letters stand in WinAnsi where they stand in Latin 1; the bullet does not. */
const hex = (text: string) => Buffer.from(text.replaceAll("•", "\x95"), "latin1").toString("hex");

/**
 * "#181818" becomes "0.094 0.094 0.094", since 24 / 255 is 0.094.
 */
const ink = (colour: string) =>
  [1, 3, 5].map((at) => (Number.parseInt(colour.slice(at, at + 2), 16) / 255).toFixed(3)).join(" ");
