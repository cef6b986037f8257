/*
 * Shows two web pages in the same way, one for requesting a card and one for the status of a
 * request. The exported containers differ just in their keys, one for the translated title and one
 * for the address in the environment's configuration.
 */
import { PlainWebView } from "@components/CustomWebView/PlainWebView";
import { TextTitle } from "@components/Headers/HeaderElements";
import { getEnvironmentValues } from "@config/appConfig";
import { useLargeText } from "@hooks/useLargeText";
import type { ScreenProps } from "@routes/routeParams";
import { useLayoutEffect } from "react";
import { useTranslation } from "react-i18next";

type Navigation = ScreenProps<"Request" | "CardStatusWebView">["navigation"];
type IssuerPageProps = {
  navigation: Pick<Navigation, "setOptions">;
  titleKey: string;
  /**
   * Each key has to exist among the environment's `urls`.
   */
  urlKey: "requestCard" | "statusRequestCard";
};

/** A page of whoever issues the cards. It learns nothing of the shopper. */
function IssuerPage({ navigation, titleKey, urlKey }: IssuerPageProps) {
  const { t } = useTranslation();
  const title = t(titleKey);
  const isLarge = useLargeText();
  // The effect runs again when the title or the text size changes. With ordinary text `isLarge` is
  // false and spreading it adds no options; with large text the title is also held to a width of
  // 230.
  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerTitle: () => <TextTitle title={title} containerStyle={isLarge && { width: 230 }} />,
      // The title takes the room of the word beside the arrow.
      ...(isLarge && { headerBackButtonDisplayMode: "minimal", headerLeftContainerStyle: undefined }),
    });
  }, [navigation, title, isLarge]);

  return (
    <PlainWebView
      url={getEnvironmentValues().urls[urlKey]}
      scrollEnabled
      nestedScrollEnabled
      automaticallyAdjustContentInsets={false}
    />
  );
}

export const RequestContainer = ({ navigation }: ScreenProps<"Request">) => (
  <IssuerPage navigation={navigation} titleKey="credit.requestCard.title" urlKey="requestCard" />
);

export const CardStatusContainer = ({ navigation }: ScreenProps<"CardStatusWebView">) => (
  <IssuerPage navigation={navigation} titleKey="credit.cardStatus.title" urlKey="statusRequestCard" />
);
