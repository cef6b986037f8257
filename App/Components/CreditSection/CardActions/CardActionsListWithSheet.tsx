import { type CardAction, CardActions } from "@domain/credit/CardActions";
import { type Ref, useImperativeHandle, useRef } from "react";
import type { ClassInput } from "twrnc";
import type { GesturePageSheetHandle } from "../../DesignSystem/GesturePageSheet/GesturePageSheet";
import { CardActionsList } from "./CardActionsList";
import { CardActionsSheet } from "./CardActionsSheet";

type CardActionsListWithSheetProps = {
  /** The sheet's. */
  ref?: Ref<GesturePageSheetHandle>;
  actions?: readonly CardAction[];
  onActionPress?: (action: CardAction) => void;
  containerClassName?: ClassInput;
};

const ROW_LENGTH = 4;
/** What follows comes once the sheet is on its way out. */
const HEAD_START_MS = 300;

/** A row of actions. Where there are more than it holds, its last tile opens a sheet with all of them. */
export function CardActionsListWithSheet({
  ref,
  actions = [],
  onActionPress,
  containerClassName,
}: CardActionsListWithSheetProps) {
  const sheet = useRef<GesturePageSheetHandle>(null);
  useImperativeHandle(ref, () => sheet.current as GesturePageSheetHandle);

  const all = actions.filter(({ id }) => id !== CardActions.More.id);
  const row = all.length > ROW_LENGTH ? [...all.slice(0, ROW_LENGTH - 1), CardActions.More] : all;

  const pressInRow = (action: CardAction) => {
    if (action.id === CardActions.More.id) sheet.current?.open();
    else onActionPress?.(action);
  };
  const pressInSheet = (action: CardAction) => {
    sheet.current?.close();
    setTimeout(() => onActionPress?.(action), HEAD_START_MS);
  };

  return (
    <>
      <CardActionsList
        actions={row}
        numColumns={ROW_LENGTH}
        onPress={pressInRow}
        className={containerClassName}
      />
      <CardActionsSheet ref={sheet} actions={all} onActionPress={pressInSheet} />
    </>
  );
}
