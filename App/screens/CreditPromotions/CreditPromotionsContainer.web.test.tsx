/*
 * Opens the promotions screen with a stored preview of a moment years ago, closes the preview, and
 * checks both the banners and what is stored. Storage is the way in and the evidence: it is
 * written before the screen opens and read again after the press.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import { Routes } from "@routes/RootNavigation";
import { ConfigurationStorageKeys, getStringConfigurationItem, setConfigurationItem } from "@storage";
import { fireEvent, screen } from "@testing-library/react";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { CreditPromotionsContainer } from "./CreditPromotionsContainer";

const preview = {
  isAppetize: true,
  isPublished: true,
  isArchived: false,
  appId: "marvosa",
  timezone: "America/Mexico_City",
  timezoneOffset: 360,
};
const storedPreview = () => JSON.parse(getStringConfigurationItem(ConfigurationStorageKeys.Appetize) ?? "{}");

test("a preview shows what is on at its moment; its end brings back today", async () => {
  openSandbox();
  const past = Date.now() - 5 * 365 * 86_400_000;
  setConfigurationItem(ConfigurationStorageKeys.Appetize, { ...preview, timeOverride: past });
  // Emptied so that the content is asked for under the preview set above, not taken from an
  // earlier answer.
  queryClient.clear();
  openScreens({ [Routes.CreditPromotions]: CreditPromotionsContainer });
  await screen.findByText("Estamos preparando algo nuevo para ti.");
  fireEvent.click(screen.getByRole("button", { name: "Cerrar" }));
  await screen.findByRole("button", { name: /18 meses/ });
  expect(screen.queryByText("Preview")).toBeNull();
  expect(storedPreview()).toMatchObject({ isAppetize: false, appId: "marvosa" });
  // The override isn't removed at the end: it moves to within a minute of now.
  expect(Date.now() - storedPreview().timeOverride).toBeLessThan(60_000);
});
