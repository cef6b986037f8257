/*
 * Shows the help topics that the content server lists and leads to the page of the one pressed.
 * HelpContainer gets the list and deals with its absence; Topics draws the heading and the rows
 * and hands a press back up. What travels on to the detail screen is the path of the remote
 * component and the label, already translated.
 */
import { AnalyticsScreenNames } from "@analytics/AnalyticsScreenNames";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import OverlayLoader from "@components/Loader/Loader";
import { type HelpList, useHelpScreenRemote } from "@domain/content/screenReaders";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { Pressable, ScrollView, View } from "react-native";

/** The topics that the content server has help on. */
export function HelpContainer({ navigation, route }: ScreenProps<"Help">) {
  const { helpList, isFetching, refetch } = useHelpScreenRemote();
  useLogScreenAnalytics(AnalyticsScreenNames.Help);

  // A list that is there stays on show during a refetch. Without one, a running request shows the
  // loader and a finished one the failure; a retry sets isFetching and so brings the loader back.
  if (!helpList) {
    return (
      <ScreenView containerClassName="bg-white">
        {isFetching ? <OverlayLoader /> : <LoadFailure onRetry={() => void refetch()} />}
      </ScreenView>
    );
  }
  // The title stands after the spread and therefore wins over the delivered one. Both are
  // translation keys, which Topics passes through t.
  return (
    <ScreenView containerClassName="bg-background">
      <ScrollView>
        <Topics
          {...helpList}
          title={route.params?.asFAQs ? "commerce_faq" : helpList.title}
          onPress={(topic) => navigation.navigate(Routes.HelpDetail, topic)}
        />
      </ScrollView>
    </ScreenView>
  );
}

type TopicsProps = HelpList & { onPress: (topic: { remoteComponentPath: string; label: string }) => void };

/**
 * A list without data gives the heading and no rows.
 */
function Topics({ title, description, data = [], onPress }: TopicsProps) {
  const { t } = useTranslation();
  return (
    <>
      <View style={tailwind`mb-4 bg-white`}>
        <View style={tailwind`column gap-2 px-4 py-6`}>
          <Text role="heading" fontWeight="medium" numberOfLines={2} className="text-2xl uppercase">
            {t(title)}
          </Text>
          <Text numberOfLines={2} className="text-sm uppercase text-gray15">
            {t(description)}
          </Text>
        </View>
      </View>
      <View style={tailwind`column gap-0.5 pb-8`}>
        {data.map(({ label, remoteComponentPath }) => {
          // Without a label the link would have no name. The label is also the row's key, so
          // labels have to differ within a list.
          if (!label) return null;
          // The translated name is shown in the row and goes along as the label, under which the
          // detail screen logs its view.
          const name = t(label);
          return (
            <Pressable
              key={label}
              role="link"
              onPress={() => onPress({ remoteComponentPath, label: name })}
              style={tailwind`min-h-14 flex-row items-center justify-between gap-4 bg-white px-4 py-3`}
            >
              <Text className="shrink">{name}</Text>
              <Icons.ChevronRight width={24} height={24} color={Colors.black} />
            </Pressable>
          );
        })}
      </View>
    </>
  );
}
