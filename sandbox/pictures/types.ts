/** A drawing and, where it isn't its own, the colour that it comes in. */
export type Prop = [drawing: string, hex?: string];

export type Banner = {
  /** Tall fills most of a phone's screen, wide about a third of it, strip is one line of text. */
  shape: "tall" | "wide" | "strip";
  ground: string;
  brow?: string;
  title: string[];
  text?: string;
  call?: string;
  props?: Prop[];
};
