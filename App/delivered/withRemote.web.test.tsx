/*
 * Renders a component made by withRemote inside a provider whose resolver answers with signed
 * code. The local version has to show first, and the delivered one after the answer has arrived.
 */
import { render, screen } from "@testing-library/react";
import * as react from "react";
import { Text } from "react-native";
import { signedCode } from "../../sandbox/servers/content/signedCode";
import { createWorld } from "../../sandbox/world";
import { RemoteProvider } from "./RemoteProvider";
import { withRemote } from "./withRemote";

/**
 * The provider's dependenciesMap supplies "react" under the name asked for here.
 */
const code = `define(["exports", "react"], (exports, React) => {
  exports.default = ({ name, remoteProps }) => React.createElement("b", null, remoteProps.greeting, name);
});`;

test("delivered code takes a local component's place, with its properties", async () => {
  const answer = signedCode(createWorld("http://localhost"), "Greeting", code);
  const componentResolver = jest.fn(async () => answer);
  const Greeting = withRemote(({ name }: { name: string }) => <Text>{name}</Text>)("Greeting", {
    greeting: "Hola, ",
  });
  render(
    <RemoteProvider dependenciesMap={{ react }} componentResolver={componentResolver}>
      <Greeting name="Ana" />
    </RemoteProvider>,
  );
  expect(screen.getByText("Ana")).toBeTruthy();
  // The local version has neither a b element nor the greeting, so both prove that delivered code
  // drew this, with props and remoteProps.
  expect((await screen.findByText("Hola, Ana")).tagName).toBe("B");
  expect(componentResolver.mock.calls).toEqual([["Greeting"]]);
});
