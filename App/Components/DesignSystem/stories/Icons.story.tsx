/*
 * Lists the icons by name, narrowed by a search text, and copies the JSX of the pressed one.
 * AllIcons holds the text and filters; IconCell draws one icon and starts the copy.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { tailwind } from "@lib/pure/tailwind";
import { ToastHelper } from "@lib/ToastHelper";
import { type IconName, Icons } from "@themes/Icons";
import { setStringAsync } from "expo-clipboard";
import { useState } from "react";
import { Pressable, View } from "react-native";
import { SearchInput } from "../SearchInput/SearchInput";
import { Text } from "../Text/Text";

/**
 * Object.keys gives plain strings, hence the cast.
 */
const names = Object.keys(Icons) as IconName[];

async function copySnippet(name: IconName) {
  // Awaited, so a failed copy shows no success message.
  await setStringAsync(`<Icons.${name} />`);
  ToastHelper.success(`Icon "${name}" successfully copied to the clipboard`);
}

function IconCell({ name }: { name: IconName }) {
  // A capital letter makes JSX take it for a component.
  const Icon = Icons[name];
  return (
    <Pressable role="button" onPress={() => copySnippet(name)} style={tailwind`min-w-11 items-center p-2`}>
      <Icon color="#181818" />
      <Text className="mt-2 text-xs">{name}</Text>
    </Pressable>
  );
}

function AllIcons() {
  const [text, setText] = useState("");
  // Spaces and hyphens go: "check-mark" becomes "checkmark" and finds CheckMark. An empty text
  // matches all.
  const wanted = text.replace(/[\s-]/g, "").toLowerCase();
  return (
    <Story>
      <UseCase text="All svg icons">
        <SearchInput
          value={text}
          placeholder="Type icon name to search"
          onChange={setText}
          containerStyle="mb-4"
        />
        <View style={tailwind`flex-row flex-wrap items-end bg-[#eeeeee]`}>
          {names
            .filter((name) => name.toLowerCase().includes(wanted))
            .map((name) => (
              <IconCell key={name} name={name} />
            ))}
        </View>
      </UseCase>
    </Story>
  );
}

export default { group: "Icons", stories: { "SVG icons": AllIcons } } satisfies StoryFile;
