import { Colors } from "@themes/Colors";
import type { IconComponent } from "@themes/Icons";
import type { ComponentProps } from "react";
import ListItem from "../DesignSystem/ListItem/ListItem";

type MenuRowProps = Omit<ComponentProps<typeof ListItem>, "leftIcon"> & { icon: IconComponent };

/** A row of the account's menus: it leads to another screen. */
export const MenuRow = ({ icon: Icon, ...row }: MenuRowProps) => (
  <ListItem showRightIcon {...row} leftIcon={(style) => <Icon style={style} color={Colors.accent} />} />
);
