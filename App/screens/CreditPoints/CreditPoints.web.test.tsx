/*
 * Opens the points screen against the sandbox server and checks what it shows when figures fail to
 * load or are missing, and which card it settles on. Faults and changes to the sandbox's cards
 * come before openPoints, so that the first load already meets them. The query client and the
 * Apollo store outlive a test and are emptied before each, or figures of an earlier sandbox could
 * be shown.
 */
import "../../../scripts/jest/spanish";
import { apolloClient } from "@domain/graphql/client";
import { queryClient } from "@domain/queryClient";
import { platformOS } from "@lib/utils/platformOS";
import { Routes } from "@routes/RootNavigation";
import { fireEvent, screen, waitFor } from "@testing-library/react";
import { leftOut } from "../../../scripts/jest/leftOut";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { PointsContainer } from "./PointsContainer";

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await apolloClient.clearStore();
  await signIn(sandbox);
});
afterAll(() => queryClient.clear());

const openPoints = (cardToken?: string) =>
  openScreens({ [Routes.CreditPoints]: PointsContainer }, { params: { cardToken } });

test("points that can't be had aren't shown as none", async () => {
  // Fails once only, so the same request succeeds when the holder retries.
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCardDetails", status: 503, times: 1 });
  openPoints("sc-vanta-4417");
  const retry = await screen.findByRole("button", { name: "Reintentar" });
  expect(screen.queryByText("Puntos por compras")).toBeNull();
  // The total comes with the card and not with its details, so it stays although they failed.
  screen.getByText("15,842.00");
  fireEvent.click(retry);
  await screen.findByText("11,089.00");
});

test("no points are worth $0, and what they are worth may be unknown", async () => {
  const card = sandbox.world.cards.of("abAna0001").find(({ id }) => id === "sc-vanta-4417");
  if (card) Object.assign(card, { points: 0, reimbursement: { ...card.reimbursement, amount: 0 } });
  sandbox.faults.add({ service: "graphql", spoil: leftOut("purchasePointsAmount") });
  openPoints("sc-vanta-4417");
  await screen.findByText("Puntos por compras");
  const worth = screen.getAllByText("MXN", { exact: false, selector: "div > div > *" });
  // Just two amounts: the worth of the purchase points, which the answer lacks, must not turn up
  // as a third one of $0.
  expect(worth.map(({ parentElement }) => parentElement?.textContent)).toEqual(["$0.00 MXN", "$0 MXN"]);
});

test("what isn't known of a refund leaves no gap in a sentence", async () => {
  sandbox.faults.add({ service: "graphql", spoil: leftOut("reimbursementPercentage") });
  openPoints("sc-vanta-4417");
  await screen.findByText("11,089.00");
  screen.getByText(/^Vencen: /);
  expect(screen.queryByText(/reembolso anual/)).toBeNull();
});

test("another's card can be seen but not chosen, and the card that the wheel shows is the one that counts", async () => {
  openPoints("sc-vanta-4425");
  fireEvent.click(await screen.findByRole("button", { name: "Tarjeta *4425" }));
  const offered = [...(await screen.findByTestId("droplist")).querySelectorAll("option")];
  // The choice is built from the sandbox's own cards: those with a parentId and those that are
  // blocked are left out.
  expect(offered.map(({ textContent }) => textContent)).toEqual(
    sandbox.world.cards
      .of("abAna0001")
      .filter(({ parentId, status }) => !parentId && status !== "BLOCKED")
      .map(({ number }) => `Tarjeta *${number.slice(-4)}`),
  );
  // Nobody turned the wheel. As 4425 isn't among its options it shows 4417, and that is the card
  // to be taken.
  fireEvent.click(screen.getByText("Listo"));
  await screen.findByRole("button", { name: "Tarjeta *4417" });
});

test("without a card to show, as from a link, it shows the first", async () => {
  openPoints();
  await screen.findByRole("button", { name: "Tarjeta *4417" });
  await screen.findByText("11,089.00");
});

test("Android's list of cards closes with the back key, and the points stay", async () => {
  openPoints("sc-vanta-4417");
  const selector = await screen.findByRole("button", { name: "Tarjeta *4417" });
  // The property's type allows only false here, hence the cast.
  jest.replaceProperty(platformOS, "isAndroid", true as false);
  fireEvent.click(selector);
  await screen.findByRole("button", { name: "Tarjeta *2806" });
  // Escape stands for the back key; it must close the list without leaving the screen.
  fireEvent.keyUp(window, { key: "Escape" });
  await waitFor(() => expect(screen.queryByRole("button", { name: "Tarjeta *2806" })).toBeNull());
  screen.getByRole("button", { name: "Tarjeta *4417" });
});
