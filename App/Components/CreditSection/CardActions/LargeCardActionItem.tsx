/*
 * Wraps CardActionItem with wider spacing and smaller title text; classes from the caller go after
 * its own, whether given singly, as a list or left out.
 */
import { Spacing } from "@themes/tailwind";
import { CardActionItem, type CardActionItemProps } from "./CardActionItem";

export const LargeCardActionItem = ({
  className,
  iconClassName,
  titleClassName,
  iconSize = Spacing[8],
  ...props
}: CardActionItemProps) => (
  <CardActionItem
    {...props}
    iconSize={iconSize}
    className={["p-2", ...[className].flat()]}
    iconClassName={["mb-3 mt-2", ...[iconClassName].flat()]}
    titleClassName={["text-xs", ...[titleClassName].flat()]}
  />
);
