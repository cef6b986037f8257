import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { useTranslation } from "react-i18next";
import { ActivityIndicator, type ActivityIndicatorProps, View } from "react-native";
import type { ClassInput } from "twrnc";

type LoaderProps = ActivityIndicatorProps & { className?: ClassInput };

/** Covers its parent while a request runs: nothing under it can be pressed. */
export default function Loader({ className, ...indicator }: LoaderProps) {
  const { t } = useTranslation();
  return (
    <View
      collapsable={false} // Phones leave out a view that draws nothing: touches would pass.
      style={tailwind.style("absolute inset-0 items-center justify-center", className)}
    >
      <View style={tailwind`h-16 w-16 items-center justify-center rounded-xl bg-loaderBackground`}>
        <ActivityIndicator
          accessible
          accessibilityLabel={t("_loading")}
          size="large"
          color={Colors.gold}
          {...indicator}
        />
      </View>
    </View>
  );
}
