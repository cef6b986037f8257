/*
 * Drives the resume screen through its rendered web page: cards are chosen by clicking their
 * strip, and the outcome is read from what is shown or from the route a press led to. Each test
 * starts with a new sandbox, an emptied query cache and cleared stored data; `openHome` then signs
 * the customer in before it opens the screens. Faults must be added before the request that should
 * meet them, and a card changed after loading needs a refetch to be seen.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import { clearStoredData } from "@domain/session";
import { remoteConfig } from "@platform/remoteConfig";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { leftOut } from "../../../scripts/jest/leftOut";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { ResumeContainer } from "./ResumeContainer";

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
});
// `beforeEach` cleans up before a test, so the last one needs this to leave no cached queries
// behind.
afterAll(() => queryClient.clear());

async function openHome(customer: string) {
  await signIn(sandbox, customer);
  // The routes with null are there to be navigated to; the tests look at their name and params,
  // not at their content.
  openScreens({
    [Routes.Resume]: ResumeContainer,
    [Routes.CreditDetails]: null,
    [Routes.CreditPoints]: null,
    [Routes.Benefits]: null,
  });
}

/** The strip of a card, by which it is chosen. */
const strip = async (tier: string) => {
  const name = await screen.findByText(tier);
  return name.closest("[role=button]") as HTMLElement;
};
/** The tier of the card that lies over all others. */
const inFront = () => {
  // Pairs the text of each card band with the z-index of its nearest ancestor that has one inline.
  // Without such an ancestor the height is NaN, and the sort would mean nothing.
  const cards = screen.getAllByTestId(/^resume-.*-card$/).map((band) => {
    const layer = band.closest<HTMLElement>("[style*=z-index]");
    return { tier: band.textContent, height: Number(layer?.style.zIndex) };
  });
  // Ascending order puts the top layer last: of heights 1, 3 and 2, the card with 3 is returned.
  return cards.sort((one, other) => one.height - other.height).at(-1)?.tier;
};
/**
 * Waits for the element to appear, so it can follow directly on a step that still has to load or
 * render.
 */
const press = async (testId: string) => fireEvent.click(await screen.findByTestId(testId));
const current = () => navigationRef.getCurrentRoute();
const isShown = (testId: string) => screen.queryByTestId(testId) !== null;

const movements = "resume-activated-card-details-button";
const activation = "resume-not-activated-card-activate-card-button";
const lower = "resume-activated-card-see-details-or-go-to-shop-button";

test("what can be done follows the card in front", async () => {
  await openHome("ana");
  // The heaviest card: the only main one that works, and it has a refund.
  await press(lower);
  expect(current()).toMatchObject({ name: Routes.CreditPoints, params: { cardToken: "sc-vanta-4417" } });
  act(() => navigationRef.goBack());

  for (const [tier, shown] of [
    ["ORBEL", [movements, lower]],
    ["STANDARD", [activation]],
    ["TELLARO", [movements, lower]],
  ] as const) {
    fireEvent.click(await strip(tier));
    // `filter` keeps the order of this array, so the expected lists must follow it too. Comparing
    // the whole list also proves that the remaining buttons are gone: for STANDARD, just
    // `activation` may be left.
    await waitFor(() => expect([movements, activation, lower].filter(isShown)).toEqual(shown));
  }
  await press(movements);
  expect(current()).toMatchObject({
    name: Routes.CreditDetails,
    params: { card: { id: "sc-tellaro-6671" }, secondaryCards: [] },
  });
});

test("a refund without a day has no word of its end", async () => {
  sandbox.faults.add({ service: "graphql", spoil: leftOut("reimbursementExpiration") });
  await openHome("ana");
  // The refund has to be on screen first; on a screen that is still loading the missing date would
  // prove nothing.
  await screen.findByText("Reembolso");
  expect(screen.queryByText(/Fecha de Expiración/)).toBeNull();
});

test("benefits are those of the card that was chosen while it is there, and whoever uses another's card is offered one", async () => {
  await openHome("ana");
  await strip("VANTA");
  const another = "resume-need-another-card-request-button";
  // Each row holds the strip to click, the exact route params and whether another card is offered.
  // The rows run on one open screen, so the choice carries over: ORBEL is still chosen when the
  // loop ends, and the steps below build on that.
  for (const [chosen, params, isOffered] of [
    [undefined, { cardFranchise: "VANTA" }, false],
    ["Adicional", { cardFranchise: "MARVOSA", backButtonText: "Tarjeta * 7248" }, true],
    ["ORBEL", { cardFranchise: "ORBEL", backButtonText: "Tarjeta * 2806" }, false],
  ] as const) {
    if (chosen) fireEvent.click(await strip(chosen));
    await press("resume-benefits-button");
    expect(current()?.params).toEqual(params);
    act(() => navigationRef.goBack());
    await waitFor(() => expect(isShown(another)).toBe(isOffered));
  }

  const orbel = sandbox.world.cards.get("sc-orbel-2806", "abAna0001");
  // The chosen card leaves the customer's list. After the refetch the benefits must fall back to
  // VANTA, without a `backButtonText`, as they were before a choice was made.
  if (orbel) sandbox.world.cards.unlink(orbel);
  await act(() => queryClient.refetchQueries({ queryKey: ["credit"] }));
  await waitFor(() => expect(screen.queryByText("ORBEL")).toBeNull());
  await press("resume-benefits-button");
  expect(current()?.params).toEqual({ cardFranchise: "VANTA" });
});

test("the details shown are those of the card that lies in front, also when it took another's place", async () => {
  await openHome("ana");
  await strip("VANTA");
  const [vanta] = sandbox.world.cards.of("abAna0001");
  // Changes the first card in place, so that after the refetch its old id is gone and a new one
  // stands in the same position.
  if (vanta) Object.assign(vanta, { id: "sc-reissued", description: "VANTA NUEVA" });
  await act(() => queryClient.refetchQueries({ queryKey: ["credit"] }));
  await strip("VANTA NUEVA");
  await waitFor(() => expect(inFront()).toBe("VANTA NUEVA"));
  await press(movements);
  expect(current()).toMatchObject({ params: { card: { id: "sc-reissued" } } });
});

// 60 seconds is exactly the end of the wait, which still has 40 to go after 20. -86,400 puts the
// clock a full day before the stored moment, and the card must be turned on then as well.
test.each([
  ["a minute later", 60],
  ["after a clock that was ahead", -86_400],
])("a card that was just turned off waits before it can be turned on, %s", async (_, later) => {
  // Spying again on a method that is still spied gives the same mock, so its calls are cleared;
  // otherwise the count at the end could include the toast of the previous row.
  const toast = jest.spyOn(Toast, "show").mockClear().mockImplementation();
  const card = sandbox.world.cards.get("sc-orbel-2806", "abAna0001");
  const turnedOff = Math.floor(Date.now() / 1000);
  await remoteConfig.load({}, 0);
  await remoteConfig.fetch();
  setAsyncStorageItem(AsyncStorageKeys.cardsTurnedOffTimestamps, { "sc-orbel-2806": turnedOff });
  await openHome("ana");
  fireEvent.click(await strip("ORBEL"));
  const toggle = await screen.findByRole("button", { name: "Encender" });

  const pressAfter = (seconds: number) => {
    // The clock is replaced just for the click and restored at once, so that `waitFor` and the
    // requests run on real time. `turnedOff` is in seconds and `Date.now` in milliseconds, hence
    // the factor.
    const clock = jest.spyOn(Date, "now").mockReturnValue((turnedOff + seconds) * 1000);
    fireEvent.click(toggle);
    clock.mockRestore();
  };
  pressAfter(20);
  const text1 = "Necesitas esperar 40 segundos para volver a encender tu tarjeta";
  expect(toast).toHaveBeenCalledWith(expect.objectContaining({ text1 }));
  pressAfter(later);
  await waitFor(() => expect(card?.status).toBe("ACTIVE"));
  // Still one toast, from the press after 20 seconds: the second press got through without a
  // message.
  expect(toast).toHaveBeenCalledTimes(1);
});

test("a list that can't be had is no empty one, and another try brings the name too", async () => {
  // This fault is used up by the first request, so the retry gets the cards. The proxy fault has
  // no count and is cleared by hand before the retry; the name in the title then shows that the
  // retry asked for the customer as well.
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCards", status: 503, times: 1 });
  sandbox.faults.add({ service: "proxy", only: "/customers/", status: 503 });
  await openHome("ana");
  const retry = await screen.findByRole("button", { name: "Reintentar" });
  sandbox.faults.clear("proxy");
  fireEvent.click(retry);
  await strip("VANTA");
  await waitFor(() => expect(navigationRef.getCurrentOptions()).toMatchObject({ title: "Hola, Ana" }));
});
