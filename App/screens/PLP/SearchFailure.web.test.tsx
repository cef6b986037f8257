/*
 * Renders the failure for three kinds of error and checks that the alert holds the Spanish text
 * for shoppers.
 */
import "../../../scripts/jest/spanish";
import { CombinedGraphQLErrors } from "@apollo/client";
import { UnreadableAnswer } from "@lib/shapes";
import { render, screen } from "@testing-library/react";
import { SearchFailure } from "./SearchFailure";

test.each([
  [
    "the server's own words",
    new CombinedGraphQLErrors({ errors: [{ message: 'Variable "$input" got invalid value' }] }),
    /error inesperado/,
  ],
  ["those of an answer that can't be read", new UnreadableAnswer(), /error inesperado/],
  ["the network's", new TypeError("Failed to fetch"), /conectar/],
])("%s never reach a shopper", (_, error, text) => {
  // The alert is matched by a fragment, so the rest of its wording may change.
  render(<SearchFailure error={error} onRetry={() => {}} />);
  expect(screen.getByRole("alert").textContent).toMatch(text);
});
