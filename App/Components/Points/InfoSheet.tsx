/*
 * Puts a plain text under a title in a sheet whose owner holds the ref; a tap on the overlay is
 * set not to close it.
 */
import type { Ref } from "react";
import type { PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { TitledSheet } from "../DesignSystem/PageSheet/TitledSheet";
import { Text } from "../DesignSystem/Text/Text";

type InfoSheetProps = {
  ref?: Ref<PageSheetHandle>;
  title: string;
  description: string;
  /** The cross was pressed: the sheet's owner closes it. */
  onClose: () => void;
};

/**
 * The description must be a text, as trim would throw on undefined; blanks around it are dropped.
 */
export const InfoSheet = ({ ref, title, description, onClose }: InfoSheetProps) => (
  <TitledSheet ref={ref} closeOnOverlayTap={false} title={title} onCrossPress={onClose} className="pb-10">
    <Text>{description.trim()}</Text>
  </TitledSheet>
);
