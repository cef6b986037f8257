/*
 * Shows the gifts of one offer in the bag and sends the shopper's choice as an update of the
 * basket. The choice lives in the shared stores of `giftSelection`, outside React: this screen
 * fills them on focus with the gifts already applied, the items record their variants and whether
 * they are unfinished, and the button at the bottom follows both. Ids come from the offer in the
 * bag, and the products behind them from a query.
 */
import { NetworkStatus } from "@apollo/client";
import { Button } from "@components/DesignSystem/Button/Button";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import { RefreshControl } from "@components/DesignSystem/RefreshControl/RefreshControl";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { useBag, useUpdateGiftsInBasket } from "@domain/bag";
import { useGetProductsQuery } from "@domain/graphql/documents.generated";
import type { GetProductsQuery } from "@domain/graphql/operations.generated";
import type { Product } from "@domain/product/Product";
import { noop } from "@lib/pure/noop";
import { tailwind } from "@lib/pure/tailwind";
import { useFocusEffect } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useCallback, useEffect } from "react";
import { useTranslation } from "react-i18next";
import { FlatList, View } from "react-native";
import type { Edge } from "react-native-safe-area-context";
import { useSnapshot } from "valtio";
import {
  clearGiftSelection,
  ctaDisabledByProductId,
  giftChanges,
  heldIdOf,
  removeGift,
  selectedGiftsIds,
} from "./giftSelection";
import { SelectGiftItem } from "./SelectGiftItem";

export { ctaDisabledByProductId, selectedGiftsIds, selectedVariationByProductId } from "./giftSelection";

/** Where the gifts of one offer are chosen, or changed when some lie in the bag already. */
export function SelectGiftContainer(props: ScreenProps<"SelectGift">) {
  const { navigation, route } = props;
  // A link can't say which offer it means.
  const hasOffer = Boolean(route.params?.bonusDiscountLineItemId);
  useEffect(() => {
    if (hasOffer) return;
    // With no history there is nothing to go back to, so the main screen takes this one's place
    // instead of being stacked on top of it.
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace(Routes.Main);
  }, [hasOffer, navigation]);

  // `GiftChoice` mounts only with an offer id, which lets it read `route.params` without a check.
  return hasOffer && <GiftChoice {...props} />;
}

function GiftChoice({ navigation, route }: ScreenProps<"SelectGift">) {
  const { bonusDiscountLineItemId, appliedBonusProducts: applied } = route.params;
  const { t } = useTranslation();
  const { bag, isLoading } = useBag();
  // Undefined while the bag loads or when it has no such offer. The ids are then empty, the query
  // is skipped, and the maximum counts as 0, so no gift can be added.
  const offer = bag?.bonusDiscountLineItems?.find(({ id }) => id === bonusDiscountLineItemId);
  const ids = offer?.bonusProducts?.map(({ productId }) => productId) ?? [];
  // Cached gifts show at once and are then refreshed. Without `notifyOnNetworkStatusChange` a
  // refetch would not reliably cause a render, and the pull-down spinner depends on
  // `networkStatus`.
  const { data, error, loading, networkStatus, refetch } = useGetProductsQuery({
    variables: { input: { ids } },
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    skip: ids.length === 0,
  });
  const gifts: readonly Product[] = (data as GetProductsQuery | undefined)?.getProducts?.data ?? [];
  const update = useUpdateGiftsInBasket();

  // Snapshots are read-only and cause a render when the store changes; writes go to the stores
  // themselves.
  const selected = useSnapshot(selectedGiftsIds);
  // A single gift that still lacks a usable variant is enough to block the button.
  const isUnfinished = [...useSnapshot(ctaDisabledByProductId).values()].includes(true);
  const isBusy = isLoading || loading || update.isPending;

  // The focus effect runs again whenever its callback changes. Without `useCallback` that would be
  // on each render, and every choice would be wiped as soon as it was made. The cleanup also
  // empties the stores on leaving, so nothing carries over to another offer.
  useFocusEffect(
    useCallback(() => {
      clearGiftSelection();
      for (const id of applied ?? []) selectedGiftsIds.add(id);
      return clearGiftSelection;
    }, [applied]),
  );

  const add = ({ id, productType }: Product) => {
    selectedGiftsIds.add(id);
    // A product with variants is blocked right away. The item's effect sets the same flag, but
    // only after rendering, and until then the button could be pressed without a size.
    if (productType?.master) ctaDisabledByProductId.set(id, true);
  };
  const apply = () =>
    update.mutate(
      { ...giftChanges(gifts, applied), bonusDiscountLineItemId },
      { onSuccess: () => navigation.isFocused() && navigation.goBack() },
    );
  // The rejection is swallowed here because the hook's `error` already brings up the failure
  // notice when the list is empty.
  const refresh = () => void refetch().catch(noop);

  return (
    <ScreenView safeEdges={edges} containerClassName="bg-white">
      <Line />
      <FlatList
        data={gifts}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => {
          // Undefined means the gift isn't chosen, its own id that it is chosen without a known
          // variant, and another id is the variant held. If the bag holds size M of a shirt, the
          // shirt's row gets that id as `variantId`.
          const held = heldIdOf(item, selected);
          // With a maximum of 1 and one gift selected, 1 >= 1 disables the rows; the selected one
          // ignores this, so that it can still be removed.
          return (
            <SelectGiftItem
              item={item}
              variantId={held === item.id ? undefined : held}
              isSelected={held !== undefined}
              onAddPress={add}
              onRemovePress={removeGift}
              disabled={selected.size >= (offer?.maxBonusItems ?? 0)}
              loading={isBusy}
              containerClassName="p-4"
            />
          );
        }}
        ItemSeparatorComponent={Line}
        ListHeaderComponent={<Text className="px-8 py-6 text-center">{t("selectGift.title")}</Text>}
        ListFooterComponent={gifts.length ? Line : undefined}
        ListEmptyComponent={
          isBusy ? <Loader containerClassName="my-12" /> : error && <LoadFailure onRetry={refresh} />
        }
        refreshControl={
          <RefreshControl refreshing={networkStatus === NetworkStatus.refetch} onRefresh={refresh} />
        }
        style={tailwind`flex-1`}
        contentContainerStyle={tailwind`column`}
      />
      <View style={tailwind`column p-4`}>
        <Button
          title={t(applied ? "selectGift.applyChanges" : "pdp.addToBag")}
          onPress={apply}
          loading={isBusy}
          disabled={isUnfinished || (!applied && selected.size === 0)}
        />
      </View>
    </ScreenView>
  );
}

/**
 * Defined at module level, so the list gets the same component on each render and doesn't remount
 * its separators.
 */
const Line = () => <View style={tailwind`h-px bg-border`} />;

const edges: Edge[] = ["left", "right", "bottom"];
