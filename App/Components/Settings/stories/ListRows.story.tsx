/*
 * Shows the two kinds of settings row with working state. The rows keep none themselves, so Choice
 * holds the id of the chosen language and Switch holds whether it is on.
 */
import { defaultStory, type StoryFile } from "@developer/storyKit";
import { Icons } from "@themes/Icons";
import { useState } from "react";
import { SelectListItem } from "../SelectListItem";
import { SwitchListItem } from "../SwitchListItem";

const languages = { es: "Español", en: "English" };

function Choice() {
  // One of the keys of languages, so a single row is ticked: pressing English moves the tick from
  // "es" to "en".
  const [chosen, setChosen] = useState("es");
  return Object.entries(languages).map(([id, name]) => (
    <SelectListItem key={id} id={id} name={name} selected={id === chosen} onSelect={setChosen} />
  ));
}

function Switch() {
  const [isOn, setOn] = useState(true);
  return (
    <SwitchListItem
      name="Test"
      leftIcon={(style) => <Icons.Account style={style} />}
      isEnabled={isOn}
      toggleSwitch={() => setOn(!isOn)}
    />
  );
}

export default {
  group: "Settings",
  stories: {
    SelectListItem: defaultStory(<Choice />),
    SwitchListItem: defaultStory(<Switch />),
  },
} satisfies StoryFile;
