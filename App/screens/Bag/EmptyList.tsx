import { EmptyBag } from "@components/Bag/EmptyBag";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import { useBag, useIsAddingToBasket } from "@domain/bag";
import { useContinueShopping } from "@hooks/useContinueShopping";

/** No lines to show doesn't mean that the bag is empty: they may be on their way, or out of reach. */
export function EmptyList({ onRetry }: { onRetry: () => void }) {
  const { bag, isEmpty, isLoading, isSuccess } = useBag();
  const isAdding = useIsAddingToBasket();
  const continueShopping = useContinueShopping();

  if (isLoading || isAdding) return <Loader containerClassName="my-24" />;
  if (bag && isEmpty) {
    return <EmptyBag onGoShopping={continueShopping} containerClassName="grow justify-center px-4 pb-24" />;
  }
  if (isSuccess) return null;
  return <LoadFailure onRetry={onRetry} />;
}
