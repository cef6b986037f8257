/*
 * Drives the sheet through its ref against a sandbox server and checks both the texts shown and
 * the number of requests. Each test begins signed in, with emptied caches and storage and a
 * freshly rendered sheet. Sample cards are overridden with the id and status a case needs; what
 * the sheet is told and what the server holds may differ on purpose.
 */
import "../../../scripts/jest/spanish";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { queryClient } from "@domain/queryClient";
import { clearStoredData } from "@domain/session";
import { records } from "@platform/records";
import { onlineManager } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import Toast from "react-native-toast-message";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { PhoneScreen } from "../../../scripts/jest/PhoneScreen";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { sampleCard } from "./stories/sampleCard";
import { ToggleCardSheet, type ToggleCardSheetHandle } from "./ToggleCardSheet";

let sandbox: Sandbox;
const sheet = createRef<ToggleCardSheetHandle>();
/**
 * Each mutate leaves one entry in the mutation cache, which beforeEach empties, so the count
 * starts from zero in each test.
 */
const requests = () => queryClient.getMutationCache().getAll().length;
const press = async (name: string) => fireEvent.click(await screen.findByRole("button", { name }));

async function open(card: Partial<MarvosaCard>) {
  act(() => sheet.current?.open({ ...sampleCard, ...card }));
  await screen.findByRole("dialog");
}

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  // The question in the first test depends on storage without the mark that a start leaves behind.
  await clearStoredData();
  await signIn(sandbox);
  render(
    <AppProviders>
      <PhoneScreen>
        <ToggleCardSheet ref={sheet} />
      </PhoneScreen>
    </AppProviders>,
  );
});
// Cached entries can hold timers, which might keep Jest from ending.
afterAll(() => queryClient.clear());

test("the first card is turned off after a question, the next at once; two taps count as one", async () => {
  // Keeps the request under way long enough for the text about its progress to be found.
  sandbox.faults.add({ service: "graphql", only: "ToggleCard", delay: 100 });
  const diego = { id: "sc-vanta-4425", cardNumber: "6048 3100 5276 4425", ownerFirstName: "Diego" };
  await open({ ...diego, ownerLastName: "Torres", cardType: "ADDITIONAL" });
  await screen.findByText("Se apagará tu tarjeta adicional terminada en *4425 de Diego Torres");
  expect(requests()).toBe(0);
  const confirm = await screen.findByRole("button", { name: "Confirmar" });
  // Both clicks come without an await between them, so the second meets a request that is still
  // running.
  fireEvent.click(confirm);
  fireEvent.click(confirm);
  await screen.findByText("Estamos apagando tu tarjeta terminada en *4425 de Diego Torres");
  await screen.findByText("Tu tarjeta ha sido apagada");
  screen.getByText("•••• 4425");
  expect(requests()).toBe(1);
  expect(records.events.at(-1)?.params).toMatchObject({ screen_name: "tu tarjeta ha sido apagada" });

  const next = { id: "sc-vanta-4417", cardNumber: "6048 3100 5276 4417" };
  // The mark is stored by now, so opening alone starts the request, and opening again must not add
  // one: two cards, two requests in all.
  await open(next);
  await open(next);
  await screen.findByText("Estamos apagando tu tarjeta terminada en *4417");
  await screen.findByText("Tu tarjeta ha sido apagada");
  expect(requests()).toBe(2);
});

test("a refusal shows the server's code, and another try", async () => {
  await open({ id: "sc-marvosa-9153", cardStatus: "FROZEN" }); // blocked meanwhile
  await screen.findByText("CARD_ERR_002");
  await screen.findByText("LO SENTIMOS, NO PUDIMOS ENCENDER TU TARJETA");
  // The sheet believed the card frozen while the server held it blocked, hence the refusal.
  // Changing the server's side lets the same request succeed on the second try.
  const blocked = sandbox.world.cards.get("sc-marvosa-9153", "abAna0001");
  if (blocked) blocked.status = "FROZEN";
  await press("Reintentar");
  await screen.findByText("Tu tarjeta ha sido encendida");
});

test("without a network nothing is sent, and the question is about what will be done", async () => {
  const toast = jest.spyOn(Toast, "show").mockImplementation();
  // The manager is shared by everything that uses the library, so it has to be set online again
  // below.
  onlineManager.setOnline(false);
  await open({ id: "sc-orbel-2806", cardStatus: "FROZEN" });
  expect(toast).toHaveBeenCalledWith(expect.objectContaining({ type: "error" }));
  expect(requests()).toBe(0);
  // A frozen card would normally start without a question. Here the start was given up, so the
  // question does show, and it must not be the one about turning off.
  expect(screen.queryByText("Apagar Tarjeta")).toBeNull();
  onlineManager.setOnline(true);
  await press("Confirmar");
  await screen.findByText("Tu tarjeta ha sido encendida");
});
