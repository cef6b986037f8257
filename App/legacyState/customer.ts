/*
 * Keeps the shopper's record together with the progress and outcome of the requests about it. One
 * table given to `createSlice` yields the action types, the creators and the reducer. A request
 * action raises `fetching` and clears `error`; the matching success or failure action, which the
 * effects put, lowers the flag again. The `params` of a request are meant for the effects: the
 * reducer stores none of them.
 */
import type { Customer } from "./answers/mapCustomerResponse";
import { createSlice, nothing } from "./createSlice";

export type CustomerState = {
  /**
   * Null until an answer has come, and undefined if a success action is created without a
   * customer.
   */
  customer: Customer | null | undefined;
  /**
   * One flag for all the requests here. It is true from the start, before a request was sent.
   */
  fetching: boolean;
  /**
   * Its shape depends on the effect that failed: loading the customer leaves an object, a refused
   * password change usually a text.
   */
  error: unknown;
  /** The answer to the last change or reset of the password. */
  passwordMessage: unknown;
  /**
   * The answer to the last `forgotPasswordRequest` that succeeded.
   */
  data: unknown;
};

const INITIAL_STATE: CustomerState = {
  customer: null,
  fetching: true,
  error: null,
  passwordMessage: null,
  data: {},
};

type Other = { other?: { key: string; value: string }[] };
type Passwords = { customerId?: string; currentPassword?: string; newPassword?: string };
type Changes = Other & {
  customerId?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  phoneHome?: string;
};

/**
 * `createSlice` spreads the payload into the action, so effects read `action.params`, beside
 * `type`.
 */
const withParams = <Params extends object>(params: Params) => ({ params });
const withCustomer = (customer?: Customer) => ({ customer });
const withMessage = (passwordMessage?: unknown) => ({ passwordMessage });
const withError = (error?: unknown) => ({ error });

const started = { fetching: true, error: null };
const ended = { fetching: false, error: null };
/**
 * Names neither `customer` nor `passwordMessage`, so a failed request leaves both as they were.
 */
const failed = ({ error }: { error?: unknown }) => ({ fetching: false, error });

/**
 * The keys decide the action types: `getCustomerRequest` becomes `GET_CUSTOMER_REQUEST`. Renaming
 * a key therefore also changes what the effects must listen for.
 */
const slice = createSlice(INITIAL_STATE, (on) => ({
  customerLoginSuccess: on(withCustomer, ({ customer }) => ({ ...ended, customer })),
  getCustomerRequest: on(withParams<Other & { customerId?: string }>, started),
  getCustomerSuccess: on(withCustomer, ({ customer }) => ({ ...ended, customer })),
  getCustomerFailure: on(withError, failed),
  patchCustomerRequest: on(withParams<Changes>, started),
  patchCustomerSuccess: on(withCustomer, ({ customer }) => ({ ...ended, customer })),
  patchCustomerFailure: on(withError, failed),
  resetPasswordRequest: on(withParams<{ customerId?: string }>, started),
  resetPasswordSuccess: on(withMessage, ({ passwordMessage }) => ({ ...ended, passwordMessage })),
  resetPasswordFailure: on(withError, failed),
  patchPasswordRequest: on(withParams<Passwords>, started),
  patchPasswordSuccess: on(withMessage, ({ passwordMessage }) => ({ ...ended, passwordMessage })),
  patchPasswordFailure: on(withError, failed),
  forgotPasswordRequest: on(withParams<{ email: string }>, started),
  forgotPasswordSuccess: on(
    (data?: unknown) => ({ data }),
    ({ data }) => ({ ...ended, data }),
  ),
  forgotPasswordFailure: on(withError, failed),
  appendProductDetails: on(nothing, { fetching: true }),
}));

export const CustomerTypes = slice.types;
export const CustomerCreators = slice.creators;
export const customerReducer = slice.reducer;
export default CustomerCreators;

type State = { customer: CustomerState };

export const CustomerSelectors = {
  getFetching: ({ customer }: State) => customer.fetching,
  getError: ({ customer }: State) => customer.error,
  getCustomer: ({ customer }: State) => customer.customer,
};
