/*
 * Checks how a place in the app switches between its local component and one delivered by the
 * content server. Tests publish code to the sandboxed server, render the place and compare the
 * text of the whole page with what should stand there. The query cache and the list of reported
 * errors outlive a test, so both are emptied before each one. Refreshes are started by hand, by
 * refetching all queries.
 */
import { RemoteProvider } from "@delivered/RemoteProvider";
import { queryClient } from "@domain/queryClient";
import { records } from "@platform/records";
import { QueryClientProvider } from "@tanstack/react-query";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import * as react from "react";
import * as native from "react-native";
import { publishComponent } from "../../../sandbox/servers/content/components";
import { contentFaults } from "../../../sandbox/servers/content/signedCode";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { RemoteComponent } from "./RemoteComponent";

const { Text } = native;
const PATH = "Components/ActionSheet";
/**
 * The whole message, as it must appear among the reported errors.
 */
const REFUSED = 'Delivered code for "Components/ActionSheet" was refused.';

let sandbox: Sandbox;
beforeEach(() => {
  sandbox = openSandbox();
  queryClient.clear();
  // Emptied in place, because the same array is read later through records.
  records.errors.length = 0;
  jest.spyOn(console, "warn").mockImplementation(); // reports to the crash monitor
});

/**
 * Wraps an expression into a module that exports it as default and knows createElement and Text.
 * The expression is evaluated when the module runs, so one that throws fails the loading and not
 * the rendering.
 */
const publish = (component: string) =>
  publishComponent(
    sandbox.world,
    PATH,
    `define(["exports", "react", "react-native"], (exports, { createElement }, { Text }) => {
      exports.default = ${component};
    });`,
  );

/**
 * The given properties come last and can replace the path and the fallback.
 */
const open = (props = {}) =>
  render(
    <QueryClientProvider client={queryClient}>
      <RemoteProvider dependenciesMap={{ react, "react-native": native }}>
        <RemoteComponent path={PATH} fallback={<Text>Local</Text>} {...props} />
      </RemoteProvider>
    </QueryClientProvider>,
  );

/**
 * The text of the whole page, so a leftover of the other component would show up in the
 * comparison.
 */
const text = () => document.body.textContent;
const refetch = () => queryClient.refetchQueries();

test("the delivered component takes the local one's place, with the host's properties and reference", async () => {
  publish("({ ref, title, onPress }) => createElement(Text, { ref, onPress }, title)");
  const onPress = jest.fn();
  const ref = react.createRef<HTMLElement>();
  open({ title: "Entregado", onPress, ref });
  // Checked straight after the render, before the server's answer: until then the fallback stands
  // there.
  expect(screen.getByText("Local")).toBeTruthy();
  fireEvent.click(await screen.findByText("Entregado"));
  expect(onPress).toHaveBeenCalled();
  expect(ref.current?.textContent).toBe("Entregado");
  expect(screen.queryByText("Local")).toBeNull();
});

test("a component waits for modules that are still to come", async () => {
  const asked = jest.fn();
  // Lacks "react-native", which the published code asks for. The same object is passed at both
  // renders and filled in between.
  const modules = { react };
  const draw = (loadMissing?: () => void) => (
    <QueryClientProvider client={queryClient}>
      <RemoteProvider dependenciesMap={modules} loadMissing={loadMissing}>
        <RemoteComponent path={PATH} fallback={<Text>Local</Text>} />
      </RemoteProvider>
    </QueryClientProvider>
  );
  publish("() => createElement(Text, null, 'Entregado')");
  const { rerender } = render(draw(asked));
  // The provider asks for what is missing, and the local component stays until it is there.
  await waitFor(() => expect(asked).toHaveBeenCalled());
  expect(text()).toBe("Local");
  Object.assign(modules, { "react-native": native });
  rerender(draw());
  // Checked without waiting: once the modules are complete, the rerender itself shows the
  // delivered component.
  expect(text()).toBe("Entregado");
});

const messages = () => records.errors.map((error) => (error as Error).message);

test("changed code doesn't run: the local component stays, and the refusal is reported", async () => {
  publish("() => createElement(Text, null, 'Entregado')");
  // The server now hands out code that was changed after it was published.
  contentFaults(sandbox.world).tamperedComponents = true;
  open();
  // Exactly one report is expected, not one for each render.
  await waitFor(() => expect(messages()).toEqual([REFUSED]));
  expect(text()).toBe("Local");
});

test("a place that the server leaves empty keeps its local component, which is no error", async () => {
  // Given an error fallback on purpose: an empty answer is a success, so the ordinary fallback
  // must be the one that shows.
  open({ fallbackError: <Text>Sin red</Text> });
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(text()).toBe("Local");
  expect(messages()).toEqual([]);
});

test("code that was taken back doesn't come back with an old answer", async () => {
  // A path of its own, apart from the one the other tests publish to.
  const path = "Components/CreditSection/CardLost";
  const code = `define(["exports"], (exports) => { exports.default = () => "Entregado"; });`;
  // Publishes the code under a revision and has the app fetch it at once.
  const answer = async (code: string, revision: number) => {
    publishComponent(sandbox.world, path, code, revision);
    await refetch();
  };
  publishComponent(sandbox.world, path, code, 1);
  open({ path });
  await waitFor(() => expect(text()).toBe("Entregado"));
  // Empty code with a higher revision takes the component back; that is a valid answer and reports
  // nothing.
  await answer("", 2);
  await waitFor(() => expect(text()).toBe("Local"));
  expect(messages()).toEqual([]);
  // The same code that ran before is refused now, because its revision 1 is lower than the 2
  // already seen.
  await answer(code, 1);
  await waitFor(() => expect(messages()).toEqual([`Delivered code for "${path}" was refused.`]));
  expect(text()).toBe("Local");
});

test("a refresh that fails puts the local component back until the next one that succeeds", async () => {
  publish("() => createElement(Text, null, 'Entregado')");
  // With something of its own to show on an error, the place drops the delivered code although the
  // query still holds it.
  open({ fallbackError: <Text>Sin red</Text> });
  await screen.findByText("Entregado");
  sandbox.faults.add({ service: "content", status: 503 });
  await refetch();
  // The error fallback wins over the ordinary one, which is also given here.
  await waitFor(() => expect(text()).toBe("Sin red"));
  sandbox.faults.clear();
  await refetch();
  await waitFor(() => expect(text()).toBe("Entregado"));
});

test("where the app has nothing of its own, a refresh that fails takes nothing away", async () => {
  publish("() => createElement(Text, null, 'Entregado')");
  // Neither fallback is set, so a failure leaves nothing to put in the delivered component's place
  // and the earlier data stays in use.
  open({ fallback: undefined });
  await screen.findByText("Entregado");
  sandbox.faults.add({ service: "content", status: 503 });
  await refetch();
  // Makes sure that the refresh did fail; otherwise the unchanged text would prove nothing.
  expect(queryClient.getQueryState(["get-component", PATH])?.status).toBe("error");
  expect(text()).toBe("Entregado");
});

const OOPS = "🚨 Oops! Something wrong with this component";

// The first export throws when rendered, the second while the module runs, and the third is an
// element where a component is expected, which leaves the place blank.
test.each([
  ["fails to render", "() => { throw new Error('broken'); }", OOPS],
  ["fails to load", "(() => { throw new Error('broken'); })()", OOPS],
  ["is no component", "createElement(Text)", ""],
])("delivered code whose export %s shows so in its place", async (_, component, shown) => {
  jest.spyOn(console, "error").mockImplementation(); // React tells of it
  publish(component);
  open();
  await waitFor(() => expect(text()).toBe(shown));
  // The function that the delivered module calls must not stay behind as a global, even when the
  // module throws.
  expect(globalThis).not.toHaveProperty("define");

  publish("() => createElement(Text, null, 'Entregado')");
  await refetch();
  // Sound code replaces the blank place, but the error message stays although new code has come:
  // an empty expected text turns into "Entregado", the other is kept.
  await waitFor(() => expect(text()).toBe(shown || "Entregado"));
});
