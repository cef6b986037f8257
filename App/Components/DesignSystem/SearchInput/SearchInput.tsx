/*
 * Draws a search line: a resting placeholder, an icon on the left, the input, buttons on the
 * right, Cancel and the notes below. The text and the focus live in `useSearchField`; this
 * component passes the input's events to it and draws what it returns. A keystroke thus goes
 * through `type` to the state and to `onChange`, and comes back as `value`. The caller can replace
 * either side, and the field's own buttons return when the replacement yields nothing.
 * `inputProps` is spread last, so a handler given there replaces the field's own and cuts that
 * path.
 */
import { useRemoteConfig } from "@config/remoteConfig";
import { tailwind } from "@lib/pure/tailwind";
import { textField } from "@platform/textField";
import { useTextScale } from "@platform/textScale";
import { Icons } from "@themes/Icons";
import { TailwindColors } from "@themes/tailwind";
import { type ReactNode, use } from "react";
import { TextInput, type TextInputProps, View } from "react-native";
import type { ClassInput } from "twrnc";
import { Pressable } from "../Pressable/Pressable";
import { Surroundings } from "../Surroundings/Surroundings";
import { Text } from "../Text/Text";
import { FieldNotes } from "../TextInput/FieldNotes";
import { underline } from "../TextInput/underline";
import { useFieldNames } from "../TextInput/useFieldNames";
import { CancelButton } from "./CancelButton";
import { RightComponent } from "./RightComponent";
import { type SearchFieldOptions, useSearchField } from "./useSearchField";

export type { SearchInputRef } from "./useSearchField";

export type SearchInputProps = SearchFieldOptions & {
  placeholder?: string;
  placeholderColor?: keyof typeof TailwindColors;
  helperText?: string;
  error?: string;
  disabled?: boolean;
  /** For the input itself. They win over what the field sets. */
  inputProps?: TextInputProps;
  containerStyle?: ClassInput;
  /**
   * `onSearch` puts the focus in the input. A falsy result brings back the field's own magnifier.
   */
  leftComponent?: (field: { onSearch: () => void; color: string }) => ReactNode;
  rightComponent?: (field: {
    hasKeywords: boolean;
    disabled: boolean;
    focused: boolean;
    color: string;
  }) => ReactNode;
  /**
   * Hears the text as it was typed, even with `uppercase`.
   */
  onSubmit?: (text: string) => void;
  showSearchImage?: boolean;
  testID?: string;
};

export function SearchInput({
  placeholder,
  placeholderColor,
  helperText,
  error,
  disabled = false,
  inputProps,
  containerStyle,
  leftComponent,
  rightComponent,
  onSubmit,
  showSearchImage,
  testID = "",
  ...options
}: SearchInputProps) {
  "use no memo"; // its parts get what reads the ref later
  const isEnabled = useRemoteConfig("ENABLE_IMAGE_SEARCH");
  // `??` and not `||`, so that an explicit false hides the button even where the remote switch is
  // on.
  const hasImageSearch = showSearchImage ?? isEnabled;
  // Read here for drawing only. The hook gets the same options and has its own default for
  // `showCancel`; the two must agree, since clearing drops the focus when there is no Cancel.
  const { uppercase, showCancel = true } = options;
  const { input, text, focused, type, enter, leave, handleClear, cancel } = useSearchField(options);
  const textScale = useTextScale();
  const { openImageSearch } = use(Surroundings);
  // An error hides the hint. One object feeds both `useFieldNames` and `FieldNotes`, so the two
  // can't disagree on which note there is.
  const notes = { error, helperText: error ? undefined : helperText, disabled };
  const { ids, inputNames } = useFieldNames({ label: placeholder, ...notes });

  // Text or focus turns the placeholder transparent and lets Cancel appear. The placeholder stays
  // mounted, and with it the element that carries `ids.label`.
  const isActive = !!text || focused;
  const color = TailwindColors[disabled ? "disabled-text" : "black"];
  const onSearch = () => input.current?.focus();
  // Called ahead of the layout, because the input's right padding depends on whether the caller
  // drew anything.
  const ownRight = rightComponent?.({ hasKeywords: !!text, disabled, focused, color });
  // Picture and clear button together take 20 + 8 + 20 = 48 points, more than the usual 32 on the
  // right; `pr-14` keeps 56 free.
  const hasTwoButtons = !ownRight && hasImageSearch && !!text;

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
            onFocus={enter}
            onBlur={leave}
            onSubmitEditing={({ nativeEvent }) => onSubmit?.(nativeEvent.text)}
            onKeyPress={(event) => {
              // Escape does what the Cancel button does, so without that button the key keeps its
              // default effect.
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
                onImageSearch={hasImageSearch ? () => openImageSearch?.() : undefined}
                onClear={text ? handleClear : undefined}
              />
            )}
          </View>
        </View>
        {isActive && showCancel && <CancelButton onPress={cancel} />}
      </View>
      <FieldNotes ids={ids} {...notes} />
    </View>
  );
}

/**
 * At a text scale of 1 the input is 28 + 16 = 44 points high; the two margins of -3 take 6 off, so
 * it fills only 38 in the layout.
 */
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
