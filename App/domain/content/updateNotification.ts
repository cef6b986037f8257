import { listOf, record, type Shape, type Shaped, text, textOrNone } from "@lib/pure/shapes";
import i18n from "@locales/i18n";
import { type IconName, Icons } from "@themes/Icons";
import { getValueFromRemoteScreen, useGetRemoteScreenWithoutReduxQuery } from "./screenSettings";

const iconName: Shape<IconName> = (value) =>
  typeof value === "string" && Object.hasOwn(Icons, value) ? (value as IconName) : undefined;

/** `title` and `description` are translation keys. */
const releaseNote = record({ title: textOrNone, description: textOrNone }, { iconName });
export type ReleaseNote = Shaped<typeof releaseNote>;

/** `id` is the version as the app store writes it. */
const versionDetails = record(
  { id: text },
  { showStartDateTime: text, showEndDateTime: text, releaseNotes: listOf(releaseNote) },
);
export type VersionDetails = Shaped<typeof versionDetails>;

const configuration = record({}, { logo: text, versions: listOf(versionDetails) });
export type UpdateNotificationConfiguration = Shaped<typeof configuration>;

export function useUpdateNotificationScreenRemote() {
  const query = useGetRemoteScreenWithoutReduxQuery({ screenName: "UpdateNotification" });
  return {
    ...query,
    configuration: getValueFromRemoteScreen("configuration", query.data, configuration),
  };
}

/** Whether its texts are there: after a start without a network the configuration may be known, but not they. */
export const hasTexts = ({ title, description }: ReleaseNote) =>
  [title, description].every((text) => i18n.exists(text) || !/^\w+(\.\w+)+$/.test(text));

export const getVersionDetails = (
  configuration: UpdateNotificationConfiguration | null | undefined,
  version: string | undefined,
) => configuration?.versions?.find(({ id }) => id === version);
