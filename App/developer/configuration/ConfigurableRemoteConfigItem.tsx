/*
 * Draws one remote-configuration entry as a row with its value, type and source, and with the
 * controls for overriding it. The entry comes in as a prop, while overrides are read from a
 * snapshot of the development store, so the row redraws when they change. A boolean has one toggle
 * at the end of the row; other types have a toggle that switches the override on and, unless the
 * type is undefined, a field for the value. While the global override is off, none of these
 * controls is drawn.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { Toggle } from "@components/DesignSystem/Toggle/Toggle";
import {
  development,
  toggleBooleanRemoteConfigKey,
  toggleOverrideRemoteConfigKey,
} from "@config/development";
import type { RemoteConfigEntry, RemoteConfigKey } from "@config/remoteConfig";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { setStringAsync } from "expo-clipboard";
import { View } from "react-native";
import { useSnapshot } from "valtio";
import { GlyphButton } from "../GlyphButton";
import { isSecret } from "./isSecret";
import { OverrideField } from "./OverrideField";

type ConfigurableRemoteConfigItemProps = { remoteConfigKey: string; value: RemoteConfigEntry };

export function ConfigurableRemoteConfigItem(props: ConfigurableRemoteConfigItemProps) {
  const { value, type, source } = props.value;
  const key = props.remoteConfigKey as RemoteConfigKey; // one that only the service knows has no override field
  const settings = useSnapshot(development);
  const { overrideRemoteConfig } = settings;
  const override = settings[key];
  // The flag lies beside the value under a derived name, such as
  // overrideMAX_RECENT_SEARCHES_TO_SHOW. A value can thus be stored without counting: the row
  // isn't marked until the flag is on.
  const flag = settings[`override${key}` as const];
  // An override equal to the fetched value isn't marked, since it changes nothing: 12 over 12
  // leaves the source line as it is.
  const isOverridden = overrideRemoteConfig && flag && override !== value;
  // A masked value loses its copy button too. An empty one isn't masked, so a secret that is unset
  // can be told from one that is hidden.
  const isHidden = isSecret(key) && value !== "";

  return (
    <View style={tailwind`flex-row items-center gap-4 border-b border-gray16 py-4`}>
      <View style={tailwind`flex-1 gap-1`}>
        <Text fontWeight="medium">{key}</Text>
        <View style={tailwind`flex-row items-center gap-4`}>
          <Text selectable className="shrink">
            Remote Config Value: {isHidden ? "••••••" : String(value)}
          </Text>
          {type === "string" && !isHidden && (
            <GlyphButton
              Glyph={Icons.CardCopy}
              label={`Copy ${key}`}
              onPress={() => void setStringAsync(String(value))}
            />
          )}
        </View>
        {overrideRemoteConfig && type !== "boolean" && (
          <View style={tailwind`flex-row items-center gap-4`}>
            <Toggle
              aria-label={`Override ${key}`}
              isEnabled={flag}
              onSwitch={() => toggleOverrideRemoteConfigKey(key)}
              containerClassName="self-center"
            />
            {type !== "undefined" && <OverrideField remoteConfigKey={key} type={type} />}
          </View>
        )}
        <Text className="text-xs text-gray74">Type: {type}</Text>
        <Text className="text-xs text-gray74">
          <Text className={["text-xs text-gray74", isOverridden && "line-through"]}>Source: {source}</Text>
          {isOverridden && <Text className="text-xs text-amber-510"> Overridden</Text>}
        </Text>
      </View>
      {overrideRemoteConfig && type === "boolean" && (
        <Toggle
          aria-label={`Override ${key}`}
          isEnabled={Boolean(override)}
          onSwitch={() => toggleBooleanRemoteConfigKey(key)}
          containerClassName="self-center"
        />
      )}
    </View>
  );
}
