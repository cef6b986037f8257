/*
 * Shows the save button, which calls the given callback and then returns to the first screen of
 * the stack.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { useTranslation } from "react-i18next";
import { ButtonBar } from "./ButtonBar";
import type { RefineScreenProps } from "./refineParams";

type SaveBarProps = Pick<RefineScreenProps, "navigation"> & { onSavePress: () => void };

/** Keeps what was chosen, and leads back to the list of filters. */
export function SaveBar({ navigation, onSavePress }: SaveBarProps) {
  const { t } = useTranslation();
  const save = () => {
    // Must come before popToTop: leaving the screen fires beforeRemove, which undoes what isn't
    // saved yet.
    onSavePress();
    navigation.popToTop();
  };
  return (
    <ButtonBar>
      <Button title={t("save")} onPress={save} containerClassName="flex-1" />
    </ButtonBar>
  );
}
