/*
 * Lays out the ways into a visual search: the camera, a photo from the gallery or a file, and
 * suggested pictures that come with the remote screen content. All of them go through the one
 * handler of useVisualSearch, which differs only in the source it is given. The hook's loading
 * state drives the loader around the screen, and its cropper stands beside the scroll view, so
 * that it doesn't scroll away with the content.
 */
import { BannersContainer } from "@components/Contents/Banners/BannersContainer";
import { Button } from "@components/DesignSystem/Button/Button";
import { ImageList } from "@components/DesignSystem/ImageList/ImageList";
import { LoaderContainerComponent } from "@components/DesignSystem/LoaderContainerComponent/LoaderContainerComponent";
import { SelectPhotoButton } from "@components/DesignSystem/SelectPhotoButton/SelectPhotoButton";
import { Text } from "@components/DesignSystem/Text/Text";
import { useVisualSearch } from "@components/ImageSearch/useVisualSearch";
import { getValueFromRemoteScreen, useGetBannersQuery, useGetRemoteScreenQuery } from "@domain/content";
import { listOf, record, text } from "@lib/pure/shapes";
import { tailwind } from "@lib/pure/tailwind";
import type { ScreenProps } from "@routes/routeParams";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";
import type { Edge } from "react-native-safe-area-context";

/** Where a search by picture begins: with a photo of one's own, or one of the shop's suggestions. */
export function ImageSearchOverlayContainer({ navigation }: ScreenProps<"ImageSearchOverlay">) {
  const { t } = useTranslation();
  // onHandleVisualSearch takes the source and gives back the press handler, so the buttons call it
  // while rendering. The picture list calls it inside the press, since the picture is known only
  // then, and runs the result at once: hence the second pair of brackets there.
  const { loading, onHandleVisualSearch, cropper } = useVisualSearch(navigation);
  const { data: banners } = useGetBannersQuery(["image-search"]);
  const images = useSuggestedImages();

  return (
    <LoaderContainerComponent
      variant="loader-with-text"
      title={t("imageSearch.loadingPhoto")}
      loading={loading}
      safeEdges={edges}
      containerClassName="bg-white"
    >
      <ScrollView style={tailwind`flex-1 bg-white`}>
        <BannersContainer banners={banners} keyPrefix="image-search" disableVirtualization />
        {/* The menu opens over the pictures. */}
        <View style={tailwind`column z-10 gap-4 p-4`}>
          <Button
            title={t("search.imageSearch.takePhoto")}
            leftIcon={(style) => <Icons.SearchImage {...style} />}
            onPress={onHandleVisualSearch("camera")}
          />
          <SelectPhotoButton
            buttonVariants="tertiary"
            onSelectPhoto={onHandleVisualSearch("image-gallery")}
            onChooseFile={onHandleVisualSearch("file")}
          />
          {images.length > 0 && <Text className="text-center">{t("search.imageSearch.suggestion")}</Text>}
        </View>
        <View style={tailwind`column`}>
          <ImageList
            images={images}
            onPressImage={(image) => void onHandleVisualSearch("image-cms", image)()}
          />
        </View>
      </ScrollView>
      {cropper}
    </LoaderContainerComponent>
  );
}

/**
 * The top edge is left out of the safe area here. The array stands outside the component, so each
 * render passes the same one.
 */
const edges: Edge[] = ["left", "right", "bottom"];

const suggestedImages = listOf(record({}, { id: text, uri: text }));

/**
 * Without data, or without an "images" value in it, the list is empty and the caption over it goes
 * too. An entry without an id takes its position instead: the third one gets "2". An entry without
 * a uri stays in the list with an empty one.
 */
function useSuggestedImages() {
  const { data } = useGetRemoteScreenQuery({ screenName: "ImageSearchOverlay" });
  const images = getValueFromRemoteScreen("images", data, suggestedImages) ?? [];
  return images.map(({ id, uri }, index) => ({ id: id ?? String(index), uri: uri ?? "" }));
}
