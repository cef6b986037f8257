/*
 * Opens page sheets and gesture page sheets from buttons, with different heights and contents.
 * Sample owns the ref: its button opens the sheet through it, and the sheet prop receives that ref
 * along with a callback that closes the sheet. The function passed as sheet must attach the ref to
 * what it renders, or both open and close do nothing.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { tailwind } from "@lib/pure/tailwind";
import { type ReactNode, type Ref, useRef } from "react";
import { View } from "react-native";
import { Button } from "../Button/Button";
import GesturePageSheet, { type GesturePageSheetHandle } from "../GesturePageSheet/GesturePageSheet";
import PageSheet, { type PageSheetHandle } from "../PageSheet/PageSheet";
import { Text } from "../Text/Text";
import { TextInput } from "../TextInput/TextInput";

/**
 * Handle is the set of methods that the sheet exposes through its ref; leaving it open lets one
 * Sample serve both kinds of sheet.
 */
type SampleProps<Handle> = { text: string; sheet: (ref: Ref<Handle>, close: () => void) => ReactNode };

/**
 * Callers name the type argument, as in Sample<PageSheetHandle>, so that the ref fits the sheet
 * they render. Only open and close are used, and both handles must have them.
 */
function Sample<Handle extends PageSheetHandle | GesturePageSheetHandle>(props: SampleProps<Handle>) {
  "use no memo"; // its sheet gets what reads the ref later
  // Null until the sheet has mounted. The callbacks read current when pressed, not while
  // rendering, so they find the sheet that is mounted by then.
  const handle = useRef<Handle>(null);
  return (
    <UseCase text={props.text}>
      <Button title={`Abrir: ${props.text}`} onPress={() => handle.current?.open()} />
      {props.sheet(handle, () => handle.current?.close())}
    </UseCase>
  );
}

/**
 * Its button does no more than call close, which comes from the Sample around it.
 */
const Content = ({ close }: { close: () => void }) => (
  <View style={tailwind`gap-4 p-4 pt-8`}>
    <Text className="text-center text-lg uppercase">Quitar el producto</Text>
    <Text className="text-center">¿Quieres quitar este producto de tu bolsa?</Text>
    <TextInput label="Motivo" />
    <Button title="Quitar" onPress={close} />
  </View>
);

/**
 * Forty unique texts, so each can be its own key. With p-4 adding 32 points of height to a row in
 * the default scale, they take at least 1280 points, far more than the modalHeight of 400, so the
 * list has to scroll.
 */
const sizes = Array.from({ length: 40 }, (_, index) => `Talla ${index + 1}`);

export default {
  group: "Sheets",
  stories: {
    PageSheet: () => (
      <Story>
        <Sample<PageSheetHandle>
          text="Content height"
          sheet={(ref, close) => (
            <PageSheet ref={ref} aria-label="Quitar el producto" adjustToContentHeight>
              <Content close={close} />
            </PageSheet>
          )}
        />
        <Sample<PageSheetHandle>
          text="List"
          sheet={(ref) => (
            <PageSheet
              ref={ref}
              aria-label="Tallas"
              modalHeight={400}
              flatListProps={{
                data: sizes,
                keyExtractor: (size) => size,
                renderItem: ({ item }) => <Text className="p-4">{item}</Text>,
              }}
            />
          )}
        />
      </Story>
    ),
    // The two samples have the same content and differ only in adjustToContentHeight.
    GesturePageSheet: () => (
      <Story>
        <Sample<GesturePageSheetHandle>
          text="Content height"
          sheet={(ref, close) => (
            <GesturePageSheet ref={ref} aria-label="Quitar el producto" adjustToContentHeight>
              <Content close={close} />
            </GesturePageSheet>
          )}
        />
        <Sample<GesturePageSheetHandle>
          text="Full height"
          sheet={(ref, close) => (
            <GesturePageSheet ref={ref} aria-label="Quitar el producto">
              <Content close={close} />
            </GesturePageSheet>
          )}
        />
      </Story>
    ),
  },
} satisfies StoryFile;
