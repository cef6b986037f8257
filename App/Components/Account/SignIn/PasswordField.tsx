/*
 * Wraps the text input with a button that switches between hidden and readable text. The switch is
 * local state, so it isn't part of the form's values and a new mount starts hidden.
 */
import { textField } from "@platform/textField";
import type { FormikValues } from "formik";
import { type ComponentProps, useState } from "react";
import { useTranslation } from "react-i18next";
import { FTextInput } from "../../DesignSystem/FTextInput/FTextInput";
import { Icon } from "../../DesignSystem/Icon/Icon";
import { Pressable } from "../../DesignSystem/Pressable/Pressable";

/** A form's password, hidden until its button shows it. */
export function PasswordField<Values extends FormikValues>({
  inputProps,
  ...props
}: ComponentProps<typeof FTextInput<Values>>) {
  const { t } = useTranslation();
  const [isShown, setShown] = useState(false);
  // secureTextEntry follows the caller's inputProps, and so overrides theirs. The button's label
  // names what a press will do, whereas the icon shows how things are now.
  return (
    <FTextInput<Values>
      {...(props as ComponentProps<typeof FTextInput<Values>>)}
      inputProps={{ ...inputProps, secureTextEntry: !isShown }}
      rightIcon={() => (
        <Pressable
          activeOpacity={1}
          aria-label={t(isShown ? "password.hide" : "password.show")}
          onPress={() => setShown(!isShown)}
          {...textField.keepsFocus}
        >
          <Icon iconName={isShown ? "Eye" : "EyeHidden"} testID={isShown ? "eye-icon" : "eye-hidden-icon"} />
        </Pressable>
      )}
    />
  );
}
