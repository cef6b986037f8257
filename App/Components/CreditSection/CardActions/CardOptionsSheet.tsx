/*
 * Wraps its children in a page sheet as high as its content, with a heading above and a close
 * button below. The owner opens and closes it through the ref.
 */
import { type PropsWithChildren, type Ref, useImperativeHandle, useRef } from "react";
import { useTranslation } from "react-i18next";
import GesturePageSheet, {
  type GesturePageSheetHandle,
} from "../../DesignSystem/GesturePageSheet/GesturePageSheet";
import { Text } from "../../DesignSystem/Text/Text";
import { TouchableOpacityUnderline } from "../../DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";

type CardOptionsSheetProps = PropsWithChildren<{ ref?: Ref<GesturePageSheetHandle> }>;

/** What can be done with a card, between a title and a way out. */
export function CardOptionsSheet({ ref, children }: CardOptionsSheetProps) {
  const { t } = useTranslation();
  const sheet = useRef<GesturePageSheetHandle>(null);
  // The owner gets the inner sheet's own handle, while the local ref serves the close button. The
  // inner ref is attached before this runs, so it can be read here.
  useImperativeHandle(ref, () => sheet.current as GesturePageSheetHandle);

  // Both the visible heading and the sheet's accessible name.
  const title = t("credit.cardActions.title");
  return (
    <GesturePageSheet ref={sheet} adjustToContentHeight aria-label={title}>
      <Text role="heading" className="mb-8 mt-6 text-center text-lg uppercase">
        {title}
      </Text>
      {children}
      <TouchableOpacityUnderline
        title={t("_close")}
        onPress={() => sheet.current?.close()}
        className="mb-8 mt-4 justify-center"
        textClassName="text-sm"
      />
    </GesturePageSheet>
  );
}
