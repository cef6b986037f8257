import { Colors } from "@themes";
import { Icons } from "@themes/Icons";
import TouchableLabel from "../DesignSystem/TouchableLabel/TouchableLabel";

type HotlineLabelProps = { title: string; onPress: () => void; testId: string };

/** The way to the people who can change a card's phone. */
export const HotlineLabel = (props: HotlineLabelProps) => (
  <TouchableLabel
    {...props}
    size="small"
    textUnderLine
    textColor={Colors.black}
    iconAsElement={<Icons.MobilePhone width={16} height={16} />}
  />
);
