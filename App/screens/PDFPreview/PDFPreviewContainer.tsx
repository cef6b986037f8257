/*
 * Downloads a card statement through `useStatementFile`, displays it and offers it for sharing.
 * The hook's result has three states: neither file nor failure while loading, a file, or a
 * failure. Loader, viewer and failure view follow from these, and the share button works in the
 * second alone. A file the viewer can't display is handed back through `reject`, which turns the
 * second state into the third.
 */
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import { Pressable } from "@components/DesignSystem/Pressable/Pressable";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { largeTitleWidth, TextTitle } from "@components/Headers/HeaderElements";
import { getScreenNameFromPDFStatementFileName } from "@domain/credit/statementNames";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { getFilePathFromBlob } from "@lib/pdf/downloads";
import { tailwind } from "@lib/pure/tailwind";
import { files } from "@platform/files";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { PdfView } from "@platform/PdfView";
import type { ScreenProps } from "@routes/routeParams";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { useLayoutEffect } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { Edge } from "react-native-safe-area-context";
import { useStatementFile } from "./useStatementFile";

const edges: Edge[] = ["left", "right", "bottom"];

/** A statement of the store card, to read and to share. */
export function PDFPreviewContainer({ navigation, route }: ScreenProps<"PDFPreview">) {
  const { t } = useTranslation();
  const { uri, fileName } = route.params;
  const { file, hasFailed, retry, reject } = useStatementFile(uri, fileName);

  // Runs before the screen is painted, so the header doesn't first flash another title.
  useLayoutEffect(() => {
    const title = getScreenNameFromPDFStatementFileName(fileName);
    navigation.setOptions({
      headerTitle: () => (
        <TextTitle title={title} containerStyle={{ width: largeTitleWidth }} testID="title" />
      ),
    });
  }, [navigation, fileName]);

  // Without a file there is nothing to share and it returns at once. An error while sharing goes
  // to the crash monitor and leaves the statement on screen.
  const share = useOneAtATime(async () => {
    if (!file) return;
    try {
      await files.share(getFilePathFromBlob(file), { name: fileName, type: "application/pdf" });
    } catch (error) {
      notifyCrashMonitor(error);
    }
  });

  return (
    <ScreenView safeEdges={edges} containerClassName="bg-white">
      <View style={tailwind`flex-1 justify-center border-t border-gray9`}>
        {hasFailed && <LoadFailure onRetry={retry} />}
        {!hasFailed && !file && <Loader />}
        {file && (
          <PdfView
            uri={file.uri}
            onError={(error) => {
              // The viewer's error is reported here because `reject` takes no reason. Rejecting
              // drops the file, so the viewer gives way to the failure view, whose retry downloads
              // again.
              notifyCrashMonitor(error);
              reject();
            }}
          />
        )}
      </View>
      <View style={tailwind`items-center border-t border-gray9 p-4`}>
        <Pressable aria-label={t("header.share")} disabled={!file} onPress={share}>
          <Icons.Share color={file ? Colors.black : Colors.gray4} />
        </Pressable>
      </View>
    </ScreenView>
  );
}
