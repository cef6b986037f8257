/*
 * Checks which words reach the shopper when a request fails, with each row pairing an error with
 * the text that the toast should get.
 */
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { AxiosError, type AxiosResponse } from "axios";
import { tellFault } from "./tellFault";

/**
 * The default 400 counts as a refusal whose answer is read, while `refusedWith` drops the answer
 * from 500 on.
 */
const refusal = (data: unknown, status = 400) =>
  new AxiosError("Request failed", "ERR", undefined, undefined, { data, status } as AxiosResponse);

test.each([
  [
    "the shop's own words",
    refusal({ fault: { message: "El correo no es válido." } }),
    "El correo no es válido.",
  ],
  ["an answer that is a text", refusal("Demasiados intentos"), "Demasiados intentos"],
  ["no page of a server in between", refusal("<html>502</html>"), "unknownError"],
  ["nothing that a server in trouble says", refusal({ fault: { message: "No route" } }, 500), "unknownError"],
  ["no plain text of such a server", refusal("Bad gateway", 502), "unknownError"],
  ["no silence about an unknown answer", refusal({ code: 7 }), "unknownError"],
  ["of a missing answer", new AxiosError("Network Error"), "Network request failed"],
])("it tells %s", (_what, error, text) => {
  const tell = jest.spyOn(ToastHelper, "error").mockImplementation();
  tellFault(error);
  // The shop's own words pass through `i18n.t` too, so the first rows rely on it giving back a
  // text that it has no translation for.
  expect(tell).toHaveBeenLastCalledWith(i18n.t(text));
});
