import { defaultStory, type StoryFile } from "@developer/storyKit";
import { useState } from "react";
import { SelectListItem } from "../SelectListItem";

const languages = { es: "Español", en: "English" };

function Choice() {
  const [chosen, setChosen] = useState("es");
  return Object.entries(languages).map(([id, name]) => (
    <SelectListItem key={id} id={id} name={name} selected={id === chosen} onSelect={setChosen} />
  ));
}

export default {
  group: "Settings",
  stories: { SelectListItem: defaultStory(<Choice />) },
} satisfies StoryFile;
