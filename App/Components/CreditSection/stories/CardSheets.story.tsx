import { defaultStory, SheetOpener, Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { type ReactNode, type Ref, useRef } from "react";
import { Button } from "../../DesignSystem/Button/Button";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { CreditCardMoreOptionsSheet } from "../CardActions/CreditCardMoreOptionsSheet";
import { RemoveCreditCardSheet } from "../CardActions/RemoveCreditCardSheet";
import { AddNewCreditCardSheet } from "../Resume/AddNewCreditCardSheet";
import { sampleCard } from "./sampleCard";

type SampleProps = { children: (ref: Ref<PageSheetHandle>, close: () => void) => ReactNode };

function Sample({ children }: SampleProps) {
  "use no memo"; // its children get what reads the ref later
  const sheet = useRef<PageSheetHandle>(null);
  return (
    <Story>
      <UseCase text="Default">
        <Button title="open" onPress={() => sheet.current?.open()} />
        {children(sheet, () => sheet.current?.close())}
      </UseCase>
    </Story>
  );
}

const secondaryCards = Array.from({ length: 5 }, (_, index) => ({
  ...sampleCard,
  id: String(index),
  maskedCardNumber: `000${index}`,
}));

export default {
  group: "Resume",
  stories: {
    AddNewCreditCardSheet: defaultStory(<SheetOpener of={AddNewCreditCardSheet} />),
    CreditCardMoreOptionsSheet: () => (
      <Sample>{(ref) => <CreditCardMoreOptionsSheet ref={ref} handleRemoveCard={noop} />}</Sample>
    ),
    RemoveCreditCardSheet: () => (
      <Sample>
        {(ref, close) => (
          <RemoveCreditCardSheet
            ref={ref}
            card={sampleCard}
            secondaryCards={secondaryCards}
            onRemove={close}
            onCancel={close}
          />
        )}
      </Sample>
    ),
  },
} satisfies StoryFile;
