/*
 * Asks for a day and a time in one modal over a dimmed screen. Changes in the field stay in a
 * draft here until the confirm button hands it to onConfirm; cancelling, or a close request from
 * the system, calls onCancel without it.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { tailwind } from "@lib/pure/tailwind";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Modal, View } from "react-native";
import type { DateTimeDialogProps } from "./DateTimeDialog.types";
import { DateTimeField } from "./DateTimeField";

export function DateTimeDialog({ date, timeZone, onConfirm, onCancel, testID }: DateTimeDialogProps) {
  const { t } = useTranslation();
  // Takes date once, on mounting: a later change of the prop does not reach the draft, so each
  // opening needs a fresh mount.
  const [chosen, setChosen] = useState(date);
  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <View style={tailwind`flex-1 items-center justify-center bg-black/40 p-4`}>
        <View testID={testID} style={tailwind`w-full max-w-90 rounded-2xl bg-white p-4`}>
          <DateTimeField date={chosen} timeZone={timeZone} onChange={setChosen} />
          <View style={tailwind`mt-4 flex-row gap-3`}>
            <Button title={t("cancel")} variant="tertiary" onPress={onCancel} containerClassName="flex-1" />
            <Button title={t("confirm")} onPress={() => onConfirm(chosen)} containerClassName="flex-1" />
          </View>
        </View>
      </View>
    </Modal>
  );
}
