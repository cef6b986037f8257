/*
 * Lists main cards, each with the secondary cards that belong to it, and shows a notice when there
 * are none. Other list props go through to FlatList, so screens can add headers or the like. The
 * presses are handed down to the items unchanged.
 */
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import type { CreditCards } from "@domain/credit/shapeCards";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { FlatList, type FlatListProps, View } from "react-native";
import { RefreshControl } from "../../DesignSystem/RefreshControl/RefreshControl";
import { CardsNotice } from "./CardsNotice";
import { CreditCardListItem, type CreditCardListItemProps } from "./CreditCardListItem";

/**
 * The three names left out are declared anew or set by the list itself, so a caller can't replace
 * how rows are drawn.
 */
type CreditCardListProps = Omit<FlatListProps<MarvosaCard>, "data" | "renderItem" | "onRefresh"> &
  Pick<CreditCardListItemProps, "onTogglePress" | "onMovementsPress"> & {
    cards: readonly MarvosaCard[];
    /**
     * Keyed by the main card's id. An id that isn't there gives undefined, which the item takes as
     * no secondary cards.
     */
    secondaryCardsByParentId?: CreditCards["secondaryCardsByParentId"];
    /**
     * Without it there is no pull to refresh.
     */
    onRefresh?: () => void;
  };

/** Cards with those that belong to them. */
export function CreditCardList({
  cards,
  secondaryCardsByParentId = {},
  onTogglePress,
  onMovementsPress,
  contentContainerStyle,
  refreshing,
  onRefresh,
  ...list
}: CreditCardListProps) {
  const { t } = useTranslation();
  // The spread stands in the middle on purpose. A caller may override what comes before it, such
  // as the separator or the empty notice, but not the data, the rows or the container style after
  // it. The container grows only when there are no cards, which gives the notice the height to
  // centre in.
  return (
    <FlatList
      keyExtractor={({ id }) => id}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={
        <CardsNotice
          title={t("credit.secondaryCards.emptyTitle")}
          message={t("credit.secondaryCards.emptyMessage")}
        />
      }
      refreshControl={onRefresh && <RefreshControl refreshing={Boolean(refreshing)} onRefresh={onRefresh} />}
      {...list}
      data={cards}
      renderItem={({ item: card }) => (
        <CreditCardListItem
          card={card}
          secondaryCards={secondaryCardsByParentId[card.id]}
          onTogglePress={onTogglePress}
          onMovementsPress={onMovementsPress}
        />
      )}
      contentContainerStyle={[tailwind`column`, contentContainerStyle, !cards.length && tailwind`grow`]}
    />
  );
}

/**
 * Kept outside the component so that it is the same type at each render; a new one would mount the
 * separators again.
 */
const Gap = () => <View style={tailwind`h-4`} />;
