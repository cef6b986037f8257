import { HeaderTitle } from "@react-navigation/elements";
import type { ComponentProps } from "react";

/** The navigator's own title. Of a screen without one it would make a heading that says nothing. */
export const TitleIfAny = (props: ComponentProps<typeof HeaderTitle>) =>
  props.children ? <HeaderTitle {...props} /> : null;
