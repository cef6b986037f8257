/*
 * Offers options as radio rows in a page sheet, with a button below that confirms the choice. A
 * press on a row or a move by arrow key only reports an option through `onPress`; the caller keeps
 * it and hands it back as `pending`, which highlights its row. The sheet itself stores no choice,
 * so without that round trip nothing appears selected.
 */
import { useArrowKeys } from "@hooks/useArrowKeys";
import { tailwind } from "@lib/pure/tailwind";
import { CommonIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, useWindowDimensions } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { Button } from "../Button/Button";
import { ItemSeparatorComponent } from "../ItemSeparatorComponent/ItemSeparatorComponent";
import PageSheet, { type PageSheetHandle } from "../PageSheet/PageSheet";
import { Text } from "../Text/Text";

/** The `id` tells which option is highlighted. */
export type DropdownOption<Value> = { id: string; label: string; value: Value };

/** Half the window is too little when a phone lies on its side. */
const ROOM_TO_CHOOSE = 320;

type OptionsSheetProps<Value> = {
  ref: Ref<PageSheetHandle>;
  title?: string;
  label: string;
  options: readonly DropdownOption<Value>[];
  /**
   * Compared by `id` alone, so an equal option built anew still highlights its row. While
   * undefined, no row is checked and the labels are all greyed.
   */
  pending?: DropdownOption<Value>;
  onPress: (option: DropdownOption<Value>) => void;
  /**
   * Gets no option: the caller takes the one it kept from `onPress`. The button can also be
   * pressed while nothing is pending.
   */
  onConfirm: () => void;
  onClose: () => void;
};

export function OptionsSheet<Value>(props: OptionsSheetProps<Value>) {
  const { ref, title, label, options, pending, onPress, onConfirm, onClose } = props;
  const { t } = useTranslation();
  // A window 800 high gives a sheet of 400; one 390 high gives 320 instead of 195.
  const { height } = useWindowDimensions();
  const arrowKeys = useArrowKeys(
    options.map(({ id }) => id),
    (id) => {
      // The arrow keys deal in ids, while the caller wants the whole option.
      const option = options.find((each) => each.id === id);
      if (option) onPress(option);
    },
  );

  return (
    <PageSheet
      ref={ref}
      aria-label={title ?? label}
      modalHeight={Math.max(height / 2, ROOM_TO_CHOOSE)}
      onClose={onClose}
      HeaderComponent={
        title ? (
          <Text role="heading" className="mt-8 mb-6 text-center text-lg uppercase">
            {title}
          </Text>
        ) : undefined
      }
      flatListProps={{
        data: options,
        extraData: pending?.id,
        // Ids must be unique among the options: two rows sharing one would be checked together.
        keyExtractor: ({ id }) => id,
        renderItem: ({ item }) => (
          <Pressable
            role="radio"
            aria-checked={item.id === pending?.id}
            onPress={() => onPress(item)}
            style={tailwind`p-5`}
            {...arrowKeys(item.id)}
          >
            <Text
              fontWeight="medium"
              className={["text-center", item.id !== pending?.id && "text-disabled-text"]}
            >
              {item.label}
            </Text>
          </Pressable>
        ),
        ItemSeparatorComponent,
        showsVerticalScrollIndicator: false,
        contentContainerStyle: tailwind`px-4`,
        ...testProperties(CommonIds.dropdownOptionsList, true),
      }}
      FooterComponent={
        <SafeAreaView edges={["bottom"]}>
          <Button
            title={t("select")}
            onPress={onConfirm}
            containerClassName="mx-4 mb-4"
            testID={CommonIds.dropdownHandleSelectButton}
          />
        </SafeAreaView>
      }
    />
  );
}
