import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { AllCardActions, CardActions } from "@domain/credit/CardActions";
import { useRef } from "react";
import type { GesturePageSheetHandle } from "../../DesignSystem/GesturePageSheet/GesturePageSheet";
import { Text } from "../../DesignSystem/Text/Text";
import { CardActionItem } from "../CardActions/CardActionItem";
import { CardActionsList } from "../CardActions/CardActionsList";
import { CardActionsListWithSheet } from "../CardActions/CardActionsListWithSheet";
import { CardActionsSheet } from "../CardActions/CardActionsSheet";
import { LargeCardActionItem } from "../CardActions/LargeCardActionItem";

const points = CardActions.GoToPoints;
const first = (count: number) => AllCardActions.slice(0, count);

function Opening() {
  const sheet = useRef<GesturePageSheetHandle>(null);
  return (
    <>
      <Text onPress={() => sheet.current?.open()}>Open Card Actions</Text>
      <CardActionsSheet ref={sheet} actions={AllCardActions} />
    </>
  );
}

export default {
  group: "Credit",
  stories: {
    CardActionItem: () => (
      <Story>
        <UseCase text="Default" containerClassName="items-center">
          <CardActionItem action={points} />
        </UseCase>
        <UseCase text="Large" containerClassName="items-center">
          <LargeCardActionItem action={points} />
        </UseCase>
        <UseCase text="Disabled" containerClassName="items-center">
          <CardActionItem action={{ ...points, disabled: true }} />
        </UseCase>
      </Story>
    ),
    CardActionsList: () => (
      <Story>
        <UseCase text="Three Columns Large" containerClassName="items-center">
          <CardActionsList large numColumns={3} actions={AllCardActions} className="w-full" />
        </UseCase>
        <UseCase text="Four Columns" containerClassName="items-center">
          <CardActionsList numColumns={4} actions={AllCardActions} className="w-full" />
        </UseCase>
      </Story>
    ),
    CardActionsListWithSheet: () => (
      <Story>
        <UseCase text="Default">
          <CardActionsListWithSheet actions={AllCardActions} />
        </UseCase>
        <UseCase text="With exactly 4 items">
          <CardActionsListWithSheet actions={first(4)} />
        </UseCase>
        <UseCase text="With less than 4 items" containerClassName="gap-4">
          <CardActionsListWithSheet actions={first(3)} />
          <CardActionsListWithSheet actions={first(2)} />
          <CardActionsListWithSheet actions={first(1)} />
        </UseCase>
      </Story>
    ),
    CardActionsSheet: () => (
      <Story>
        <UseCase text="Defauñt" containerClassName="items-center">
          <Opening />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
