/*
 * Renders the list once per table row and checks which of four known texts, and whether a progress
 * bar, end up on screen. Each row's props are spread after the shared texts, so a row can blank or
 * replace them. The findings are gathered in a fixed order, texts first and loader last, and the
 * expected arrays have to follow it.
 */
import "@locales/i18n";
import { render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { PaginatedList, type PaginatedListProps } from "./PaginatedList";

const texts = { emptyListText: "Nothing found", lastPageText: "That was all" };
const data = ["Dress"];

test.each<[string, PaginatedListProps<string>, string[]]>([
  ["first load", { loading: true, isLastPage: true }, ["loader"]],
  ["nothing found", {}, ["Nothing found"]],
  ["nothing found, nothing to say", { emptyListText: "" }, []],
  ["nothing found, on its last page", { isLastPage: true }, ["Nothing found"]],
  ["nothing there, page on its way", { fetching: true }, ["Nothing found"]],
  ["next page", { data, fetching: true }, ["Dress", "loader"]],
  ["last page, fetched again", { data, fetching: true, isLastPage: true }, ["Dress", "That was all"]],
  ["last page, loading", { data, loading: true, isLastPage: true }, ["Dress"]],
  ["the caller's own message", { ListEmptyComponent: <Text>Mine</Text> }, ["Mine"]],
])("%s", async (_, props, shown) => {
  render(<PaginatedList renderItem={({ item }) => <Text>{item}</Text>} {...texts} {...props} />);
  // Items may turn up after the first render, so rows with data wait for theirs before the
  // queries, which don't wait, look around.
  if (props.data) await screen.findByText("Dress");
  const found = ["Dress", "Nothing found", "That was all", "Mine"].filter((text) => screen.queryByText(text));
  if (screen.queryByRole("progressbar")) found.push("loader");
  expect(found).toEqual(shown);
});
