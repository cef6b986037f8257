/*
 * Runs the benefits and detail screens together against a sandbox whose remote content each test
 * sets. The tests cover the way from a tier to one of its benefits, which items are accepted, and
 * the retry after content that can't be used.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import texts from "@locales/es.json";
import { navigationRef, Routes } from "@routes/RootNavigation";
import type { RouteParams } from "@routes/routeParams";
import { fireEvent, screen } from "@testing-library/react";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { BenefitsContainer } from "./BenefitsContainer";
import { DetailContainer } from "./DetailContainer";

function open(params?: RouteParams["Benefits"]) {
  // Must come before the screens open, or content cached by an earlier test could be shown instead
  // of this one's.
  queryClient.clear();
  openScreens({ [Routes.Benefits]: BenefitsContainer, [Routes.BenefitsDetail]: DetailContainer }, { params });
}

const press = async (name: string) => fireEvent.click(await screen.findByText(name));
/**
 * The extra field `more` stands for anything the content may add; the first test expects it to
 * reach the detail screen untouched.
 */
const section = (title: string) => ({ navigationItems: [{ title, bannerLocation: "nowhere", more: 1 }] });

test("shows the tier of the holder's card, then the tier that is pressed, and opens a benefit", async () => {
  const benefitsNavigationList = {
    "card-benefit-orbel": section("Uno"),
    "card-benefit-marvosa": section("Dos"),
  };
  openSandbox().world.screens.set("CreditBenefitsNavigation", { benefitsData: [{ benefitsNavigationList }] });
  // ORBEL selects the section with "Uno"; pressing the Marvosa card then brings up "Dos".
  open({ cardFranchise: "ORBEL" });
  await screen.findByText("Uno");
  await press(texts["credit.benefits.cardMarvosa"]);
  await press("Dos");
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: Routes.BenefitsDetail,
    params: { data: { title: "Dos", bannerLocation: "nowhere", more: 1 }, backTitle: "Beneficios" },
  });
  // No banners are set up for "nowhere", and the detail screen shows this text in their place.
  await screen.findByText("Estamos preparando algo nuevo para ti.");
});

test("a benefit needs a title that is a text, and no more", async () => {
  // The first item is dropped because its title is a number. The second has no bannerLocation and
  // is kept, and can be opened.
  const section = { navigationItems: [{ title: 5, bannerLocation: "five" }, { title: "Uno" }] };
  const benefitsNavigationList = { "card-benefit-vanta": section };
  openSandbox().world.screens.set("CreditBenefitsNavigation", { benefitsData: [{ benefitsNavigationList }] });
  // Without params the Vanta section is the one shown, which is why the items are put there.
  open();
  await screen.findByText("Uno");
  expect(screen.queryByText("5")).toBeNull();
  await press("Uno");
  await screen.findByText("Estamos preparando algo nuevo para ti.");
});

test.each([
  ["a failure", undefined],
  ["content without a list", { benefitsData: [{}] }],
  ["content that isn't a list", { benefitsData: "pronto" }],
])("after %s there is another try", async (_, content) => {
  const { faults, world } = openSandbox();
  // The fault answers once with 503, so the retry gets through; the other two cases succeed as
  // requests but carry no list.
  if (content) world.screens.set("CreditBenefitsNavigation", content);
  else faults.add({ service: "content", only: "CreditBenefitsNavigation", status: 503, times: 1 });
  open();
  const retry = await screen.findByText("Reintentar");
  // The unusable content has to go before the press, or the retry would fetch it again.
  world.screens.delete("CreditBenefitsNavigation");
  fireEvent.click(retry);
  await screen.findByText("Beneficios Vanta");
});
