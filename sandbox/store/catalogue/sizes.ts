/**
 * Holds the scales a product's sizes can come from, keyed by the id that a plan gives as its
 * `scale`. `Scale` is the shape each entry is checked against, while `ScaleId` is drawn from the
 * table's own keys, so a new entry extends the type by itself. The search reads the same table to
 * put its size refinements in order.
 */
type Scale = {
  /** How the shop names the choice: a size, a capacity, … */
  label: string;
  /**
   * From the smallest up. Each list in `guide` runs parallel to this one, so a size added here
   * needs its counterpart at the same place there: M is the third, as are USA M and EUROPA 38.
   */
  sizes: string[];
  /** What each further size costs, as a share of the first one's price. */
  step?: number;
  /** The same sizes in other countries' scales. */
  guide?: Record<string, string[]>;
};

export const scales = {
  clothes: {
    label: "Talla",
    sizes: ["XCH", "CH", "M", "G", "XG"],
    guide: { USA: ["XS", "S", "M", "L", "XL"], EUROPA: ["34", "36", "38", "40", "42"] },
  },
  trousers: {
    label: "Talla",
    sizes: ["3", "5", "7", "9", "11", "13"],
    guide: { USA: ["2", "4", "6", "8", "10", "12"], EUROPA: ["32", "34", "36", "38", "40", "42"] },
  },
  waist: {
    label: "Cintura",
    sizes: ["28", "30", "32", "34", "36", "38"],
    guide: { USA: ["28", "30", "32", "34", "36", "38"], EUROPA: ["44", "46", "48", "50", "52", "54"] },
  },
  womensShoes: {
    label: "Talla",
    sizes: ["22", "22.5", "23", "23.5", "24", "24.5", "25"],
    guide: {
      USA: ["5", "5.5", "6", "6.5", "7", "7.5", "8"],
      EUROPA: ["35", "35.5", "36", "36.5", "37", "38", "38.5"],
    },
  },
  mensShoes: {
    label: "Talla",
    sizes: ["25", "26", "27", "28", "29", "30"],
    guide: { USA: ["7", "8", "9", "10", "11", "12"], EUROPA: ["40", "41", "42", "43", "44", "45"] },
  },
  kids: { label: "Talla", sizes: ["2", "4", "6", "8", "10", "12"] },
  rings: { label: "Medida", sizes: ["5", "6", "7", "8", "9"] },
  beds: {
    label: "Tamaño",
    sizes: ["Individual", "Matrimonial", "Queen Size", "King Size"],
    step: 0.2,
  },
  content: { label: "Contenido", sizes: ["30 ml", "50 ml", "100 ml"], step: 0.4 },
  memory: { label: "Capacidad", sizes: ["128 GB", "256 GB", "512 GB"], step: 0.15 },
} as const satisfies Record<string, Scale>;

export type ScaleId = keyof typeof scales;

/**
 * The cast lets any string be asked for; no id, or one that isn't in the table, gives undefined.
 */
export const scaleOf = (id: string | undefined): Scale | undefined => scales[id as ScaleId];
