/*
 * Presets TouchableLabel with the look of a small card status link; the presets come after the
 * spread props, so they win over a prop of the same name.
 */
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import TouchableLabel from "../DesignSystem/TouchableLabel/TouchableLabel";

type CardStatusLabelProps = { title: string; onPress?: () => void; testId?: string };

/** The way to how far a requested card is. */
export const CardStatusLabel = (props: CardStatusLabelProps) => (
  <TouchableLabel
    {...props}
    iconAsElement={<Icons.StatusCardSmall color={Colors.white} />}
    iconStyle="dark"
    textColor={Colors.black}
    size="small"
    isSmallDevice
  />
);
