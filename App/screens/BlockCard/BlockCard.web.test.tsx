/*
 * Walks through the whole report of a lost card against a sandbox, from the choice of reason to
 * the screen that closing leads to. Each case compares what the shopper reads with the card's
 * status in the sandbox.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import { clearStoredData } from "@domain/session";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { fireEvent, screen, waitFor } from "@testing-library/react";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { sampleCard } from "../../Components/CreditSection/stories/sampleCard";
import { BlockCardContainer } from "./BlockCardContainer";

let sandbox: Sandbox;

const press = async (name: string) => fireEvent.click(await screen.findByRole("button", { name }));

/**
 * The sandbox has to be open before signing in, which uses it. The query cache and the stored data
 * are emptied first, so nothing left by the case before can answer. CreditDetails lies directly
 * below BlockCard and Resume below that, so the two ways of closing end on different routes.
 */
async function openScreen(id: string) {
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
  await signIn(sandbox);
  openScreens(
    { [Routes.Resume]: null, [Routes.CreditDetails]: null, [Routes.BlockCard]: BlockCardContainer },
    {
      routes: [
        { name: Routes.Resume },
        { name: Routes.CreditDetails },
        { name: Routes.BlockCard, params: { card: { ...sampleCard, id } } },
      ],
    },
  );
}
afterAll(() => queryClient.clear());

test.each([
  ["sc-vanta-4417", /•••• 0008 se ha BLOQUEADo/, "BLOCKED", Routes.Resume],
  ["sc-standard-3590", /Se ha producido un error al bloquear/, "INACTIVE", Routes.CreditDetails],
])("the card %s is told to be blocked only when it is", async (id, text, status, next) => {
  await openScreen(id);
  fireEvent.click(await screen.findByRole("radio", { name: "Extravío" }));
  await press("Continuar");
  await screen.findByText(text);
  expect(sandbox.world.cards.get(id, "abAna0001")?.status).toBe(status);
  await press("Cerrar");
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(next));
});
