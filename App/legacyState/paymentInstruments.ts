/*
 * Keeps the shopper's saved payment methods, and how fetching, saving and deleting them goes.
 * Fetching and saving have a flag of their own, so a form can wait without the list seeming to
 * load; deleting has none. All three share `error`, which a new request of any kind clears. Saving
 * and deleting leave `data` as it is, so the list changes through the get actions.
 */
import type { SavedPayment } from "./answers/mapPaymentInstrumentsResponse";
import { createSlice, nothing } from "./createSlice";

export type PaymentInstrumentsState = {
  /** A list; the account's own screen hands over the server's whole answer. */
  data: SavedPayment[] | object | undefined;
  /**
   * Null until the first request, which tells "not asked yet" from false, "asked and answered".
   */
  fetching: boolean | null;
  error: unknown;
  savingNewCreditCard: boolean;
};

/**
 * Fields are optional because the action takes the values as the form has them.
 */
export type NewCard = {
  cardHolderName?: string;
  cardNumber?: string;
  expMonth?: string;
  expYear?: string | number;
};

const INITIAL_STATE: PaymentInstrumentsState = {
  data: [],
  fetching: null,
  error: null,
  savingNewCreditCard: false,
};

/**
 * A failure without a value stores undefined, which is as falsy as the initial null.
 */
const withError = (error?: unknown) => ({ error });

/**
 * A get request empties the list before the answer comes, and a failed one leaves it empty, so old
 * cards don't show meanwhile. `onSuccess` travels in the action of a save, but the state doesn't
 * keep it.
 */
const slice = createSlice(INITIAL_STATE, (on) => ({
  getPaymentInstrumentsRequest: on(
    (params: { customerId?: string; other?: { key: string; value: string }[] }) => ({ params }),
    { fetching: true, error: null, data: [] },
  ),
  getPaymentInstrumentsSuccess: on(
    (data?: SavedPayment[] | object) => ({ data }),
    ({ data }) => ({ fetching: false, error: null, data }),
  ),
  getPaymentInstrumentsFailure: on(withError, ({ error }) => ({ fetching: false, error, data: [] })),
  postPaymentInstrumentRequest: on((values: NewCard, onSuccess?: () => void) => ({ values, onSuccess }), {
    savingNewCreditCard: true,
    error: null,
  }),
  postPaymentInstrumentSuccess: on(nothing, { savingNewCreditCard: false, error: null }),
  postPaymentInstrumentFailure: on(withError, ({ error }) => ({ savingNewCreditCard: false, error })),
  deletePaymentInstrumentRequest: on((params?: object) => ({ params }), { error: null }),
  deletePaymentInstrumentSuccess: on(nothing, { error: null }),
  deletePaymentInstrumentFailure: on(withError, ({ error }) => ({ error })),
}));

export const PaymentInstrumentsTypes = slice.types;
export const PaymentInstrumentsCreators = slice.creators;
export const paymentInstrumentsReducer = slice.reducer;
export default PaymentInstrumentsCreators;

/**
 * The selectors need the slice under the key `paymentInstruments`, as in the root reducer.
 */
type State = { paymentInstruments: PaymentInstrumentsState };

export const PaymentInstrumentsSelectors = {
  getPaymentInstruments: ({ paymentInstruments }: State) => paymentInstruments.data,
  isFetching: ({ paymentInstruments }: State) => paymentInstruments.fetching,
  isSavingNewCreditCard: ({ paymentInstruments }: State) => paymentInstruments.savingNewCreditCard,
  getError: ({ paymentInstruments }: State) => paymentInstruments.error,
};
