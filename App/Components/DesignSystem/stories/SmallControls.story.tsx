/*
 * Gathers the favorite button, the pagination and the touchable label in one group. Dots keeps the
 * active page in state and moves it with a button, while the other stories are fixed samples
 * without state.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { Icons } from "@themes/Icons";
import { Images } from "@themes/Images";
import { useState } from "react";
import { Button } from "../Button/Button";
import { FavoriteButton } from "../FavoriteButton/FavoriteButton";
import { Pagination } from "../Pagination/Pagination";
import TouchableLabel from "../TouchableLabel/TouchableLabel";

/**
 * The 5 in the remainder has to match the length given to Pagination. From page 3 the button goes
 * to 4, and from 4 to (4 + 1) % 5 = 0, so activeIndex stays between 0 and 4; with another length,
 * change both numbers.
 */
function Dots() {
  const [page, setPage] = useState(0);
  return (
    <Story>
      <UseCase text="Default">
        <Pagination length={5} activeIndex={page} />
        <Button variant="tertiary" title="Siguiente" onPress={() => setPage((page + 1) % 5)} />
      </UseCase>
      <UseCase text="One page">
        <Pagination />
      </UseCase>
    </Story>
  );
}

export default {
  group: "Small controls",
  stories: {
    // A column stretches its children across the width by default; flex-row leaves the button as
    // wide as it is. The favorite state is fixed by the prop, as no handler is passed to change
    // it.
    FavoriteButton: () => (
      <Story>
        <UseCase text="Default" containerClassName="flex-row">
          <FavoriteButton testID="sample" />
        </UseCase>
        <UseCase text="Favorite" containerClassName="flex-row">
          <FavoriteButton testID="sample" isFavorite />
        </UseCase>
      </Story>
    ),
    Pagination: Dots,
    // The icon comes in one of two forms: iconAsImage takes an entry of Images, iconAsElement an
    // element that is already built and carries its own width. The caption's side and the
    // direction of the layout are separate props, textPosition and position.
    TouchableLabel: () => (
      <Story>
        <UseCase text="Dark">
          <TouchableLabel
            title="800 500 1234"
            iconStyle="dark"
            iconAsImage={Images.ic_phone}
            textColor="#181818"
            textUnderLine
            onPress={noop}
          />
        </UseCase>
        <UseCase text="Gold, caption first">
          <TouchableLabel
            title="Ver beneficios"
            iconAsElement={<Icons.ChevronRight width={16} />}
            textColor="#181818"
            textPosition="left"
            onPress={noop}
          />
        </UseCase>
        <UseCase text="Small">
          <TouchableLabel
            title="Llamar a la tienda"
            iconAsImage={Images.ic_phone}
            textColor="#181818"
            size="small"
            onPress={noop}
          />
        </UseCase>
        <UseCase text="Column">
          <TouchableLabel
            title="Llamar a la tienda"
            iconAsImage={Images.ic_phone}
            textColor="#181818"
            position="column"
            onPress={noop}
          />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
