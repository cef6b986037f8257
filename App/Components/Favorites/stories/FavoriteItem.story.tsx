/*
 * Shows a favourites entry as a story, with a product fetched by a fixed id. Nothing is drawn
 * until the query brings one. Removal is only imitated: the entry's callback runs after a second.
 */
import { useQuery } from "@apollo/client/react";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { GetProductDocument } from "@domain/graphql/documents.generated";
import { FavoriteItem } from "../FavoriteItem";

function Sample() {
  const { data } = useQuery(GetProductDocument, { variables: { input: { id: "1090000010" } } });
  const product = data?.getProduct;
  return (
    product && (
      <FavoriteItem product={product} itemId="1" onRemovePress={(_, done) => setTimeout(done, 1000)} />
    )
  );
}

export default {
  group: "Favorites",
  stories: {
    FavoriteItem: () => (
      <Story>
        <UseCase text="Default" noPad>
          <Sample />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
