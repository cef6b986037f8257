/*
 * Renders one delivery entry per case and compares the whole text: a kind with a translation gives
 * title and text joined, an unknown or null kind gives the text alone.
 */
import "../../../scripts/jest/spanish";
import type { Product } from "@domain/product/Product";
import { render } from "@testing-library/react";
import { DeliveryTimes } from "./DeliveryTimes";

type Times = NonNullable<Product["averageDeliveryTime"]>;

test.each([
  ["HOMEDELIVERY", "Envío a domicilioMañana"],
  ["DRONE", "Mañana"],
  [null, "Mañana"],
])("a delivery of the kind %p is told as %p", (type, told) => {
  const times: Times = [{ __typename: "DeliveryTime", type, text: "Mañana" }];
  const { container } = render(<DeliveryTimes times={times} />);
  expect(container.textContent).toBe(told);
});
