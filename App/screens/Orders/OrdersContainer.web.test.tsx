/*
 * Runs the order history against the sandbox's customers: paging, filtering, incomplete data,
 * failure and the guest's redirect. Tests edit a customer's orders in the sandbox before opening
 * the screen, then compare the cards on the page with the "Has visto" line. Stored data and the
 * query cache are cleared before each test, since both would carry one customer over to the next.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import { clearStoredData } from "@domain/session";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import { leftOut } from "../../../scripts/jest/leftOut";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { OrdersContainer } from "./OrdersContainer";

let sandbox: Sandbox;

/**
 * Counts from the opening of the sandbox, so the first load is included.
 */
const requests = () => sandbox.faults.requests("proxy", "/orders").length;
const press = async (name: string) => fireEvent.click(await screen.findByRole("button", { name }));
const mark = (name: string) => fireEvent.click(screen.getByRole("radio", { name }));
const cards = () => screen.queryAllByRole("group").length;
/**
 * Checks the counter's text and the number of cards together, so neither can be right alone.
 */
const shows = (count: number, of: number) =>
  waitFor(() => {
    expect(screen.getByText(/Has visto/).textContent).toBe(`Has visto ${count} de ${of} pedidos`);
    expect(cards()).toBe(count);
  });

/**
 * Without a customer the app is marked as a guest's. Main is registered without a screen so that
 * leaving the list has somewhere to go.
 */
async function openOrders(customer?: string) {
  if (customer) await signIn(sandbox, customer);
  else setAsyncStorageItem(AsyncStorageKeys.isGuest, true);
  openScreens({ [Routes.Orders]: OrdersContainer, [Routes.Main]: null });
}

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
});

test("the history grows page by page, without what failed, and keeps its place while nothing is new", async () => {
  await openOrders("ana");
  await shows(4, 12);
  await press("Carga más");
  await shows(8, 12);
  await act(() => queryClient.refetchQueries({ queryKey: ["orders"] }));
  // First load, second page and refetch together come to two requests.
  expect(requests()).toBe(2);
  await press("Carga más");
  await shows(12, 12);
  expect(screen.queryByRole("button", { name: "Carga más" })).toBeNull();

  const [latest] = sandbox.world.orders.of("abAna0001");
  // A failed order drops out of the total, 12 to 11, and the change takes the list back to its
  // first page of 4.
  if (latest) latest.status = "failed";
  await act(() => queryClient.refetchQueries({ queryKey: ["orders"] }));
  await shows(4, 11);
});

test("a filter counts once it is confirmed, and an empty one can be changed", async () => {
  // Of three orders two now fall in 2020 and the latest in 2021, so the filter "2020" must give 2.
  for (const order of sandbox.world.orders.of("abBruno0002").slice(1))
    order.creation_date = "2020-05-05T16:00:00.000Z";
  const [latest] = sandbox.world.orders.of("abBruno0002");
  if (latest) latest.creation_date = "2021-05-05T16:00:00.000Z";
  await openOrders("bruno");
  await press("Todos los pedidos");
  mark("2020");
  // Escape closes the sheet unconfirmed, so the list still shows 3 of 3. The mark itself survives:
  // reopening and pressing OK applies 2020.
  fireEvent.keyDown(document.body, { key: "Escape" });
  await shows(3, 3);
  await press("Todos los pedidos");
  await press("OK");
  await shows(2, 2);

  await press("2020");
  mark("Últimos 6 Meses");
  await press("OK");
  await screen.findByText("No hiciste pedidos en este periodo.");
  // Names match by case: the picker says "meses" where the sheet's option says "Meses".
  await press("Últimos 6 meses");
  mark("Todos Los Pedidos");
  await press("OK");
  await shows(3, 3);
});

test("an order shows its pictures and its total without the ids of its lines", async () => {
  const [latest] = sandbox.world.orders.of("abBruno0002");
  if (latest) latest.order_total = 4447.5;
  sandbox.faults.add({
    service: "proxy",
    only: "/orders",
    spoil: leftOut("item_id", "product_id", "quantity"),
  });
  await openOrders("bruno");
  await screen.findByText("$4,447.50");
  expect(screen.getAllByTestId("orders-list-order-section-image-container")).toHaveLength(4);
});

test("a history that can't be had isn't an empty one", async () => {
  // Fails once, so the retry reaches Carla's history, which is empty and offers shopping instead.
  sandbox.faults.add({ service: "proxy", only: "/orders", status: 500, times: 1 });
  await openOrders("carla");
  await press("Reintentar");
  await press("EMPIEZA A COMPRAR");
  // Array lengths must match too, so this also proves that the orders screen has left the stack.
  expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: Routes.Main }]);
});

test("a guest is led to the sign-in", async () => {
  await openOrders();
  await waitFor(() =>
    expect(navigationRef.getRootState()?.routes).toMatchObject([
      {
        name: Routes.Main,
        params: { screen: Routes.AccountNavigation, params: { params: { showLoginModal: true } } },
      },
    ]),
  );
  // The redirect happens without asking the server for orders.
  expect(requests()).toBe(0);
});
