/*
 * Loads the questions, narrows them by a submitted search and shows them above a footer with the
 * ways to get in touch. The raw `code` of the answer passes through `useLastGood` and is then read
 * into sections, which `findSections` filters. From that come four outcomes: a loader, a failure
 * with another try, the accordion, or a line saying that nothing was found.
 */
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { SearchInput } from "@components/DesignSystem/SearchInput/SearchInput";
import { Text } from "@components/DesignSystem/Text/Text";
import OverlayLoader from "@components/Loader/Loader";
import { useGetRemoteContentQuery } from "@domain/content/contentPages";
import { useLastGood } from "@domain/useLastGood";
import { tailwind } from "@lib/pure/tailwind";
import { useTextScale } from "@platform/textScale";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, useWindowDimensions, View } from "react-native";
import { FaqAccordion } from "./FaqAccordion";
import { FaqFooter } from "./FaqFooter";
import { findSections, readFaqContent } from "./faqContent";

/** Below this height the footer would leave too little of the questions: it scrolls with them. */
const ROOM_FOR_BOTH = 640;

/** Questions about shopping, as the content team answers them. */
export function FAQs({ navigation }: ScreenProps<"FAQs">) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const textScale = useTextScale();
  const { data, isFetching, refetch } = useGetRemoteContentQuery({ slug: "faq" });
  const code = useLastGood(data?.code, readFaqContent(data?.code) !== undefined);
  const [search, setSearch] = useState("");

  const content = readFaqContent(code);
  // The loader is only for having nothing to show. A fetch that runs behind readable questions
  // leaves them in place.
  if (!content && isFetching) {
    return (
      <ScreenView containerClassName="bg-white">
        <OverlayLoader />
      </ScreenView>
    );
  }

  const sections = findSections(content?.askedQuestions ?? [], search);
  const list = () => {
    // Without content the sections are empty too, so this has to be asked first, or a failed load
    // would read as a search without results.
    if (!content) return <LoadFailure onRetry={() => void refetch()} />;
    if (sections.length) return <FaqAccordion sections={sections} />;
    return <Text className="my-12 text-center">{t("refine.nothingFound")}</Text>;
  };
  const footer = <FaqFooter onContact={() => navigation.navigate(Routes.CustomerSupport)} />;
  // Larger text needs more room: at a scale of 1.5 the limit is 960, so a window 900 high gets the
  // scrolling footer.
  const isFooterFixed = height >= ROOM_FOR_BOTH * textScale;

  return (
    <ScreenView containerClassName="bg-white" safeEdges={["left", "right", "bottom"]}>
      <View style={tailwind`column px-4 py-2`}>
        <SearchInput
          placeholder={t("search")}
          onSubmit={setSearch}
          onCancelPress={(clear) => {
            clear();
            // The text in the field and the search in force are separate, so the search has to be
            // reset as well.
            setSearch("");
          }}
        />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={tailwind`column grow`}>
        {list()}
        {!isFooterFixed && footer}
      </ScrollView>
      {isFooterFixed && footer}
    </ScreenView>
  );
}
