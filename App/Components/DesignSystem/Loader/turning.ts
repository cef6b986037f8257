import { repeat } from "@platform/motion";

/** One even turn a second, for as long as the view is there. */
export const turning = repeat(
  { transform: "rotate(0deg)" },
  { transform: "rotate(360deg)" },
  { duration: "1000ms" },
);
