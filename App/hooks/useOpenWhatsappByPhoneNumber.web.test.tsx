/*
 * Calls each hotline's hook with window.open mocked and compares the address that it was given
 * with the configured chat address plus number and text.
 */
import { settings } from "@config/settings";
import i18n from "@locales/i18n";
import { renderHook } from "@testing-library/react";
import * as hotlines from "./useOpenWhatsappByPhoneNumber";

const open = jest.spyOn(window, "open").mockReturnValue(null);

const options = { message: "Hola", messageTranslationKey: "greeting" };

// The text is expected URL-encoded: the space of the greeting becomes %20 and its í becomes
// %C3%AD.
test.each([
  [() => hotlines.useOpenHotlineWhatsapp(), "5215550000001", "no message"],
  [() => hotlines.useOpenHotlineWhatsapp(options), "5215550000001?text=Buen%20d%C3%ADa", "a text's key wins"],
  [() => hotlines.useOpenHotlineWhatsapp({ phoneNumber: "52155" }), "52155", "another number"],
  [() => hotlines.useOpenHotlineProtectionWhatsapp(), "5215550000002", "the card's protection"],
])("%s opens the chat %p: %s", async (useAction, chat) => {
  // The texts must be there before the hook renders, because it reads number and greeting while
  // rendering.
  i18n.addResourceBundle("es", "translation", {
    hotlinePhoneNumber: "5215550000001",
    hotlineProtectionPhoneNumber: "5215550000002",
    greeting: "Buen día",
  });
  await i18n.changeLanguage("es");
  await renderHook(useAction).result.current();
  expect(open.mock.lastCall?.[0]).toBe(settings.whatsappChat + chat);
});
