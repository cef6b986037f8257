/*
 * Shows four fields for choosing something, two of them tied to state here: the quantity goes
 * round through setQuantity, and the submitted month is written out below its picker. What is
 * chosen in the dropdown or the photo button isn't kept here.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { useState } from "react";
import { DropdownField } from "../DropdownField/DropdownField";
import { QuantityField } from "../QuantityField/QuantityField";
import { SelectPhotoButton } from "../SelectPhotoButton/SelectPhotoButton";
import { StatementDatePicker } from "../StatementDatePicker/StatementDatePicker";
import { Text } from "../Text/Text";

/**
 * One name serves as id, label and value, so names must differ.
 */
const districts = ["Polanco", "Roma Norte", "Lomas de Chapultepec"].map((label) => ({
  id: label,
  label,
  value: label,
}));
const months = [
  { label: "Octubre 2027", value: "10-2027" },
  { label: "Septiembre 2027", value: "09-2027" },
];

function Choices() {
  // May become undefined, which the field then gets as 0.
  const [quantity, setQuantity] = useState<number | undefined>(1);
  // Until a month is submitted, the text below the picker reads null.
  const [month, setMonth] = useState<string>();
  return (
    <Story>
      <UseCase text="DropdownField">
        <DropdownField label="Colonia" sheetTitle="Colonia" required options={districts} />
      </UseCase>
      <UseCase text="QuantityField">
        <QuantityField quantity={quantity ?? 0} onQuantityChange={setQuantity} />
      </UseCase>
      <UseCase text="StatementDatePicker">
        <StatementDatePicker data={months} onSubmit={setMonth} />
        <Text>Selected value: {month ?? "null"}</Text>
      </UseCase>
      <UseCase text="SelectPhotoButton" containerClassName="pb-20">
        <SelectPhotoButton buttonVariants="tertiary" onSelectPhoto={noop} onChooseFile={noop} />
      </UseCase>
    </Story>
  );
}

export default { group: "Choices", stories: { Variants: Choices } } satisfies StoryFile;
