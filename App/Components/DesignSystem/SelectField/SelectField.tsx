/*
 * Opens the choices in a modal when the drawn field is pressed. Only `isOpen` is kept here: the
 * chosen value belongs to the owner, who gets it through `onChoose` and hands it back as `value`
 * to set the wheel. A choice doesn't close the list; the Done button, a press above the panel and
 * the system's own request all run `close`.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Picker } from "@react-native-picker/picker";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Keyboard, Modal, Pressable, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Text } from "../Text/Text";
import { listEntries } from "./listEntries";
import type { SelectFieldComponent } from "./SelectField.types";

/** The list is a wheel at the foot of the screen; it reports each entry at which it comes to rest. */
export const SelectField: SelectFieldComponent = (props) => {
  const { title, titleColor, items, value = "", onChoose, onOpen, onClose, children, testId } = props;
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);

  const open = () => {
    // The wheel comes up where the keyboard stands, so the keyboard goes first.
    Keyboard.dismiss();
    setIsOpen(true);
    onOpen?.();
  };
  // Closing hands over no value. A wheel that is still turning can come to rest after this, so
  // `onChoose` may follow `onClose`.
  const close = () => {
    setIsOpen(false);
    onClose?.();
  };

  return (
    <>
      <Pressable
        role="combobox"
        aria-label={title}
        aria-valuetext={items.find((item) => item.value === value)?.label}
        aria-expanded={isOpen}
        onPress={open}
        {...testProperties(testId)}
      >
        {children}
      </Pressable>
      <Modal
        transparent
        animationType="slide"
        visible={isOpen}
        onRequestClose={close}
        supportedOrientations={["portrait", "landscape"]}
      >
        <Pressable style={tailwind`flex-1`} role="button" aria-label={t("_close")} onPress={close} />
        <View style={[tailwind`bg-white border-t border-border`, { paddingBottom: bottom }]}>
          <Pressable style={tailwind`self-end p-4`} role="button" onPress={close}>
            <Text fontWeight="medium" className="text-base">
              {t("points.done")}
            </Text>
          </Pressable>
          <Picker accessibilityLabel={title} selectedValue={value} onValueChange={onChoose}>
            {listEntries(title, titleColor, items)}
          </Picker>
        </View>
      </Modal>
    </>
  );
};
