/*
 * Shows the paginated list filled, empty and loading. The stories use NonScrollingStory, which
 * leaves the scrolling to the list itself.
 */
import { NonScrollingStory, type StoryFile } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { Icons } from "@themes/Icons";
import ListItem from "../ListItem/ListItem";
import { PaginatedList } from "../PaginatedList/PaginatedList";

/**
 * Runs from "Producto 1" to "Producto 1000". The names are unique, which is what lets keyExtractor
 * return the row itself.
 */
const rows = Array.from({ length: 1000 }, (_, index) => `Producto ${index + 1}`);

export default {
  group: "PaginatedList",
  stories: {
    "1,000 rows": () => (
      <NonScrollingStory>
        <PaginatedList
          data={rows}
          keyExtractor={(name) => name}
          renderItem={({ item }) => (
            <ListItem
              name={item}
              leftIcon={(style) => <Icons.Bag style={style} />}
              showRightIcon
              onPress={noop}
            />
          )}
          isLastPage
          lastPageText="Es todo por ahora"
          onRefresh={noop}
        />
      </NonScrollingStory>
    ),
    // Leaves data out rather than passing an empty array, so the list has to cope with a missing
    // prop; the loading story does the same.
    Empty: () => (
      <NonScrollingStory>
        <PaginatedList
          emptyListText="Aún no tienes pedidos"
          emptyListSubText="Aquí verás lo que compres en la tienda en línea."
        />
      </NonScrollingStory>
    ),
    Loading: () => (
      <NonScrollingStory>
        <PaginatedList loading />
      </NonScrollingStory>
    ),
  },
} satisfies StoryFile;
