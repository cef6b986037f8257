/*
 * Checks what `inBoundary` does when a screen fails to draw and when a card screen is covered. The
 * first test draws a form and, above it, a product whose answer is null: the product fails, the
 * form keeps its text, and a retry draws the new answer. The second ends the card session while a
 * balance lies below another screen.
 */
import { apolloClient } from "@domain/graphql/client";
import { GetProductDocument } from "@domain/graphql/documents.generated";
import "@domain/session";
import { delay } from "@lib/pure/promises";
import i18n from "@locales/i18n";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { useQuery } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Text, TextInput } from "react-native";
import { sampleIds } from "../../sandbox/store/catalogue/sampleIds.ts";
import { AppProviders } from "../../scripts/jest/AppProviders";
import { openScreens } from "../../scripts/jest/openScreens";
import { PhoneScreen } from "../../scripts/jest/PhoneScreen";
import { openSandbox } from "../../scripts/jest/sandbox";
import { inBoundary } from "./ScreenBoundary";

const variables = { input: { id: sampleIds.plain } };
const loadProduct = () =>
  apolloClient.query({ query: GetProductDocument, variables, fetchPolicy: "no-cache" });

function Form() {
  const { isSuccess } = useQuery({ queryKey: ["form"], queryFn: loadProduct });
  return isSuccess ? <TextInput aria-label="Nombre" /> : null;
}

/**
 * The query succeeds with null, which isn't undefined, so `Product` reads `name` of null and
 * throws while it is drawn.
 */
let answer: { name: string } | null = null;
const navigation = { dispatch() {} };

function Product() {
  const { data } = useQuery({ queryKey: ["product"], queryFn: async () => answer });
  return data === undefined ? null : <Text>{(data as { name: string }).name}</Text>;
}

test("a screen that can't be drawn is tried with a new answer, and takes nothing from the one below", async () => {
  // React logs an error that a boundary catches; here it is expected.
  jest.spyOn(console, "error").mockImplementation();
  jest.spyOn(console, "warn").mockImplementation();
  openSandbox();
  const screens = (isProductOpen: boolean) => (
    <PhoneScreen>
      <Form />
      {isProductOpen &&
        inBoundary({ children: <Product />, options: {}, route: { name: "PDP" }, navigation })}
    </PhoneScreen>
  );
  const { rerender } = render(screens(false), { wrapper: AppProviders });
  fireEvent.change(await screen.findByLabelText("Nombre"), { target: { value: "Anastasia" } });

  rerender(screens(true));
  const retry = await screen.findByText(i18n.t("retry"));
  // The boundary forgets the answers in a timer after the failure. A retry before that would find
  // the same null and fail again.
  await act(() => delay(100)); // nobody taps faster
  // `Form` draws its field only while its query has succeeded. Had its answer been dropped too,
  // the field would have been mounted anew, without the text.
  expect(screen.getByLabelText<HTMLInputElement>("Nombre").value).toBe("Anastasia");
  answer = { name: "Vestido" };
  fireEvent.click(retry);
  await screen.findByText("Vestido");
});

const Balance = () => <Text>$18,450.75</Text>;

test("a card that is covered when its session ends can't be seen below, not even under a finger", async () => {
  openScreens(
    { Resume: Balance, CardMovements: null },
    { routes: [{ name: "Resume" }, { name: "CardMovements" }] },
  );
  // Covered, but still drawn: `CoveredCard` hides its content only once the flag is false.
  expect(screen.queryByText("$18,450.75")).toBeTruthy();
  act(() => setAsyncStorageItem(AsyncStorageKeys.creditLoggedIn, false));
  expect(screen.queryByText("$18,450.75")).toBeNull();
});
