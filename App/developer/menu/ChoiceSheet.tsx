/*
 * Offers options as a group of radio buttons in a sheet and reports the marked one when Confirm is
 * pressed. A tap moves the mark and nothing else; the owner learns of it through onSave and gives
 * the current choice back as value. Closing the sheet returns the mark to value, so an abandoned
 * choice is gone at the next opening.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import PageSheet, { type PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { Text } from "@components/DesignSystem/Text/Text";
import { useOwnValue } from "@hooks/useOwnValue";
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { type Ref, useImperativeHandle, useRef } from "react";
import { Pressable, View } from "react-native";

export type ChoiceProps = {
  ref?: Ref<PageSheetHandle>;
  /** The current choice. */
  value: string;
  onSave?: (choice: string) => void;
};

/**
 * An option is its own text, React key and identity, so options must differ. A value that isn't
 * among them leaves none marked.
 */
type ChoiceSheetProps = ChoiceProps & { title: string; options: readonly string[] };

/** Marks a choice, which counts once it is confirmed. */
export function ChoiceSheet({ ref, title, options, value, onSave }: ChoiceSheetProps) {
  const sheet = useRef<PageSheetHandle>(null);
  const [marked, setMarked] = useOwnValue(value);

  // The sheet needs a ref of its own to close itself after confirming, so the owner's ref gets
  // this handle instead. It looks up the sheet at each call and does nothing while there is none.
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.open(),
    close: () => sheet.current?.close(),
  }));

  const handleConfirm = () => {
    // Confirming without a new mark reports the current value again, so onSave must bear being
    // given what it already has.
    onSave?.(marked);
    sheet.current?.close();
  };

  return (
    <PageSheet
      ref={sheet}
      adjustToContentHeight
      aria-label={title}
      onClose={() => setMarked(value)}
      HeaderComponent={
        <Text role="heading" fontWeight="medium" className="mt-6 text-center uppercase">
          {title}
        </Text>
      }
    >
      <View style={tailwind`p-4`}>
        <View role="radiogroup" aria-label={title}>
          {options.map((option) => (
            <Pressable
              key={option}
              role="radio"
              aria-checked={option === marked}
              onPress={() => setMarked(option)}
              style={tailwind`min-h-12 flex-row items-center justify-between`}
            >
              <Text className="shrink uppercase">{option}</Text>
              {option === marked && <Icons.CheckMark color={Colors.accent} />}
            </Pressable>
          ))}
        </View>
        <Button title="Confirm" variant="secondary" onPress={handleConfirm} containerClassName="mt-10" />
      </View>
    </PageSheet>
  );
}
