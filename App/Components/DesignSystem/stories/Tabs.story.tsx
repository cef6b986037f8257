/*
 * Shows two tabs with a plain screen each. Tabs calls renderScene with a route, and the key of
 * that route picks the screen.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Tabs } from "../Tabs/Tabs";
import { Text } from "../Text/Text";

const tabRoutes = [
  { key: "first", title: "First" },
  { key: "second", title: "Second" },
];

const FirstRoute = () => (
  <View style={tailwind`flex-1`}>
    <Text>First Screen</Text>
  </View>
);

const SecondRoute = () => (
  <View style={tailwind`flex-1`}>
    <Text>Second Screen</Text>
  </View>
);

export default {
  group: "Tabs",
  stories: {
    // The view gives the tabs a height of 300 for the flex-1 screens to fill. A key other than
    // "first" leads to the second screen, so a third route would need its own branch.
    Variants: () => (
      <Story>
        <UseCase text="Default">
          <View style={tailwind`h-[300px]`}>
            <Tabs
              tabRoutes={tabRoutes}
              renderScene={({ route }) => (route.key === "first" ? <FirstRoute /> : <SecondRoute />)}
            />
          </View>
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
