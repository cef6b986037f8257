/*
 * Checks the three benefits components through their default exports, by the Spanish text that
 * ends up on the page. Comparing the text of the whole body also catches anything that shouldn't
 * be there.
 */
import "../../../../scripts/jest/spanish";
import { fireEvent, render, screen } from "@testing-library/react";
import { AppProviders } from "../../../../scripts/jest/AppProviders";
import { openSandbox } from "../../../../scripts/jest/sandbox";
import type { BenefitNavigationItem } from "./benefits.types";
import CardListSection from "./CardListSection";
import CreditBenefitsHeaderContent from "./CreditBenefitsHeaderContent";
import CreditBenefitsNavigationContent from "./CreditBenefitsNavigationContent";

// The void drops the return value, so Jest has nothing to wait for here.
beforeEach(() => void openSandbox());

const text = () => document.body.textContent;

// Heading and text run together because textContent puts nothing between elements.
test.each([
  [undefined, "BeneficiosDisfruta de los beneficios de tu Tarjeta Marvosa"],
  ["ORBEL", "BeneficiosNecesitas un total en compras mayor a $70,000 para llegar al siguiente nivel"],
  ["MARVOSA", "Beneficios"],
])("the heading for the tier %s", (cardFranchise, shown) => {
  render(<CreditBenefitsHeaderContent cardFranchise={cardFranchise} />, { wrapper: AppProviders });
  expect(text()).toBe(shown);
});

// "TELLARO" isn't among the tiers, so it shows the fallback to the first tile.
test.each([
  ["MARVOSA", "Tarjeta Marvosa"],
  ["TELLARO", "Tarjeta Vanta"],
])("the tier %s starts at the tile %s; a press moves on", (cardFranchise, first) => {
  const onPressCard = jest.fn();
  render(<CardListSection {...{ cardFranchise, onPressCard }} />, { wrapper: AppProviders });
  // getByRole throws unless exactly one radio is checked, so this also proves that a press
  // unchecks the former tile.
  const checked = () => screen.getByRole("radio", { checked: true }).textContent;
  expect(checked()).toMatch(new RegExp(first, "i"));
  fireEvent.click(screen.getByText("Tarjeta orbel"));
  expect(checked()).toBe("Tarjeta orbel");
  expect(onPressCard.mock.calls).toEqual([["card-benefit-orbel"]]);
});

test("a tier's benefits: no row without a text, no heading without a title, a notice that stays closed", () => {
  const discount: BenefitNavigationItem = { title: "Descuentos", bannerLocation: "discounts", more: 1 };
  // The cast lets a number through as a title; its row must not show up.
  const nameless = { title: 7, bannerLocation: "" } as unknown as BenefitNavigationItem;
  const benefitsNavigationList = {
    full: { sectionTitle: "Para ti", navigationItems: [discount, nameless], advertisement: "Aviso" },
    bare: { navigationItems: [], advertisement: "Otro aviso" },
  };
  const onPressBenefit = jest.fn();
  const list = (sectionKey: string) => (
    <CreditBenefitsNavigationContent
      benefitsData={{ benefitsNavigationList }}
      sectionKey={sectionKey}
      onPressBenefit={onPressBenefit}
    />
  );
  const { rerender } = render(list("full"), { wrapper: AppProviders });
  expect(text()).toBe("Para tiDescuentosAviso");
  fireEvent.click(screen.getByText("Descuentos"));
  expect(onPressBenefit).toHaveBeenCalledWith(discount);

  // A rerender keeps the mounted list and its state. That is why the notice closed under "bare"
  // must still be missing when "full" comes back.
  rerender(list("bare"));
  expect(text()).toBe("Otro aviso");
  fireEvent.click(screen.getByRole("button", { name: "Cerrar" }));
  rerender(list("full"));
  expect(text()).toBe("Para tiDescuentos");
});
