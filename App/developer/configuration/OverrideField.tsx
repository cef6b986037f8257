/*
 * Gives a string or number key a text field for the developer's own value. Typing shows in the
 * field at once, while the write to the development store waits for a pause. The return key turns
 * the override on, and the undo button drops both the typed text and the stored value.
 */
import { TextInput } from "@components/DesignSystem/TextInput/TextInput";
import {
  development,
  setNumberRemoteConfigKey,
  setStringRemoteConfigKey,
  toggleOverrideRemoteConfigKey,
} from "@config/development";
import type { RemoteConfigKey } from "@config/remoteConfig";
import { useOwnValue } from "@hooks/useOwnValue";
import { createIcon } from "@themes/icons/createIcon";
import { useSnapshot } from "valtio";
import { GlyphButton } from "../GlyphButton";
import { isSecret } from "./isSecret";
import { clearOverride, writeSoon } from "./waitingWrites";

const Undo = createIcon("M9 14L5 10l4-4M5 10h11a4 4 0 1 1 0 8h-1");

const fields = {
  string: { label: "Override String Value", keyboardType: "default", write: setStringRemoteConfigKey },
  number: {
    label: "Override Number Value",
    keyboardType: "numeric",
    write(key: RemoteConfigKey, text: string) {
      // Number("") is 0, so an emptied field stores 0. "12 or so" gives NaN and is not written:
      // the store keeps its last number.
      const number = Number(text);
      if (Number.isFinite(number)) setNumberRemoteConfigKey(key, number);
    },
  },
} as const;

type OverrideFieldProps = { remoteConfigKey: RemoteConfigKey; type: keyof typeof fields };

export function OverrideField({ remoteConfigKey: key, type }: OverrideFieldProps) {
  const { label, keyboardType, write } = fields[type];
  const [value, setValue] = useOwnValue(useSnapshot(development)[key]);

  // Each change replaces the write still waiting for this key: of "1" and "12" typed within the
  // pause, only "12" is written.
  const change = (text: string) => {
    setValue(text);
    writeSoon(key, () => write(key, text));
  };
  const undo = () => {
    setValue(undefined); // nothing may have been written yet
    clearOverride(key);
  };

  return (
    <TextInput
      label={label}
      value={value ? String(value) : ""}
      onChange={change}
      onSubmitEditing={() => toggleOverrideRemoteConfigKey(key, true)}
      inputProps={{ keyboardType, secureTextEntry: isSecret(key) }}
      rightIcon={() => <GlyphButton Glyph={Undo} label={`Clear ${key}`} onPress={undo} />}
      containerClassName="flex-1"
    />
  );
}
