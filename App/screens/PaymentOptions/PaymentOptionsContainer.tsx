/*
 * Lists a customer's saved payment instruments and lets them add a card or a PayPal account,
 * remove an instrument or mark one as primary. The list on screen comes from a query, while a
 * separate fetch hands its result to the legacy store; that fetch runs on opening and again after
 * a save, a removal or the closing of the card sheet. Three sheets are driven through refs: the
 * header button opens the method sheet, whose choice opens one of the other two.
 */
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { AddButton } from "@components/Headers/HeaderElements";
import OverlayLoader from "@components/Loader/Loader";
import { AddCardSheet } from "@components/PaymentOptions/AddCardSheet";
import type { CardFormValues } from "@components/PaymentOptions/CardForm";
import { ConnectPaypalSheet } from "@components/PaymentOptions/ConnectPaypalSheet";
import { EmptyPaymentOptions } from "@components/PaymentOptions/EmptyPaymentOptions";
import { PaymentContent } from "@components/PaymentOptions/PaymentContent";
import { type PaymentMethod, PaymentMethodSheet } from "@components/PaymentOptions/PaymentMethodSheet";
import type { PaypalFormValues } from "@components/PaymentOptions/PaypalForm";
import { cardPaymentBody } from "@domain/clients/ocapiBodies";
import { GetCardType } from "@domain/paymentInstruments/cardBrands";
import {
  useDeletePaymentInstrumentMutation,
  useGetPaymentInstrumentMutation,
  usePaymentInstrument,
  useSavePaymentInstrumentMutation,
} from "@domain/paymentInstruments/usePaymentInstruments";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { useAppDispatch } from "@legacyState/hooks";
import PaymentInstrumentsCreators from "@legacyState/paymentInstruments";
import { monthNumber } from "@lib/pure/monthNames";
import { noop } from "@lib/pure/noop";
import { delay } from "@lib/pure/promises";
import { spendTap } from "@platform/secondTap";
import type { ScreenProps } from "@routes/routeParams";
import { AsyncStorageKeys, useAsyncStorageString } from "@storage";
import { usePrimaryPayment } from "@storage/primaryPayment";
import { Colors } from "@themes";
import { useEffect, useLayoutEffect, useRef } from "react";

/** One sheet slides away before the next comes. */
const SHEET_CHANGE_MS = 500;

/**
 * Renders nothing until a customer id has been read from storage, so the inner component can count
 * on a non-empty id in its requests and in the primary-payment hook.
 */
export function PaymentOptionsContainer({ navigation }: ScreenProps<"PaymentOptions">) {
  const [customerId] = useAsyncStorageString(AsyncStorageKeys.customerId);
  useLogScreenAnalytics("View Payment Method");
  return !!customerId && <PaymentOptions customerId={customerId} navigation={navigation} />;
}

type PaymentOptionsProps = Pick<ScreenProps<"PaymentOptions">, "navigation"> & { customerId: string };

function PaymentOptions({ customerId, navigation }: PaymentOptionsProps) {
  const methodSheet = useRef<PageSheetHandle>(null);
  const cardSheet = useRef<PageSheetHandle>(null);
  const paypalSheet = useRef<PageSheetHandle>(null);

  const { data: list, refetch, ...query } = usePaymentInstrument();
  const dispatch = useAppDispatch();
  // The fetched list goes to the legacy store, not into `list` above. A null answer is turned into
  // undefined before it is dispatched.
  const { mutate: fetchList } = useGetPaymentInstrumentMutation((list) =>
    dispatch(PaymentInstrumentsCreators.getPaymentInstrumentsSuccess(list ?? undefined)),
  );
  const { mutateAsync: save, isPending: isSaving } = useSavePaymentInstrumentMutation();
  const { mutateAsync: remove, isPending: isRemoving } = useDeletePaymentInstrumentMutation();

  const { primaryPayment, togglePrimaryPayment } = usePrimaryPayment(customerId);

  // The button reads the ref when it is pressed, not when the header is set. That matters because
  // the sheets are mounted later than the header: a press before then finds null and does nothing.
  useLayoutEffect(() => {
    const headerRight = () => (
      <AddButton tintColor={Colors.grey} onClick={() => methodSheet.current?.open()} />
    );
    navigation.setOptions({ headerRight });
  }, [navigation]);

  useEffect(() => fetchList(customerId), [fetchList, customerId]);

  // Closes the method sheet, waits 500 ms, then opens the next one. "Debit/Credit" leads to the
  // card sheet and any other method to the PayPal sheet. The ref is read after the wait.
  const chooseMethod = async (method: PaymentMethod) => {
    methodSheet.current?.close();
    await delay(SHEET_CHANGE_MS);
    (method === "Debit/Credit" ? cardSheet : paypalSheet).current?.open();
  };

  // Serves both a successful save and the sheet's own close, so the store's list is fetched again
  // even when no card was added.
  const leaveCard = () => {
    fetchList(customerId);
    cardSheet.current?.close();
  };

  // Turns the form's texts into the request: the month's name becomes its number, the year a
  // number, and the card type is worked out from the card number. A failed save is swallowed by
  // `noop`, so the returned promise still resolves, and `leaveCard` is skipped.
  const addCard = ({ cardNumber, cardHolderName, expMonth, expYear }: CardFormValues) => {
    const data = cardPaymentBody({
      cardNumber,
      cardHolderName,
      expiryMonth: monthNumber(expMonth),
      expiryYear: Number(expYear),
      cardType: GetCardType(cardNumber),
    });
    // After a failure, which was told, the sheet stays open with what was typed.
    return save({ customerId, data }).then(leaveCard, noop);
  };

  // Unlike the card sheet, this one closes before the save starts, so it is not waiting with the
  // typed values if the request fails. The list is fetched again only after a success.
  const addPaypal = ({ paypalEmail, paypalNumber }: PaypalFormValues) => {
    paypalSheet.current?.close();
    const data = {
      payment_method_id: "Paypal",
      c_paypalEmail: paypalEmail,
      c_paypalPhoneNumber: Number(paypalNumber),
    };
    return save({ customerId, data }).then(() => fetchList(customerId), noop);
  };

  // The wrapped function stays pending until the removal has settled. The store is told of the
  // deletion first, then the list is fetched; a failure skips both.
  const removeOption = useOneAtATime(async (paymentInstrumentId: string) => {
    await remove({ customerId, paymentInstrumentId }).then(() => {
      dispatch(PaymentInstrumentsCreators.deletePaymentInstrumentSuccess());
      fetchList(customerId);
    }, noop);
    // Reached after a failed removal too, because `noop` has handled the rejection.
    spendTap(); // the rows have moved up
  });

  // Missing data counts as an empty list, so the load error has to be tested first; otherwise a
  // failed first load would look like a customer without payment options.
  const instruments = list?.data ?? [];
  const content = query.isLoadingError ? (
    <LoadFailure onRetry={refetch} />
  ) : instruments.length === 0 ? (
    <EmptyPaymentOptions />
  ) : (
    <PaymentContent
      data={instruments}
      primaryPayment={primaryPayment}
      onPrimaryToggle={togglePrimaryPayment}
      onRemoveOption={removeOption}
    />
  );

  // Content waits for the first load, or the empty state would flash before the list arrives.
  // During a removal the list stays in place under the loader. The sheets are mounted once the
  // query has been fetched.
  return (
    <ScreenView containerClassName="bg-white">
      {!query.isLoading && content}
      {(query.isLoading || isRemoving) && <OverlayLoader />}
      {query.isFetched && (
        <>
          <PaymentMethodSheet ref={methodSheet} onSelect={chooseMethod} />
          <ConnectPaypalSheet
            ref={paypalSheet}
            onClose={() => paypalSheet.current?.close()}
            onSubmit={addPaypal}
            loading={isSaving}
          />
          <AddCardSheet ref={cardSheet} onClose={leaveCard} onSubmit={addCard} loading={isSaving} />
        </>
      )}
    </ScreenView>
  );
}
