import { noop } from "@lib/pure/noop";
import type { ComponentProps } from "react";
import { Toggle } from "../Account/Older/Toggle";
import ListItem from "../DesignSystem/ListItem/ListItem";

type SwitchListItemProps = Pick<ComponentProps<typeof ListItem>, "leftIcon"> & {
  name: string;
  isEnabled: boolean;
  toggleSwitch: ComponentProps<typeof Toggle>["onChange"];
};

/** A setting that is on or off: its owner says which. Only the switch itself can be pressed. */
export const SwitchListItem = ({ name, leftIcon, isEnabled, toggleSwitch }: SwitchListItemProps) => (
  <ListItem
    name={name}
    leftIcon={leftIcon}
    rightElement={<Toggle aria-label={name} isOn={isEnabled} onChange={toggleSwitch} />}
    onPress={noop}
  />
);
