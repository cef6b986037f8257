/*
 * Draws a pressable row through the shared ListItem: name and press handler are passed on as they
 * come, while the look is fixed here.
 */
import ListItem from "@components/DesignSystem/ListItem/ListItem";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { StyleSheet } from "react-native";

type BenefitsListSectionProps = { name: string; onPress: () => void };

/** One benefit in a list. Without a name there is no row. */
export const BenefitsListSection = (props: BenefitsListSectionProps) => (
  <ListItem
    {...props}
    nameStyle={styles.name}
    leftIcon={(style) => <Icons.BenefitsStart style={style} color={Colors.accent} />}
    showRightIcon
  />
);

/**
 * Asks for the name in the case in which it was written.
 */
const styles = StyleSheet.create({ name: { fontSize: 14, lineHeight: 22, textTransform: "none" } });
