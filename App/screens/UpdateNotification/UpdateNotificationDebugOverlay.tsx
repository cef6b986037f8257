/*
 * Lays a panel over the update screen with the result of the version check and the remote
 * configuration as plain text. A flag in shared valtio state decides whether it is drawn;
 * useSnapshot renders it anew when the flag changes, and the close button calls the toggle. The
 * values shown are those the parent passes in.
 */
import { Text } from "@components/DesignSystem";
import { Pressable } from "@components/DesignSystem/Pressable/Pressable";
import { development, toggleUpdateNotificationOverlay } from "@config/development";
import type { UpdateNotificationConfiguration } from "@domain/content";
import { tailwind } from "@lib/pure/tailwind";
import type { StoreVersion } from "@platform/appVersion.types";
import { Icons } from "@themes";
import { TailwindColors } from "@themes/tailwind";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useSnapshot } from "valtio";

/**
 * Partial, because the parent spreads an answer that may not have arrived yet.
 */
type Props = Partial<StoreVersion> & { cmsConfiguration?: UpdateNotificationConfiguration | null };

/** What the version check goes by, for developers. */
export function UpdateNotificationDebugOverlay({ cmsConfiguration, ...update }: Props) {
  const { showUpdateNotificationOverlay } = useSnapshot(development);
  const { bottom } = useSafeAreaInsets();
  // Stands after both hooks, since React needs them called in the same order on each render, shown
  // or not.
  if (!showUpdateNotificationOverlay) return null;

  const { isNeeded = false, currentVersion, latestVersion, storeUrl } = update;
  // Named one by one so that each fact has its row even without a value: before the answer the
  // panel reads "isNeeded: false" and "latestVersion: undefined".
  const facts = { isNeeded, currentVersion, latestVersion, storeUrl };
  return (
    <View style={tailwind.style("absolute left-2 max-h-56 w-1/2 rounded-lg bg-fader", { bottom })}>
      <ScrollView contentContainerStyle={tailwind`p-2`}>
        <Text fontWeight="medium" className={line}>
          Update Data
        </Text>
        {Object.entries(facts).map(([name, value]) => (
          <Text key={name} className={line}>{`${name}: ${value}`}</Text>
        ))}
        <Text fontWeight="medium" className={line}>
          CMS Configuration
        </Text>
        <Text className={line}>{JSON.stringify(cmsConfiguration, null, 2)}</Text>
      </ScrollView>
      <Pressable
        activeOpacity={1}
        accessibilityLabel="Close"
        onPress={toggleUpdateNotificationOverlay}
        style={tailwind`absolute right-1 top-1`}
      >
        <Icons.CloseCircle color={TailwindColors.background} />
      </Pressable>
    </View>
  );
}

/**
 * May stand below its use because it is read only on rendering, after the module has been run.
 */
const line = "text-xs text-white";
