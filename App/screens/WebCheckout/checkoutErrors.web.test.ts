/*
 * Runs the observer script in jsdom against markup that its selector matches, and reads what it
 * posts back through checkoutErrorIn.
 */
import { waitFor } from "@testing-library/react";
import { checkoutErrorIn, errorObserver } from "./checkoutErrors";

test("the page tells its first error once, when it has a text and is uncovered", async () => {
  const told: string[] = [];
  Object.assign(window, { ReactNativeWebView: { postMessage: (text: string) => told.push(text) } });
  document.body.innerHTML = `<main id="checkout-main"><div><div class="l-checkout-content col-sm-7">
    <div class="b-alert m-error error-message-alert" hidden><p> </p></div></div></div></main>`;
  const box = document.querySelector(".b-alert") as HTMLElement;
  const line = document.querySelector("p") as HTMLElement;
  // Mutation observers report in a microtask, which comes before any timeout, so the observer has
  // run once this resolves.
  const changesSeen = () => new Promise((resolve) => setTimeout(resolve));
  new Function(errorObserver)();

  box.hidden = false; // still only a space
  await changesSeen();
  // Changes only child nodes, not an attribute, so nothing may be told yet.
  line.textContent = " Tu banco rechazó el pago. ";
  await changesSeen();
  expect(told).toEqual([]);

  // Hiding the box is a changed attribute as well, and now there is a text to tell, trimmed of its
  // spaces.
  box.hidden = true;
  await waitFor(() => expect(told.map(checkoutErrorIn)).toEqual(["Tu banco rechazó el pago."]));
  box.hidden = false;
  await changesSeen();
  expect(told).toHaveLength(1);
});

test.each(["injectCSS", "", "null", '"text"', '{"error":true}', '{"checkoutErrorMessage":""}'])(
  "the message %p is no error of the checkout",
  (message) => expect(checkoutErrorIn(message)).toBeUndefined(),
);
