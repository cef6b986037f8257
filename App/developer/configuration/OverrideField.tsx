import { TextInput } from "@components/DesignSystem/TextInput/TextInput";
import {
  clearOverrideRemoteConfigKey,
  development,
  setNumberRemoteConfigKey,
  setStringRemoteConfigKey,
  toggleOverrideRemoteConfigKey,
} from "@config/development";
import type { RemoteConfigKey } from "@config/remoteConfig";
import { useOwnValue } from "@hooks/useOwnValue";
import { createIcon } from "@themes/icons/createIcon";
import { useRef } from "react";
import { useSnapshot } from "valtio";
import { GlyphButton } from "../GlyphButton";
import { isSecret } from "./isSecret";

const Undo = createIcon("M9 14L5 10l4-4M5 10h11a4 4 0 1 1 0 8h-1");

const PAUSE = 500;

const fields = {
  string: { label: "Override String Value", keyboardType: "default", write: setStringRemoteConfigKey },
  number: {
    label: "Override Number Value",
    keyboardType: "numeric",
    write: (key: RemoteConfigKey, text: string) => setNumberRemoteConfigKey(key, Number(text)),
  },
} as const;

type OverrideFieldProps = { remoteConfigKey: RemoteConfigKey; type: keyof typeof fields };

export function OverrideField({ remoteConfigKey: key, type }: OverrideFieldProps) {
  const { label, keyboardType, write } = fields[type];
  const [value, setValue] = useOwnValue(useSnapshot(development)[key]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const change = (text: string) => {
    setValue(text);
    clearTimeout(timer.current);
    timer.current = setTimeout(write, PAUSE, key, text); // also when the screen has been left
  };

  return (
    <TextInput
      label={label}
      value={value ? String(value) : ""}
      onChange={change}
      onSubmitEditing={() => toggleOverrideRemoteConfigKey(key, true)}
      inputProps={{ keyboardType, secureTextEntry: isSecret(key) }}
      rightIcon={() => (
        <GlyphButton Glyph={Undo} label={`Clear ${key}`} onPress={() => clearOverrideRemoteConfigKey(key)} />
      )}
      containerClassName="flex-1"
    />
  );
}
