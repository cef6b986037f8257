/*
 * Runs the help topics and a topic's page on the web against the sandbox's content. The first test
 * makes each of the two requests fail once and tries again; the second puts a help list of its own
 * in place.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import { Routes } from "@routes/RootNavigation";
import type { RouteParams } from "@routes/routeParams";
import { fireEvent, screen } from "@testing-library/react";
import { DeliveredCode } from "../../../scripts/jest/DeliveredCode";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { HelpContainer } from "./HelpContainer";
import { HelpDetailContainer } from "./HelpDetailContainer";

/**
 * The cache is cleared first, or a list from the test before could be shown without a request.
 */
function open(params?: RouteParams["Help"]) {
  queryClient.clear();
  openScreens(
    { [Routes.Help]: HelpContainer, [Routes.HelpDetail]: HelpDetailContainer },
    { params, Around: DeliveredCode },
  );
}

const retry = async () => fireEvent.click(await screen.findByRole("button", { name: "Reintentar" }));

test("the topics and a topic's page each offer another try when they don't arrive", async () => {
  const { faults } = openSandbox();
  // With times at 1 the first request fails and the second try gets through.
  faults.add({ service: "content", only: "Help", status: 503, times: 1 });
  open();
  await retry();
  const topic = await screen.findByRole("link", { name: "Pagar mi tarjeta" });
  expect(screen.getByRole("heading", { name: "¿Cómo te ayudamos?" })).toBeTruthy();

  // Added after the topics have come, so it meets the topic's page.
  faults.add({ service: "content", only: "remote-component", status: 503, times: 1 });
  fireEvent.click(topic);
  await retry();
  await screen.findByText("¿Cuándo se refleja?");
});

test("a topic without a label has no row; opened as questions the screen is named so", async () => {
  // Two entries, of which one has a label: one link is expected.
  const data = [{ remoteComponentPath: "a" }, { label: "faqs", remoteComponentPath: "b" }];
  const helpList = { title: "credit.help.title", description: "credit.help.choose", data };
  openSandbox().world.screens.set("Help", { helpList });
  // asFAQs takes the place of the title in helpList, so the heading differs from the one
  // delivered.
  open({ asFAQs: true });
  await screen.findByRole("heading", { name: "Preguntas frecuentes" });
  expect(screen.getAllByRole("link")).toHaveLength(1);
});
