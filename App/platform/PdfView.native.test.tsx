/*
 * Renders PdfView under each system's name and compares the address that reaches the native
 * component.
 */
import { render, screen } from "@testing-library/react-native";
import { Platform } from "react-native";
import { PdfView } from "./PdfView";

// A plain string renders as a host element, whose props can be read.
jest.mock("react-native-pdf-renderer", () => "PdfRendererView");

test.each([
  ["android", "file:///data/Estado de cuenta.pdf"],
  ["ios", "file:///data/Estado%20de%20cuenta.pdf"],
] as const)("a file with blanks in its name is found on %s", async (system, source) => {
  jest.replaceProperty(Platform, "OS", system);
  await render(<PdfView uri="file:///data/Estado%20de%20cuenta.pdf" />);
  expect(screen.toJSON()?.props.source).toBe(source);
});
