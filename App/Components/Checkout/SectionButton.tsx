import { tailwind } from "@lib/pure/tailwind";
import { Metrics } from "@themes/Metrics";
import type { ComponentProps } from "react";
import { Button } from "../DesignSystem/Legacy/Button";

/** The button at the right of a section's heading: "Add", "Change" and the like. */
export const SectionButton = ({ titleStyle, ...props }: ComponentProps<typeof Button>) => (
  <Button
    type="clear"
    hitSlop={Metrics.hitSlop}
    buttonStyle={tailwind`px-0`}
    titleStyle={[tailwind`font-gotham-book font-normal text-[13px]`, titleStyle]}
    {...props}
  />
);
