import { tailwind } from "@lib/pure/tailwind";
import { type IconName, type IconProps, Icons } from "@themes/Icons";
import type { ClassInput } from "twrnc";

type Props = IconProps & { iconName: IconName; className?: ClassInput | ClassInput[] };

/** Names also come from the content server: one that this version doesn't know draws nothing. */
export function Icon({ iconName, className, style, ...props }: Props) {
  const Drawing = Object.hasOwn(Icons, iconName) ? Icons[iconName] : undefined;
  return (
    Drawing && <Drawing {...props} style={[tailwind.style("text-black", ...[className].flat()), style]} />
  );
}
