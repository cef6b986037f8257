/** A drawing and, where it isn't its own, the colour that it comes in. */
export type Prop = [drawing: string, hex?: string];

export type Banner = {
  /**
   * Tall fills most of a phone's screen, wide about a third of it, strip and coupon are one line of text. Hero and
   * square leave room for the texts that the app lays over them.
   */
  shape: "tall" | "wide" | "strip" | "coupon" | "hero" | "square";
  ground: string;
  brow?: string;
  title: string[];
  text?: string;
  call?: string;
  props?: Prop[];
};
