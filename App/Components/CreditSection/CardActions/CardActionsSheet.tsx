/*
 * Fills the card options sheet with large action tiles, three to a row, and passes its ref
 * through, so that the owner can open and close the sheet; a pressed action goes to the owner
 * unchanged.
 */
import type { CardAction } from "@domain/credit/CardActions";
import type { Ref } from "react";
import type { GesturePageSheetHandle } from "../../DesignSystem/GesturePageSheet/GesturePageSheet";
import { CardActionsList } from "./CardActionsList";
import { CardOptionsSheet } from "./CardOptionsSheet";

type CardActionsSheetProps = {
  ref?: Ref<GesturePageSheetHandle>;
  actions?: readonly CardAction[];
  onActionPress?: (action: CardAction) => void;
};

/** Stays open when an action is pressed: its owner closes it. */
export const CardActionsSheet = ({ ref, actions, onActionPress }: CardActionsSheetProps) => (
  <CardOptionsSheet ref={ref}>
    <CardActionsList large numColumns={3} actions={actions} onPress={onActionPress} className="mx-4" />
  </CardOptionsSheet>
);
