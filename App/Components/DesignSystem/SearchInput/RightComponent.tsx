/*
 * Draws up to two icon buttons at the right end of a search field, one to search by picture and
 * one to clear. A button exists only while its callback is given, so the caller shows and hides it
 * by passing a function or `undefined`. Each button also looks at the other's callback, to know
 * whether its press area has a neighbour.
 */
import { tailwind } from "@lib/pure/tailwind";
import { textField } from "@platform/textField";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { Pressable, View } from "react-native";

type Props = {
  color: string;
  disabled: boolean;
  /** Without it there is no such button. */
  onImageSearch?: () => void;
  onClear?: () => void;
};

// The press areas reach 16 points out, and meet halfway between the two icons.
const around = "-my-4 py-4 -mx-4 px-4";
/**
 * On the shared side these put 4 points in place of the 16 of `around`: half of the row's gap of
 * 8.
 */
const meetsRight = "-mr-1 pr-1";
const meetsLeft = "-ml-1 pl-1";

export function RightComponent({ color, disabled, onImageSearch, onClear }: Props) {
  const { t } = useTranslation();
  const icon = { color, width: 20, height: 20, testID: "right-icon" };
  return (
    <View style={tailwind`flex-row gap-2`}>
      {onImageSearch && (
        <Pressable
          {...textField.keepsFocus}
          role="button"
          aria-label={t("search.imageSearch.takePhoto")}
          disabled={disabled}
          onPress={onImageSearch}
          style={tailwind.style(around, onClear && meetsRight)}
        >
          <Icons.SearchImage {...icon} />
        </Pressable>
      )}
      {onClear && (
        <Pressable
          {...textField.keepsFocus}
          role="button"
          aria-label={t("clearAll")}
          disabled={disabled}
          onPress={onClear}
          style={tailwind.style(around, onImageSearch && meetsLeft)}
        >
          <Icons.CloseSmall {...icon} />
        </Pressable>
      )}
    </View>
  );
}
