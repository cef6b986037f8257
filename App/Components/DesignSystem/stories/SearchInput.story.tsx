/*
 * Shows the search field in its default, error and disabled states, and with parts replaced or
 * hidden. The samples spread one field object bound to a single state, so typing in one changes
 * the text in the others too.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useState } from "react";
import { Pressable } from "react-native";
import { SearchInput } from "../SearchInput/SearchInput";

/**
 * Around the custom icon, -m-2.5 and p-2.5 cancel out: the pressable area grows by 10 points on
 * each side in the default scale, while the icon keeps its place.
 */
function Styles() {
  // Starts filled, so the placeholder, which has the same wording, shows only after the text is
  // cleared.
  const [text, setText] = useState("Input Label");
  // The setter is passed as it is, so onChange has to be called with the new text and not with an
  // event.
  const field = { value: text, placeholder: "Input Label", helperText: "Helper Text", onChange: setText };
  return (
    <Story>
      <UseCase text="Default">
        <SearchInput {...field} />
      </UseCase>
      <UseCase text="Error" usage="Pass error prop to the component.">
        <SearchInput {...field} error="Something went wrong." />
      </UseCase>
      <UseCase text="Disabled" usage="Pass disabled prop to the component.">
        <SearchInput {...field} disabled />
      </UseCase>
      <UseCase text="Custom right icon" usage="Pass rightIcon prop to the component.">
        <SearchInput
          {...field}
          rightComponent={({ color }) => (
            <Pressable
              role="button"
              aria-label="Custom right icon"
              onPress={noop}
              style={tailwind`-m-2.5 p-2.5`}
            >
              <Icons.ChevronDown color={color} />
            </Pressable>
          )}
        />
      </UseCase>
      <UseCase text="Without cancel button" usage="Pass showCancel prop to the component">
        <SearchInput {...field} showCancel={false} />
      </UseCase>
      <UseCase text="Without search image button" usage="Pass showSearchImage prop to the component">
        <SearchInput {...field} showSearchImage={false} />
      </UseCase>
    </Story>
  );
}

export default { group: "SearchInput", stories: { Styles } } satisfies StoryFile;
