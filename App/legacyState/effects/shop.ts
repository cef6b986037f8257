import { readSecureEntry, SecureEntries } from "@domain/checkout/secureEntries";
import type { Answer } from "@domain/clients/answer";
import { storedBearer } from "@domain/clients/bearer";
import { generateAppCheckHeader } from "@lib/appCheck";
import { call } from "redux-saga/effects";
import { activeShopRestApi } from "../clients/activeShopRestApi";
import type { ShopArguments, ShopClient } from "../clients/ShopRestApi";

type Operation = {
  [Name in keyof ShopClient]: ShopClient[Name] extends (args: ShopArguments) => Promise<Answer>
    ? Name
    : never;
}[keyof ShopClient];

export const shop = generateAppCheckHeader(activeShopRestApi.create());

export const commerceToken = async () =>
  (await readSecureEntry(SecureEntries.token)) || (await storedBearer());

/** Runs one operation of the shop API as the shopper of this session. Cancelled in time, it sends nothing. */
export function* askShop(operation: Operation, args: ShopArguments = {}) {
  const token: string | undefined = yield call(commerceToken);
  const answer: Answer = yield call(shop[operation], { ...args, token });
  return answer;
}

/** The reason that the shop API gives for a refusal. */
export const faultMessage = (data: unknown) =>
  (data as { fault?: { message?: string } } | undefined)?.fault?.message;
