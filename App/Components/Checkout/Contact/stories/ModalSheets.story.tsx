/*
 * Shows the country and state sheets as stories with the real lists. `Country` and `State` act as
 * owners: each keeps the choice, hands it back as `selected` and closes the sheet through its ref,
 * so a second opening marks the row chosen before.
 */
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { defaultStory, SheetOpener, Story, type StoryFile, UseCase } from "@developer/storyKit";
import { getPickerModalCountries } from "@domain/addresses/countries";
import { getPickerModalStates } from "@domain/addresses/usStates";
import { useRef, useState } from "react";
import { Button } from "react-native";
import { PhoneModalSheet } from "../PhoneModalSheet";
import { StatesModalSheet } from "../StatesModalSheet";

/**
 * `PhoneModalSheet` marks a row by `value`, so the country's code is put there.
 */
const countries = getPickerModalCountries().map((country) => ({ ...country, value: country.code }));
const states = getPickerModalStates();

function Country() {
  const sheet = useRef<PageSheetHandle>(null);
  // Starts with no choice: the button reads "open" until a country is picked, then shows its name
  // and dialling code.
  const [country, setCountry] = useState<(typeof countries)[number]>();
  return (
    <>
      <Button
        title={country ? `${country.name} ${country.dial_code}` : "open"}
        onPress={() => sheet.current?.open()}
      />
      <PhoneModalSheet
        ref={sheet}
        countries={countries}
        selected={country?.value}
        onSelectCountry={setCountry}
        onClose={() => sheet.current?.close()}
      />
    </>
  );
}

function State() {
  const sheet = useRef<PageSheetHandle>(null);
  // Starts with a choice, so a row is marked at the first opening already.
  const [code, setCode] = useState("NY");
  return (
    <>
      <Button title={code} onPress={() => sheet.current?.open()} />
      <StatesModalSheet
        ref={sheet}
        states={states}
        selected={code}
        onSelectState={setCode}
        onClose={() => sheet.current?.close()}
      />
    </>
  );
}

export default {
  group: "Checkout",
  stories: {
    PhoneModalSheet: defaultStory(<Country />),
    // With an empty list the first case shows the sheet's "not found" text before anything is
    // searched for.
    StatesModalSheet: () => (
      <Story>
        <UseCase text="Default">
          <SheetOpener of={StatesModalSheet} states={[]} selected="" />
        </UseCase>
        <UseCase text="With states">
          <State />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
