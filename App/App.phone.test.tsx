/*
 * Runs the whole app from its entry point against a sandbox and walks through it as a customer
 * would, by visible texts and test IDs. Each test starts with a new sandbox and cleared storage,
 * prepares what it needs, and only then draws the app. The helpers wait for the screen to catch
 * up, so steps can follow one another without pauses. Both journeys end at a web page: one checks
 * its address, the other plays the page's part and sends a message back.
 */
import { clearStoredData } from "@domain/session";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { type ComponentType, createElement } from "react";
import { AppRegistry } from "react-native";
import { openSandbox, type Sandbox } from "../scripts/jest/sandbox";
import { signIn } from "../scripts/jest/signIn";

/**
 * The spy must be in place before the entry point runs, so that one is loaded with require: an
 * import would be hoisted above this line.
 */
const register = jest.spyOn(AppRegistry, "registerComponent");
require("../index");

let sandbox: Sandbox;

/**
 * The second argument of the first registration is a function that returns the root component.
 */
const start = () => render(createElement(register.mock.calls[0]?.[1]() as ComponentType));

/** Screens below may show the same text: the topmost is meant, as soon as it can be pressed. */
async function press(...texts: string[]) {
  for (const text of texts) {
    // getAllByText throws while the text is missing, and the expectation throws while it is
    // disabled; either way waitFor tries again.
    const button = await waitFor(() => {
      const found = screen.getAllByText(text).at(-1);
      expect(found).toBeEnabled();
      return found as NonNullable<typeof found>;
    });
    await fireEvent.press(button);
  }
}
const type = async (field: string, text: string) =>
  fireEvent.changeText(await screen.findByTestId(field), text);

/** The web page in view. */
const findPage = () =>
  waitFor(() => {
    const page = screen.container.queryAll((view) => view.type === "RNCWebView").at(-1);
    if (!page) throw new Error("There is no web page.");
    return page;
  });

beforeEach(async () => {
  sandbox = openSandbox();
  await clearStoredData();
});

test("a guest finds a product, chooses a size, buys it and signs in to pay", async () => {
  await start();
  await press("Categorías", "Mujer", "Ropa", "Vestidos", "Vestido midi Alborada", "M", "Añadir a la bolsa");
  await press("Ver bolsa", "Ir a pagar");
  await type("email-input-field", "ana@marvosa.test");
  await type("password-input-field", "Marvosa#2027");
  await press("Iniciar sesión");
  expect((await findPage()).props.source.uri).toMatch(/\/Checkout-Begin$/);
});

test("a card holder looks at a card and pays it once", async () => {
  // The array itself is kept, not a copy, so the payment made later shows up in it.
  const { transactions = [] } = sandbox.world.cards.byNumber("6048310052764417") ?? {};
  const known = transactions.length;
  await signIn(sandbox);
  // Stored before the start, so the app finds the card session open; it runs for 300,000 ms, five
  // minutes from now.
  setAsyncStorageItem(AsyncStorageKeys.creditLoggedIn, true);
  setAsyncStorageItem(AsyncStorageKeys.creditLoggedInUntil, Date.now() + 300_000);
  await start();
  await press("Tarjeta", "Consulta de movimientos");
  await screen.findByText("Movimientos recientes");

  await press("Pagar", "•••• 4417", "Otra cantidad");
  await type("payment-free-amount", "1450.75");
  await press("Continuar");
  await type("payment-saved-card-cvv-input", "123");
  await press("Continuar", "Pagar Tarjeta Marvosa");

  const bank = await findPage(); // where the customer approves it
  // The approval has to be in the sandbox before the page's message tells the app to go on.
  for (const payment of sandbox.world.cards.payments.values()) payment.challenge = "approved";
  const data = JSON.stringify({ result: "SUCCESS" });
  await fireEvent(bank, "message", { nativeEvent: { data, url: "about:blank" } });

  await screen.findByText("Pago correcto");
  // New entries come first: with 3 known and 4 now, slice(0, -3) leaves just the new one. The card
  // needs at least one earlier entry, as slice(0, -0) is empty.
  expect(transactions.slice(0, -known)).toMatchObject([{ type: "CREDIT", amount: 1450.75 }]);
});
