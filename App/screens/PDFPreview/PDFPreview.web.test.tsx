/*
 * Opens a card statement from the sandbox in the preview screen and checks failure, retry and an
 * outdated token. A viewer titled "PDF" is the sign that the file was downloaded and handed over.
 */
import "../../../scripts/jest/spanish";
import { settings } from "@config/settings";
import { Routes } from "@routes/RootNavigation";
import { setToken } from "@storage/secure";
import { fireEvent, screen } from "@testing-library/react";
import { statementMonths } from "../../../sandbox/store/cardStatements";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { PDFPreviewContainer } from "./PDFPreviewContainer";

const card = "sc-vanta-4417";

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = openSandbox();
  jest.spyOn(console, "warn").mockImplementation();
  // Stubbed so that a downloaded file gets an address without a real object URL behind it.
  URL.createObjectURL = () => "about:blank#statement";
  URL.revokeObjectURL = () => {};
  await signIn(sandbox);
});

function openStatement() {
  const sample = sandbox.world.cards.get(card, "abAna0001");
  // Takes the first month the sandbox lists for this card, so the address asks for a statement it
  // offers.
  const [month] = sample ? statementMonths(sample, new Date()) : [];
  const uri = `${settings.functionsProduction}statement/v1/${card}/${month}`;
  openScreens(
    { [Routes.PDFPreview]: PDFPreviewContainer },
    { params: { uri, fileName: "estado-de-cuenta-mayo-2027.pdf" } },
  );
}

test("a statement that didn't come can be asked for again, and can't be shared until then", async () => {
  // Fails once, so pressing retry is what brings the file.
  sandbox.faults.add({ service: "files", status: 500, times: 1 });
  openStatement();
  const retry = await screen.findByRole("button", { name: "Reintentar" });
  expect(screen.getByRole("button", { name: "Compartir" })).toHaveProperty("disabled", true);
  fireEvent.click(retry);
  await screen.findByTitle("PDF");
  expect(screen.queryByRole("button", { name: "Reintentar" })).toBeNull();
});

test("a statement opens after the session has run out", async () => {
  // Replaces the token that signing in stored, so it must run after the setup and before the
  // download starts.
  await setToken("old");
  openStatement();
  await screen.findByTitle("PDF");
});
