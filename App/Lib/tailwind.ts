import { type ClassInput, create } from "twrnc";
import { TailwindConfig } from "../Themes/tailwind";

export const tailwind = create(TailwindConfig);

const { style: styleOf } = tailwind;

/** The engine takes a bare number in brackets for steps of the spacing scale; here it stands for points. */
const inPoints = (classes: string) => classes.replace(/(?<!grow|shrink|leading)-\[([\d.]+)]/g, "-[$1px]");

/** Later entries win, classes and style objects alike; the engine by itself puts every object last. */
tailwind.style = (...entries) => {
  let style: ReturnType<typeof styleOf> | undefined;
  let classes = "";
  for (const entry of entries.flat(Number.POSITIVE_INFINITY) as ClassInput[]) {
    if (typeof entry === "string") classes += ` ${entry}`;
    else if (typeof entry === "object" && entry) {
      style = { ...style, ...styleOf(inPoints(classes), entry) };
      classes = "";
    }
  }
  const last = styleOf(inPoints(classes));
  return style ? { ...style, ...last } : last;
};

export default tailwind;
