import { useFocusEffect } from "@react-navigation/native";
import { queryClient } from "../queryClient";
import { creditKeys } from "./creditKeys";

/** For screens that show cards: these are used elsewhere, too, so each time such a screen comes to the front it asks. */
export const useFreshCards = () => useFocusEffect(refreshCards);

/** The list and the details both tell what is owed: asked for together, they agree. */
function refreshCards() {
  // A removal asks at its end; before that the list would bring the card back.
  if (queryClient.isMutating({ mutationKey: creditKeys.credit })) return;
  void queryClient.invalidateQueries({ queryKey: creditKeys.credit }, { cancelRefetch: false });
}
