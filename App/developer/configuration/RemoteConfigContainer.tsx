/*
 * Lists the remote-configuration entries as rows under a header with the global switch, a button
 * that clears the overrides and a search field. Entries are read once per mount, while the switch
 * and rows follow the development store: overrides show at once, newly fetched values after the
 * screen is mounted again. Clearing goes through waitingWrites, which also cancels writes still in
 * their pause.
 */
import KeyboardAwareScrollView from "@components/DesignSystem/KeyboardAwareScrollView/KeyboardAwareScrollView";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { TextInput } from "@components/DesignSystem/TextInput/TextInput";
import { Toggle } from "@components/DesignSystem/Toggle/Toggle";
import { development, toggleGlobalOverrideRemoteConfig } from "@config/development";
import { getAllRemoteConfig } from "@config/remoteConfig";
import { tailwind } from "@lib/pure/tailwind";
import { useState } from "react";
import { FlatList, Pressable, View } from "react-native";
import { useSnapshot } from "valtio";
import { ConfigurableRemoteConfigItem } from "./ConfigurableRemoteConfigItem";
import { clearAllOverrides } from "./waitingWrites";

/** Shows what the remote-configuration service says, and lets developers put values of their own in its place. */
export function RemoteConfigContainer() {
  // Passed without being called, so React runs it for the first render only and typing in the
  // search doesn't read everything again.
  const [entries] = useState(getAllRemoteConfig);
  const [text, setText] = useState("");
  const { overrideRemoteConfig } = useSnapshot(development);
  // Keys are lowercased too, so "Meta_app" finds META_APP_ID. An empty search is part of every key
  // and leaves the list whole.
  const wanted = text.toLowerCase();

  // The header is given as an element. An inline function would be a new component type at each
  // render, and the search field would remount and lose its focus with every letter.
  return (
    <ScreenView safeEdges={["bottom"]}>
      <FlatList
        data={entries.filter(([key]) => key.toLowerCase().includes(wanted))}
        keyExtractor={([key]) => key}
        renderItem={({ item: [key, value] }) => (
          <ConfigurableRemoteConfigItem remoteConfigKey={key} value={value} />
        )}
        renderScrollComponent={(props) => <KeyboardAwareScrollView {...props} />}
        contentContainerStyle={tailwind`p-4`}
        ListHeaderComponent={
          <View style={tailwind`gap-4`}>
            <View
              style={tailwind`flex-row items-center justify-between gap-4 rounded-md bg-goldAlternative p-4`}
            >
              <Text fontWeight="medium" className="shrink">
                Toggle Global Override Remote Config
              </Text>
              <Toggle
                aria-label="Toggle Global Override Remote Config"
                isEnabled={overrideRemoteConfig}
                onSwitch={toggleGlobalOverrideRemoteConfig}
                containerClassName="self-center"
              />
            </View>
            <Pressable role="button" onPress={clearAllOverrides} style={tailwind`rounded-md bg-error p-4`}>
              <Text fontWeight="medium">Clear All Override Remote Config</Text>
            </Pressable>
            <TextInput label="Search" value={text} onChange={setText} />
          </View>
        }
      />
    </ScreenView>
  );
}
