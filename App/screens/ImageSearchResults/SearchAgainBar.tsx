/*
 * Draws the bar at the bottom of the results, with one control chosen by the route's type.
 * "selected" offers the gallery and files, "selected-cms" draws nothing, and other types get the
 * camera button.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { SelectPhotoButton } from "@components/DesignSystem/SelectPhotoButton/SelectPhotoButton";
import type { useVisualSearch } from "@components/ImageSearch/useVisualSearch";
import { tailwind } from "@lib/pure/tailwind";
import type { ScreenProps } from "@routes/routeParams";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View, type ViewProps } from "react-native";

type SearchAgainBarProps = Pick<ScreenProps<"ImageSearchResults">["route"]["params"], "type"> & {
  /**
   * Taken from the hook's own return type, so a change to the handler's signature shows up here at
   * compile time. It is called with a source while rendering and gives the press handler.
   */
  onSearch: ReturnType<typeof useVisualSearch>["onHandleVisualSearch"];
  onLayout: ViewProps["onLayout"];
};

/** Asks for the next photo where this one came from. A picture of the shop has no bar. */
export function SearchAgainBar({ type, onSearch, onLayout }: SearchAgainBarProps) {
  const { t } = useTranslation();
  // Comes after the hook, which has to run in every render. Without a view, onLayout isn't called
  // either.
  if (type === "selected-cms") return null;
  return (
    <View onLayout={onLayout} style={tailwind`absolute inset-x-0 bottom-0 z-20 bg-white p-4`}>
      {type === "selected" ? (
        <SelectPhotoButton
          opensUpwards
          onSelectPhoto={onSearch("image-gallery")}
          onChooseFile={onSearch("file")}
        />
      ) : (
        <Button
          title={t("search.imageSearch.takePhoto")}
          leftIcon={(style) => <Icons.SearchImage {...style} />}
          onPress={onSearch("camera")}
        />
      )}
    </View>
  );
}
