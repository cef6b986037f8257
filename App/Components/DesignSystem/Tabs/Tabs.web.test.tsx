import "@locales/i18n";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Text } from "../Text/Text";
import { Tabs } from "./Tabs";

const tabRoutes = ["Entrar", "Crear", "Ayuda"].map((title) => ({ key: title, title }));
/**
 * Shared by both tests and not cleared here: the exact calls expected in the first test count on
 * its running before the second.
 */
const onTabChange = jest.fn();
const tabs = (defaultIndex?: number) => (
  <Tabs
    tabRoutes={tabRoutes}
    defaultIndex={defaultIndex}
    onTabChange={onTabChange}
    renderScene={({ route }) => <Text>{`Página ${route.title}`}</Text>}
  />
);
const tab = (name: string) => screen.getByRole("tab", { name });
const selected = () => screen.getByRole("tab", { selected: true }).textContent;

/** The pager's scrolling, which the test's browser lacks. */
Element.prototype.scrollTo = function (this: Element, to: ScrollToOptions) {
  this.scrollLeft = to.left ?? 0;
  this.dispatchEvent(new Event("scroll"));
} as typeof Element.prototype.scrollTo;

test("a tab is chosen by press, key, swipe and by a new default, which is no change by the user", async () => {
  const { rerender } = render(tabs());
  // Lets timers that are already due run before the first look at the pages.
  await new Promise((laidOut) => setTimeout(laidOut));
  screen.getByText("Página Entrar");
  // A lazy page that has not been in sight has no content yet.
  expect(screen.queryByText("Página Crear")).toBeNull();

  fireEvent.click(tab("Crear"));
  // Pages stay mounted side by side; `inert` is what keeps the hidden ones out of reach.
  expect(screen.getByText("Página Crear").closest("[inert]")).toBeNull();
  expect(screen.getByText("Página Entrar").closest("[inert]")).not.toBeNull();

  fireEvent.keyDown(tab("Crear"), { key: "ArrowRight" });
  expect(selected()).toBe("Ayuda");
  expect(document.activeElement).toBe(tab("Ayuda"));

  // The element that scrolls is two levels above the tab panel; another nesting in the pager would
  // break this path.
  const strip = screen.getByText("Página Ayuda").closest('[role="tabpanel"]')?.parentElement?.parentElement;
  strip?.scrollTo({ left: 0 });
  await waitFor(() => expect(selected()).toBe("Entrar"));
  // Press, arrow key and swipe give one call each, with the index of the new tab.
  expect(onTabChange.mock.calls).toEqual([[1], [2], [0]]);

  rerender(tabs(0));
  expect(selected()).toBe("Entrar");
  rerender(tabs(1));
  expect(selected()).toBe("Crear");
  // Still three: the new default moved the selection without telling the parent.
  expect(onTabChange).toHaveBeenCalledTimes(3);
});

test("a turn that a busy device begins late leads to its page all the same", async () => {
  render(tabs());
  await new Promise((laidOut) => setTimeout(laidOut));
  jest.spyOn(Element.prototype, "scrollTo").mockImplementationOnce(function (this: Element) {
    this.dispatchEvent(new Event("scroll"));
  });
  fireEvent.click(tab("Crear"));
  await new Promise((rested) => setTimeout(rested, 100));

  expect(selected()).toBe("Crear");
  const panel = screen.getByRole("tabpanel", { name: "Crear" });
  // The first `scrollTo` moved nothing, so an offset above 0 shows that the pager tried once more.
  expect(panel.parentElement?.parentElement?.scrollLeft).toBeGreaterThan(0);
});
