import { tailwind } from "@lib/pure/tailwind";
import type { ClassInput } from "twrnc";
import { TouchableOpacityUnderline } from "../../DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";

type CtaLinkProps = {
  title?: string;
  onPress?: () => void;
  /** Over a picture. */
  white?: boolean;
  centered?: boolean;
  /** Of the row that holds the link. */
  className?: ClassInput;
  /** Of the link, which draws the line. */
  linkClassName?: ClassInput;
  titleClassName?: ClassInput;
  testID?: string;
  titleTestID?: string;
  numberOfLines?: number;
};

/** A call to action as an underlined text. */
export const CtaLink = ({
  white,
  centered,
  className,
  linkClassName,
  titleClassName,
  ...props
}: CtaLinkProps) => (
  <TouchableOpacityUnderline
    {...props}
    className={tailwind.style(centered && "justify-center", className)}
    touchableClassName={tailwind.style(white && "border-white", linkClassName)}
    textClassName={tailwind.style("text-sm", white && "text-white", titleClassName)}
  />
);
