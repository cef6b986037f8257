/*
 * Loads the customer's saved payment cards and adds new ones. After an attempt to add a card the
 * list is requested again through the store, so the loading effect remains the one place that
 * fills it.
 */
import type { Answer } from "@domain/clients/answer";
import { customerPaymentInstrument, shopList } from "@domain/clients/ocapiShapes";
import ToastHelper from "@lib/ToastHelper";
import { call, put, select } from "redux-saga/effects";
import type { Customer } from "../answers/mapCustomerResponse";
import { mapPaymentInstrumentsResponse } from "../answers/mapPaymentInstrumentsResponse";
import { CustomerSelectors } from "../customer";
import Creators from "../paymentInstruments";
import { askShop, faultMessage } from "./shop";

type Request<Name extends keyof typeof Creators> = ReturnType<(typeof Creators)[Name]>;

/**
 * Brings the raw answer body into the shape of a list before it is mapped.
 */
const instruments = shopList(customerPaymentInstrument);

const reasonOf = (data: unknown) => faultMessage(data) || "Something went wrong";

export function* getPaymentInstrumentsRequest({ params }: Request<"getPaymentInstrumentsRequest">) {
  const { ok, data }: Answer = yield call(askShop, "getCustomerPaymentInstruments", params);
  yield put(
    ok
      ? Creators.getPaymentInstrumentsSuccess(mapPaymentInstrumentsResponse(instruments(data)))
      : Creators.getPaymentInstrumentsFailure(reasonOf(data)),
  );
}

export function* postPaymentInstrumentRequest({
  values,
  onSuccess,
}: Request<"postPaymentInstrumentRequest">) {
  // The customer comes from the state and not from the action, so the record must be loaded before
  // a card is added.
  const customer: Customer | null | undefined = yield select(CustomerSelectors.getCustomer);
  const customerId = customer?.id;
  // `customerId` comes last and replaces one that `values` might carry.
  const { ok, data }: Answer = yield call(askShop, "saveCreditCard", { ...values, customerId });
  // Asked for whether or not the card was accepted. The put doesn't wait for the list, so
  // `onSuccess` may run while it is still loading.
  yield put(Creators.getPaymentInstrumentsRequest({ customerId }));
  if (ok) {
    yield put(Creators.postPaymentInstrumentSuccess());
    onSuccess?.();
    return;
  }
  yield put(Creators.postPaymentInstrumentFailure(reasonOf(data)));
  ToastHelper.error(reasonOf(data));
}
