/*
 * Answers the customer and password requests by asking the shop through `askShop` and putting the
 * outcome into the customer slice. A refusal comes back as `ok: false` and not as an exception, so
 * each effect branches on `ok`. Refused changes go through `refuse`, which also shows the reason;
 * a customer who can't be loaded is noted in the state alone.
 */
import type { Answer } from "@domain/clients/answer";
import type { ShopCustomer } from "@domain/clients/ocapi.types";
import ToastHelper from "@lib/ToastHelper";
import type { Action } from "redux";
import { call, put } from "redux-saga/effects";
import { mapCustomerResponse } from "../answers/mapCustomerResponse";
import CustomerCreators from "../customer";
import { askShop, faultMessage } from "./shop";
import { validateEmail } from "./validateEmail";

type Request<Name extends keyof typeof CustomerCreators> = ReturnType<(typeof CustomerCreators)[Name]>;

const RESET_SENT = "Reset password link sent to your email";

/**
 * Shows no toast on failure. The state's `error` then holds the object `{ error: "ERROR" }`, since
 * the creator wraps its argument once more.
 */
export function* getCustomerRequest({ params }: Request<"getCustomerRequest">) {
  const { ok, data }: Answer<ShopCustomer> = yield call(askShop, "getCustomer", params);
  yield put(
    ok
      ? CustomerCreators.getCustomerSuccess(mapCustomerResponse(data))
      : CustomerCreators.getCustomerFailure({ error: "ERROR" }),
  );
}

export function* patchCustomerRequest({ params }: Request<"patchCustomerRequest">) {
  const { ok, data }: Answer<ShopCustomer> = yield call(askShop, "patchCustomer", params);
  // `||` and not `??`, so an empty message also gives way to the fixed text.
  if (ok) yield put(CustomerCreators.patchCustomerSuccess(mapCustomerResponse(data)));
  else yield* refuse(CustomerCreators.patchCustomerFailure, faultMessage(data) || "Something went wrong");
}

export function* patchPasswordRequest({ params }: Request<"patchPasswordRequest">) {
  const { ok, data }: Answer = yield call(askShop, "patchPassword", params);
  if (ok) {
    yield put(CustomerCreators.patchPasswordSuccess(data));
    ToastHelper.success("Password has been changed successfully");
  } else {
    yield* refuse(CustomerCreators.patchPasswordFailure, faultMessage(data) || "Something went wrong");
  }
}

export function* resetPasswordRequest({ params }: Request<"resetPasswordRequest">) {
  const { ok, data }: Answer = yield call(askShop, "resetPassword", params);
  if (ok) {
    yield put(CustomerCreators.resetPasswordSuccess(data));
    ToastHelper.success(RESET_SENT);
  } else {
    // Tries the shop's message first, then the whole answer body, then a fixed text. The reason
    // may therefore be something other than a text.
    yield* refuse(CustomerCreators.resetPasswordFailure, faultMessage(data) || data || "Unknown Error");
  }
}

export function* forgotPasswordRequest({ params: { email } }: Request<"forgotPasswordRequest">) {
  const type = validateEmail(email) ? "email" : "login";
  const { ok, data }: Answer = yield call(askShop, "forgotPassword", { identification: email, type });
  if (ok) {
    yield put(CustomerCreators.forgotPasswordSuccess(data));
    ToastHelper.success(RESET_SENT);
  } else {
    yield* refuse(CustomerCreators.forgotPasswordFailure, faultMessage(data) || data || "Unknown Error");
  }
}

/**
 * Puts one reason into both the state and the toast, so the two can't differ. Callers need
 * `yield*`: a plain call would only create the generator and run nothing.
 */
function* refuse(failure: (error: unknown) => Action, reason: unknown) {
  yield put(failure(reason));
  ToastHelper.error(reason);
}
