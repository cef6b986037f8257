import { storedBearer } from "@domain/clients/bearer";
import { generateAppCheckHeader } from "@lib/appCheck";
import { activeShopRestApi } from "../clients/activeShopRestApi";
import type { Answer } from "../clients/answer";
import type { ShopArguments, ShopClient } from "../clients/ShopRestApi";
import { readSecureEntry, SecureEntries } from "../secureEntries";

type Operation = {
  [Name in keyof ShopClient]: ShopClient[Name] extends (args: ShopArguments) => Promise<Answer>
    ? Name
    : never;
}[keyof ShopClient];

const shop = generateAppCheckHeader(activeShopRestApi.create());

export const commerceToken = async () =>
  (await readSecureEntry(SecureEntries.token)) || (await storedBearer());

/** Runs one operation of the shop API as the shopper of this session. */
export async function askShop(operation: Operation, args: ShopArguments = {}) {
  return shop[operation]({ ...args, token: await commerceToken() });
}

/** The same, on the basket that the checkout works on. */
export async function askForBasket(operation: Operation, args: ShopArguments = {}) {
  return askShop(operation, { ...args, basketId: await readSecureEntry(SecureEntries.basketId) });
}

/** The reason that the shop API gives for a refusal. */
export const faultMessage = (data: unknown) =>
  (data as { fault?: { message?: string } } | undefined)?.fault?.message;
