/*
 * Maps four named looks to font classes and, for the two titles, a heading role, then draws a Text
 * from the chosen look and the caller's own props. Empty children draw nothing, so callers may
 * pass optional words unchecked.
 */
import { testProperties } from "@lib/testProperties";
import { Text, type TextProps } from "../../DesignSystem/Text/Text";

const looks = {
  caption: { fontWeight: "medium", className: "text-xs text-accent" },
  largeTitle: { role: "heading", className: "text-2xl uppercase" },
  title: { role: "heading", className: "text-lg uppercase" },
  body: { className: "text-sm" },
} as const satisfies Record<string, TextProps>;

type CopyProps = TextProps & {
  look: keyof typeof looks;
  /** Over a picture. */
  white?: boolean;
  centered?: boolean;
};

/** The texts of contents all come in these looks. One without words takes no room. */
export function Copy({ look, white, centered, className, testID, ...props }: CopyProps) {
  if (!props.children) return null;
  // The look's classes are taken out so that the caller's are added to them, not put in their
  // place.
  const { className: own, ...rest } = looks[look];
  return (
    <Text
      {...rest}
      {...props}
      {...testProperties(testID)}
      className={[own, white && "text-white", centered && "text-center", ...[className].flat()]}
    />
  );
}
