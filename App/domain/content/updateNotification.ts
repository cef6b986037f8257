import i18n from "@locales/i18n";
import type { IconName } from "@themes/Icons";
import { getValueFromRemoteScreen, useGetRemoteScreenWithoutReduxQuery } from "./remoteScreens";

export type ReleaseNote = {
  iconName: IconName;
  /** Translation keys. */
  title: string;
  description: string;
};

export type VersionDetails = {
  /** The version as the app store writes it. */
  id: string;
  showStartDateTime?: string;
  showEndDateTime?: string;
  releaseNotes?: ReleaseNote[];
};

export type UpdateNotificationConfiguration = { logo?: string; versions?: VersionDetails[] };

export function useUpdateNotificationScreenRemote() {
  const query = useGetRemoteScreenWithoutReduxQuery({ screenName: "UpdateNotification" });
  return {
    ...query,
    configuration: getValueFromRemoteScreen<UpdateNotificationConfiguration>("configuration", query.data),
  };
}

/** Whether its texts are there: after a start without a network the configuration may be known, but not they. */
export const hasTexts = ({ title, description }: ReleaseNote) =>
  [title, description].every((text) => i18n.exists(text) || !/^\w+(\.\w+)+$/.test(text));

export const getVersionDetails = (
  configuration: UpdateNotificationConfiguration | null | undefined,
  version: string | undefined,
) => configuration?.versions?.find(({ id }) => id === version);
