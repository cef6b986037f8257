/*
 * A field that opens a sheet of options and reports the chosen one when the sheet is confirmed. A
 * press in the sheet changes only the pending option; confirming closes the sheet and, after a
 * delay, hands that option to the parent. Whether the sheet is open is also kept here, because the
 * underline, the chevron, the description and the error colour depend on it.
 */
import { useOwnValue } from "@hooks/useOwnValue";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes/Icons";
import { useRef, useState } from "react";
import { Pressable, View } from "react-native";
import type { ClassInput } from "twrnc";
import { RequiredMark } from "../Checkbox/RequiredMark";
import type { PageSheetHandle } from "../PageSheet/PageSheet";
import { Text } from "../Text/Text";
import { type DropdownOption, OptionsSheet } from "./OptionsSheet";

/** A change may start a request and redraw the screen: the sheet gets the time to slide away first. */
const CLOSING_MS = 280;

type DropdownFieldProps<Value> = {
  options?: readonly DropdownOption<Value>[];
  value?: DropdownOption<Value>;
  /**
   * The option can be undefined, since pending is empty until there is a value or a pick.
   */
  onOptionChange?: (option: DropdownOption<Value> | undefined) => void;
  label: string;
  sheetTitle?: string;
  description?: string;
  disabled?: boolean;
  error?: boolean;
  required?: boolean;
  containerClassName?: ClassInput;
  testId?: string;
};

export function DropdownField<Value>({
  options = [],
  value,
  onOptionChange,
  label,
  sheetTitle,
  description,
  disabled = false,
  error = false,
  required = false,
  containerClassName,
  testId,
}: DropdownFieldProps<Value>) {
  const sheet = useRef<PageSheetHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [pending, setPending] = useOwnValue(value);

  // The parent's value wins: with A given and B picked, the field stays at A until the parent
  // passes B. With no value given, the pick shows at once, even before it is confirmed. As soon as
  // something is shown, the label also stands above it.
  const shown = value ?? pending;
  // A disabled field and an open one do not show their error.
  const isWrong = error && !disabled && !isOpen;

  const open = () => {
    sheet.current?.open();
    setIsOpen(true);
  };
  // The timer reports the option that was pending at the moment of confirming. isOpen is not reset
  // here but by the sheet's onClose.
  const confirm = () => {
    sheet.current?.close();
    setTimeout(() => onOptionChange?.(pending), CLOSING_MS);
  };

  return (
    <>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={open}
        style={tailwind.style("min-h-11 justify-end", containerClassName)}
        {...testProperties(testId, true)}
      >
        {shown && (
          <Text
            className={[
              "text-xl-0.5 leading-3",
              isWrong && "text-service-error",
              disabled && "text-disabled-text",
            ]}
          >
            {label}
            {required && <RequiredMark testID="required" />}
          </Text>
        )}
        <View
          testID="container"
          style={tailwind.style(
            "flex-row items-center justify-between border-b pb-1.5 mb-3",
            underline(disabled, isOpen, error),
          )}
        >
          <Text
            testID="selected-text"
            className={[
              "shrink text-sm",
              isWrong && !shown && "text-service-error",
              disabled && "text-disabled-text",
            ]}
          >
            {shown?.label ?? label}
            {required && !pending && !disabled && <RequiredMark testID="required-2" />}
          </Text>
          <Chevron disabled={disabled} isOpen={isOpen} />
        </View>
        {description && !isOpen && !disabled ? (
          <Text testID="description-text" className={["text-xs", isWrong && "text-service-error"]}>
            {description}
          </Text>
        ) : null}
      </Pressable>
      <OptionsSheet
        ref={sheet}
        title={sheetTitle}
        label={label}
        options={options}
        pending={pending}
        onPress={setPending}
        onConfirm={confirm}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

/**
 * The first match wins: disabled, then open, then error. An open field with an error is gold, and
 * takes the error colour once it is closed.
 */
function underline(disabled: boolean, isOpen: boolean, error: boolean) {
  if (disabled) return "border-disabled-background";
  if (isOpen) return "border-gold";
  return error ? "border-service-error" : "border-border";
}

function Chevron({ disabled, isOpen }: { disabled: boolean; isOpen: boolean }) {
  if (disabled) {
    // The icon takes a colour, not a class name, so the class is resolved first.
    const color = tailwind.color("text-disabled-background");
    return <Icons.ChevronDownDisabled color={color} testID="chevron-disabled-icon" />;
  }
  if (isOpen) return <Icons.ChevronUp testID="chevron-up-icon" />;
  return <Icons.ChevronDown testID="chevron-down-icon" />;
}
