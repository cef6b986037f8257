/** Products that each show one thing an app must cope with. Their ids never change. */
export const sampleIds = {
  /** Colour and size, several prices; size G sold out, few left of XG. */
  master: "1090000010",
  /** Colour alone, one of them reduced. */
  colourOnly: "1090000020",
  /** A single variant. */
  oneVariant: "1090000030",
  /** No variants at all. */
  plain: "1090000040",
  soldOut: "1090000050",
  preorder: "1090000060",
  backorder: "1090000070",
  /** Says that three are left. */
  threeLeft: "1090000080",
  /** Three members: `plain`, `master` and `colourOnly`. */
  set: "1090000090",
  /** 15 pictures and a video. */
  manyPictures: "1090000100",
  /** Costs 5 pesos, which means that its price is not to be shown. */
  hiddenPrice: "1090000110",
  /** More colours than a row of swatches holds. */
  manyColours: "1090000120",
  /** Comes with a gift of choice. */
  withGift: "1090000130",
  /** A gift that can't be bought. */
  giftOnly: "1090000140",
  giftWithSizes: "1090000150",
  giftAlsoSold: "1090000160",
  /** Sold as one thing, made of several. */
  bundle: "1090000170",
  /** The only product that a search for its name finds. */
  onlyHit: "1090000180",
  /** No longer sold: only bags, favourites and links lead to it. */
  withdrawn: "1090000190",
  /** Colour, waist and length, of which few go together: 28×30, 30×32 and 32×34, in black only 30×32. */
  waistAndLength: "1090000200",
  /** Costs more with each size: 690, 970 and 1240 pesos. */
  dearerSizes: "1090000210",
  /** Names its size before its colour, and isn't made in each colour: size 24 only in black. */
  sizeFirst: "1090000220",
  /** Colour and length, no size. */
  colourAndLength: "1090000230",
  /** Its colours have no pictures; its brand comes as HTML writes it. */
  unpicturedColours: "1090000240",
  /** Its brand has an accent that nobody types. */
  accentedBrand: "1090000250",
  /** The catalogue has lost it: only a bag leads to it. */
  lost: "1090000260",
  /** Colour, cut, waist and length; variants don't name their cut. */
  fourChoices: "1090000270",
} as const;
