/*
 * Opens the voucher screen on content that a sandbox gives out. The sandbox has to be prepared
 * before open is called, because the screen asks for its content as soon as it is there. open also
 * empties the query cache, or an earlier test's vouchers could be shown.
 */
import "../../../scripts/jest/spanish";
import { BagProvider } from "@domain/bag";
import { queryClient } from "@domain/queryClient";
import { Routes } from "@routes/RootNavigation";
import { fireEvent, screen } from "@testing-library/react";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { VoucherContainer } from "./VoucherContainer";

function open() {
  queryClient.clear();
  openScreens({ [Routes.Voucher]: VoucherContainer }, { Around: BagProvider });
}

// Each inner array holds the arguments of one run, so [[]] passes a single empty list.
test.each([[[]], [{ id: "1" }], ["pronto"]])("vouchers given as %p are none", async (vouchers) => {
  openSandbox().world.screens.set("Voucher", { vouchers });
  open();
  await screen.findByText("You don’t have any voucher");
});

test("vouchers need no more than their pictures", async () => {
  // React reports missing keys through console.error, so the spy notices when vouchers without ids
  // are listed without a key.
  const errors = jest.spyOn(console, "error");
  openSandbox().world.screens.set("Voucher", { vouchers: [{ image: "a.png" }, { image: "b.png" }] });
  open();
  expect(await screen.findAllByRole("link")).toHaveLength(2);
  expect(errors).not.toHaveBeenCalled();
});

test("vouchers that don't arrive aren't none: they come with another try", async () => {
  openSandbox().faults.add({ service: "content", only: "Voucher", status: 503, times: 1 });
  open();
  fireEvent.click(await screen.findByRole("button", { name: "Reintentar" }));
  await screen.findByRole("link", { name: "10% en toda tu bolsa" });
});
