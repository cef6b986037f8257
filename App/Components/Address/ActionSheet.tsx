/*
 * Shows a sheet with a title, a text and one or two buttons, which the owner opens and closes
 * through the ref. The exported component asks RemoteComponent for the path Components/ActionSheet
 * and hands it the same props together with the local sheet as fallback, so both versions must
 * accept the same props.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { Ref } from "react";
import { View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { Button } from "../DesignSystem/Button/Button";
import PageSheet, { type PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { Text } from "../DesignSystem/Text/Text";
import { RemoteComponent } from "../RemoteComponent/RemoteComponent";

type ActionSheetProps = {
  ref?: Ref<PageSheetHandle>;
  title: string;
  content: string;
  actionBtnText: string;
  onAction: () => void;
  /**
   * The second button needs both this text and onCancel; with one of them missing the sheet shows
   * the action alone.
   */
  cancelBtnText?: string;
  onCancel?: () => void;
};

/** Asks before something is done, or tells why it isn't. */
export const ActionSheet = (props: ActionSheetProps) => (
  <RemoteComponent {...props} path="Components/ActionSheet" fallback={<LocalActionSheet {...props} />} />
);

/**
 * Neither button closes the sheet here: the handlers are passed on as they are, so the owner has
 * to close it. A tap on the overlay doesn't close it either, which leaves the decision to the
 * buttons.
 */
function LocalActionSheet(props: ActionSheetProps) {
  const { ref, title, content, actionBtnText, onAction, cancelBtnText, onCancel } = props;
  return (
    <PageSheet
      ref={ref}
      aria-label={title}
      adjustToContentHeight
      closeOnOverlayTap={false}
      HeaderComponent={
        <Text role="heading" className="mx-4 mb-4 mt-10 text-center text-lg uppercase">
          {title}
        </Text>
      }
      FooterComponent={
        <SafeAreaView edges={["bottom"]}>
          <View style={tailwind`column gap-4 p-4`}>
            <Button title={actionBtnText} onPress={onAction} />
            {cancelBtnText && onCancel && (
              <Button variant="tertiary" title={cancelBtnText} onPress={onCancel} />
            )}
          </View>
        </SafeAreaView>
      }
    >
      <Text className="mx-4 mb-4 text-center">{content}</Text>
    </PageSheet>
  );
}
