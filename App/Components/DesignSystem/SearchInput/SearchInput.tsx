import { getRemoteConfig } from "@config/remoteConfig";
import { tailwind } from "@lib/tailwind";
import { textField } from "@platform/textField";
import { useTextScale } from "@platform/textScale";
import { Icons } from "@themes/Icons";
import { Metrics } from "@themes/Metrics";
import { TailwindColors } from "@themes/tailwind";
import { type ReactNode, type Ref, use, useImperativeHandle, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { TextInput, type TextInputInstance, type TextInputProps, View } from "react-native";
import type { ClassInput } from "twrnc";
import { Pressable } from "../Pressable/Pressable";
import { Surroundings } from "../Surroundings/Surroundings";
import { Text } from "../Text/Text";
import { FieldNotes } from "../TextInput/FieldNotes";
import { underline } from "../TextInput/underline";
import { useFieldNames } from "../TextInput/useFieldNames";
import { useLateFocus } from "../TextInput/useLateFocus";
import { RightComponent } from "./RightComponent";

export type SearchInputRef = { handleClear: () => void };

export type SearchInputProps = {
  ref?: Ref<SearchInputRef>;
  /** The first text. Later ones don't reach the field. */
  value?: string;
  placeholder?: string;
  placeholderColor?: keyof typeof TailwindColors;
  helperText?: string;
  error?: string;
  disabled?: boolean;
  /** `onChange` hears capitals; the field shows what was typed. */
  uppercase?: boolean;
  /** For the input itself. They win over what the field sets. */
  inputProps?: TextInputProps;
  containerStyle?: ClassInput;
  leftComponent?: (field: { onSearch: () => void; color: string }) => ReactNode;
  rightComponent?: (field: {
    hasKeywords: boolean;
    disabled: boolean;
    focused: boolean;
    color: string;
  }) => ReactNode;
  onChange?: (text: string) => void;
  onSubmit?: (text: string) => void;
  /** Gets a function that empties the field without a call of `onChange`. */
  onCancelPress?: (clear: () => void) => void;
  /** True when the field takes the focus, false when it is left empty. */
  onFocus?: (isFocused: boolean) => void;
  onBlur?: () => void;
  initFocus?: boolean;
  showSearchImage?: boolean;
  showCancel?: boolean;
  testID?: string;
};

export function SearchInput({
  ref,
  value = "",
  placeholder,
  placeholderColor,
  helperText,
  error,
  disabled = false,
  uppercase = false,
  inputProps,
  containerStyle,
  leftComponent,
  rightComponent,
  onChange,
  onSubmit,
  onCancelPress,
  onFocus,
  onBlur,
  initFocus = false,
  showSearchImage = getRemoteConfig().ENABLE_IMAGE_SEARCH,
  showCancel = true,
  testID = "",
}: SearchInputProps) {
  const { t } = useTranslation();
  const textScale = useTextScale();
  const { openImageSearch } = use(Surroundings);
  const input = useRef<TextInputInstance>(null);
  const [text, setText] = useState(value);
  const [focused, setFocused] = useState(false);
  const latestText = useRef(value);
  const notes = { error, helperText: error ? undefined : helperText, disabled };
  const { ids, inputNames } = useFieldNames({ label: placeholder, ...notes });
  useLateFocus(input, initFocus, 500);

  const isActive = !!text || focused;
  const color = TailwindColors[disabled ? "disabled-text" : "black"];

  function change(next: string) {
    latestText.current = next;
    setText(next);
  }

  function type(next: string) {
    change(next);
    onChange?.(uppercase ? next.toUpperCase() : next);
  }

  function leave() {
    setFocused(false);
    onBlur?.();
    if (!latestText.current) onFocus?.(false);
  }

  function handleClear() {
    type("");
    if (showCancel) return;
    if (input.current?.isFocused()) input.current.blur();
    else onFocus?.(false);
  }
  useImperativeHandle(ref, () => ({ handleClear }));

  function cancel() {
    input.current?.blur();
    setFocused(false);
    onCancelPress?.(() => change(""));
  }

  const onSearch = () => input.current?.focus();
  const ownRight = rightComponent?.({ hasKeywords: !!text, disabled, focused, color });
  const hasTwoButtons = !ownRight && showSearchImage && !!text;

  return (
    <View style={tailwind.style(containerStyle)}>
      <View style={tailwind`flex-row`}>
        <View
          style={tailwind.style(
            "flex-1 border-b px-8",
            // A long text must not run under the second button.
            hasTwoButtons && "pr-14",
            underline({ disabled, error, focused }),
          )}
        >
          <View
            style={[
              tailwind`absolute inset-y-0 left-8 right-8 z-10 justify-center`,
              { pointerEvents: "none", opacity: isActive ? 0 : 1 },
            ]}
          >
            <Text
              id={ids.label}
              numberOfLines={1}
              className={[
                "text-xs",
                uppercase && "uppercase",
                disabled && "text-disabled-text",
                placeholderColor && `text-${placeholderColor}`,
              ]}
            >
              {placeholder}
            </Text>
          </View>
          <View
            testID={`${testID}_searchIcon`}
            style={tailwind`absolute inset-y-0 left-0 w-8 items-center justify-center`}
          >
            {leftComponent?.({ onSearch, color }) || (
              // The input beside it does the same for keyboards and screen readers.
              <Pressable
                activeOpacity={1}
                hitSlop={0}
                aria-hidden
                focusable={false}
                disabled={disabled}
                onPress={onSearch}
                style={tailwind`absolute inset-0 items-center justify-center`}
              >
                <Icons.Search color={color} />
              </Pressable>
            )}
          </View>
          <TextInput
            ref={input}
            value={text}
            testID={`${testID}_searchInput`}
            autoComplete="off"
            autoCorrect={false}
            editable={!disabled}
            onChangeText={type}
            onFocus={() => {
              setFocused(true);
              onFocus?.(true);
            }}
            onBlur={leave}
            onSubmitEditing={({ nativeEvent }) => onSubmit?.(nativeEvent.text)}
            onKeyPress={(event) => {
              if (event.nativeEvent.key !== "Escape" || !showCancel) return;
              event.preventDefault();
              cancel();
            }}
            {...inputNames}
            {...textField.searchInput}
            {...(inputProps?.showSoftInputOnFocus === false && { inputMode: "none", role: "searchbox" })}
            style={[styles.input, { color, height: 28 + 16 * textScale }]}
            {...inputProps}
          />
          <View style={tailwind`absolute inset-y-0 right-0 w-8 items-end justify-center`}>
            {ownRight || (
              <RightComponent
                color={color}
                disabled={disabled}
                onImageSearch={showSearchImage ? () => openImageSearch?.() : undefined}
                onClear={text ? handleClear : undefined}
              />
            )}
          </View>
        </View>
        {isActive && showCancel && (
          <Pressable
            activeOpacity={1}
            {...textField.keepsFocus}
            testID="right-icon-cancel"
            hitSlop={{ ...Metrics.hitSlop, left: 0 }} // the gap belongs to the field's own buttons
            onPress={cancel}
            style={tailwind`-my-1 ml-3 justify-center`}
          >
            <Text numberOfLines={1} className="text-sm">
              {t("searchInput.cancel")}
            </Text>
          </Pressable>
        )}
      </View>
      <FieldNotes ids={ids} {...notes} />
    </View>
  );
}

const styles = {
  input: {
    ...tailwind`w-full px-0 font-gotham-book text-xs`,
    // Reaches out of its line, so that a finger finds it.
    paddingVertical: 13,
    marginVertical: -3,
    textAlignVertical: "center",
    outlineWidth: 0,
    outlineStyle: "solid",
  },
} as const;
