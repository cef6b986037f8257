/*
 * Renders the options screen with different remote configurations and checks the caption of the
 * contact tile and the address it opens. The expected texts and the hotline are read from the
 * locale file, so a new wording there doesn't break the cases.
 */
import { settings } from "@config/settings";
import { queryClient } from "@domain/queryClient";
import texts from "@locales/es.json";
import i18n from "@locales/i18n";
import { Routes } from "@routes/RootNavigation";
import { fireEvent, screen } from "@testing-library/react";
import { Linking } from "react-native";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { MoreOptionsContainer } from "./MoreOptionsContainer";

// The greeting is added for the last case, whose whatsappMessage names a translation key and not
// the text itself.
i18n.addResourceBundle("es", "translation", { ...texts, greeting: "Hola" }, true);
void i18n.changeLanguage("es");

const hotline = texts.hotlinePhoneNumber;
const chat = texts["credit.other.btnCall"];
const call = texts["credit.resume.hotLine"];

// The second row shows that a WhatsApp number alone changes nothing: without useWhatsapp the tile
// still calls.
test.each([
  [{}, call, `tel:${hotline}`],
  [{ phoneNumber: "5511112222", whatsappNumber: "52155" }, call, "tel:5511112222"],
  [{ useWhatsapp: true }, chat, settings.whatsappChat + hotline],
  [
    { useWhatsapp: true, whatsappNumber: "52155", whatsappMessage: "greeting" },
    chat,
    `${settings.whatsappChat}52155?text=Hola`,
  ],
])("with %p the contact tile reads %p and opens %s", async (configuration, caption, address) => {
  const open = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  openSandbox().world.screens.set("MoreOptions", { configuration });
  // Drops cached answers, else a case could be shown the configuration of the one before it.
  queryClient.clear();
  openScreens({ [Routes.CreditMore]: MoreOptionsContainer });
  await screen.findByRole("button", { name: caption });
  // The same caption stands there while the settings are on their way.
  await new Promise((resolve) => setTimeout(resolve, 100));
  fireEvent.click(screen.getByRole("button", { name: caption }));
  expect(open.mock.lastCall).toEqual([address]);
});
