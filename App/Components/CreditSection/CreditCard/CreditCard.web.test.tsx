/*
 * Renders the card on the web within the app's providers and checks what can be read, pressed and
 * logged. The tests go through the public component, so choice of face, number row, owner's name
 * and band are checked together. Most of them rerender the same tree with other props, which shows
 * what state survives a change of card and what doesn't.
 */
import "../../../../scripts/jest/spanish";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { clearStoredData } from "@domain/session";
import { records } from "@platform/records";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import type { ComponentProps } from "react";
import Toast from "react-native-toast-message";
import { AppProviders } from "../../../../scripts/jest/AppProviders";
import { openSandbox, type Sandbox } from "../../../../scripts/jest/sandbox";
import { signIn } from "../../../../scripts/jest/signIn";
import { sampleCard } from "../stories/sampleCard";
import { CreditCard } from ".";

let sandbox: Sandbox;
// Tests share this module's state, so each one starts with its own sandbox and no recorded events.
// The array is emptied in place because the recorder holds the same one.
beforeEach(() => {
  sandbox = openSandbox();
  records.events.length = 0;
});
afterAll(clearStoredData);

type Props = Omit<ComponentProps<typeof CreditCard>, "cardData"> & { card?: Partial<MarvosaCard> };
/**
 * Fields given in card replace those of the sample; the rest stay. A rerender that changes only
 * props keeps the component's state, unless the card's id changes.
 */
const element = ({ card, ...props }: Props) => (
  <AppProviders>
    <CreditCard cardData={{ ...sampleCard, ...card }} {...props} />
  </AppProviders>
);
/**
 * Takes in all text of the page, even what is transparent. A row hidden by opacity alone still
 * counts as present here.
 */
const text = () => document.body.textContent ?? "";
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

// The last column is a picture's file name for an active card and the status word for the others.
// "vanta" and "PLASTICO VANTA" are there to pin down that the tier is matched as a whole and by
// case.
test.each([
  ["ACTIVE", "ORBEL", "orbel"],
  ["ACTIVE", "TELLARO", "orbel"],
  ["ACTIVE", "VANTA", "vanta"],
  ["ACTIVE", "STANDARD", "marvosa"],
  ["ACTIVE", "vanta", "marvosa"],
  ["ACTIVE", "PLASTICO VANTA", "marvosa"],
  ["FROZEN", "VANTA", "Apagada"],
  ["INACTIVE", "ORBEL", "Inactiva"],
  ["BLOCKED", "VANTA", "Bloqueada"],
  ["EXPIRED", "ORBEL", "Expirada"],
] as const)("a card that is %s, of the tier %s, looks like this: %s", async (cardStatus, variant, look) => {
  render(element({ variant, card: { cardStatus } }));
  if (cardStatus === "ACTIVE") {
    // The picture's address comes from remote content and may arrive after the first render.
    await waitFor(() => expect(document.querySelector("img")?.src).toContain(`/card/${look}.png`));
    expect(text()).toContain("$6,400.00");
  } else {
    expect(text()).toContain(look);
    expect(text()).not.toContain("6,400");
  }
});

test("a balance that isn't known has no figure", () => {
  // A null amount must leave the label in place without a sign or a zero that could be taken for a
  // real balance.
  render(element({ card: { creditAvailableAmount: null, totalBalance: null } }));
  expect(text()).toContain("Saldo utilizado");
  expect(text()).not.toContain("$");
});

test("the number is hidden until it is asked for, and again on the next card and when the app is left", () => {
  const { rerender } = render(element({}));
  // The masked form holds none of the leading digits, so "6048" in the page means that the full
  // number is drawn.
  expect(text()).not.toContain("6048");
  press("Mostrar el número de tarjeta");
  expect(text()).toContain("6048 0000 0000 0008");
  // The new id is a new key for the face, which is mounted afresh with its number hidden. With the
  // same id the number would stay in view.
  rerender(element({ card: { id: "another", cardNumber: "6048 1111 1111 1111" } }));
  expect(text()).not.toContain("6048");

  press("Mostrar el número de tarjeta");
  expect(text()).toContain("6048 1111");
  // On the web AppState follows the page's visibility, so a hidden page is reported as a change
  // away from "active".
  const visibility = jest.spyOn(document, "visibilityState", "get").mockReturnValue("hidden");
  fireEvent(document, new Event("visibilitychange"));
  expect(text()).not.toContain("6048");
  // Put back, or later tests would run in a page that counts as hidden.
  visibility.mockRestore();
});

test("the number can be copied while it is hidden, and no event tells it", async () => {
  const writeText = jest.fn(async () => {});
  // Expo's clipboard writes through the navigator on the web, so this mock receives the text.
  Object.assign(navigator, { clipboard: { writeText } });
  const toast = jest.spyOn(Toast, "show").mockImplementation();
  render(element({}));
  press("Copiar el número de tarjeta");
  // The toast comes after the awaited write, so once it is shown the write can be checked.
  await waitFor(() => expect(toast).toHaveBeenCalled());
  expect(writeText).toHaveBeenCalledWith("6048 0000 0000 0008");
  press("Mostrar el número de tarjeta");
  press("Ocultar el número de tarjeta");
  expect(records.events.map(({ params }) => params.interaction_name)).toEqual([
    "copiar en el portapapeles numero de tarjeta",
    "ver numero de tarjeta",
    "ocultar numero de tarjeta",
  ]);
  // Searches whole events, not just their names, for the last four digits.
  expect(JSON.stringify(records.events)).not.toMatch(/0008/);
});

test("the owner's name takes the balances' place; each card shows its own", async () => {
  await signIn(sandbox);
  const { rerender } = render(element({ isShowOwnerName: true, card: { id: "sc-vanta-4417" } }));
  await screen.findByText("Ana Lucía Torres");
  // This is the used balance, whose row is replaced by the name. The available one is only made
  // transparent, so its figure would still be found.
  expect(text()).not.toContain("1,320");

  // Only the details query fails from here on, so the second card can't get a name of its own.
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCardDetails", status: 500 });
  rerender(element({ isShowOwnerName: true, card: { id: "sc-vanta-4425" } }));
  // Checked at once, before any answer: the first owner's name must not linger on the second card.
  expect(text()).not.toContain("Ana");
  // One request for each card. Waiting for the second proves that the balances below are shown
  // although the name was asked for.
  await waitFor(() => expect(sandbox.faults.requests("graphql", "GetMarvosaCardDetails")).toHaveLength(2));
  expect(text()).toContain("1,320");
});

test.each(["ACTIVE", "FROZEN", "EXPIRED"] as const)(
  "the band of an %s card selects it, and tells whether it lies in front",
  (cardStatus) => {
    const onChangeSelectedCard = jest.fn();
    const { rerender } = render(element({ onChangeSelectedCard, card: { cardStatus } }));
    // The masked number lies below the band, in the part that becomes inert when the card is
    // covered. No inert ancestor means that it can be reached.
    const isHeard = () => !screen.getByText(sampleCard.maskedCardNumber ?? "").closest("[inert]");
    fireEvent.click(screen.getByRole("button", { name: /PLASTICO VANTA/, expanded: true }));
    expect(onChangeSelectedCard).toHaveBeenCalledWith(sampleCard.id);
    expect(isHeard()).toBe(true);

    rerender(element({ onChangeSelectedCard, card: { cardStatus }, isCovered: true }));
    screen.getByRole("button", { name: /PLASTICO VANTA/, expanded: false });
    expect(isHeard()).toBe(false);
    // Without a handler the band loses its role, so no button is found.
    rerender(element({ card: { cardStatus } }));
    expect(screen.queryByRole("button", { name: /PLASTICO/ })).toBeNull();
  },
);
