import type { ReactNode } from "react";
import { Story } from "./Story";
import { UseCase } from "./UseCase";

/** The story of a component that has one sample. */
export const defaultStory = (content: ReactNode) => () => (
  <Story>
    <UseCase text="Default">{content}</UseCase>
  </Story>
);
