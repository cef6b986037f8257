/*
 * Calls the hook's functions with a mocked action sheet and a spied Linking, then compares the
 * address that was opened. On an iPhone the test plays the shopper: it takes the callback given to
 * the sheet and answers with an index. The first table leaves Platform.OS alone and so relies on
 * "ios" being the test default.
 */
import "@locales/i18n";
import { settings } from "@config/settings";
import { renderHook } from "@testing-library/react-native";
import { Linking, Platform } from "react-native";
import { useExternalMapApplications } from "./useExternalMapApplications";

const mockAsk = jest.fn();
jest.mock("@expo/react-native-action-sheet", () => ({
  useActionSheet: () => ({ showActionSheetWithOptions: mockAsk }),
}));

/**
 * The space, the "&" and the "é" show that the name is encoded.
 */
const PLACE = [19.43, -99.13, "Marvosa & Café"] as const;
const directions = `${settings.googleMapsWebDirectionsUrl}?api=1&travelmode=driving&dir_action=navigate&destination=19.43+-99.13`;

const opened = jest.spyOn(Linking, "openURL").mockResolvedValue();
// Rows that expect nothing to open read lastCall, which must not hold a call of the row before.
beforeEach(() => opened.mockClear());

// With Google the choices are 0 Apple, 1 Google, 2 cancel; without it, 1 is cancel.
test.each([
  ["the way with Google", true, "Direction", 1, directions],
  ["the way with Apple", true, "Direction", 0, "maps://app?daddr=19.43,-99.13"],
  [
    "the place with Google",
    true,
    "Location",
    1,
    "comgooglemaps://0,0?q=19.43,-99.13(Marvosa%20%26%20Caf%C3%A9)",
  ],
  ["nothing when Google isn't there", false, "Location", 1, undefined],
  ["nothing on cancel", true, "Location", 2, undefined],
] as const)("an iPhone asks first, then shows %s", async (_, hasGoogle, what, choice, url) => {
  jest.spyOn(Linking, "canOpenURL").mockResolvedValue(hasGoogle);
  const { result } = await renderHook(useExternalMapApplications);
  await result.current[`open${what}InExternalApp`](...PLACE);
  expect(opened).not.toHaveBeenCalled();

  const [{ options, cancelButtonIndex }, answer] = mockAsk.mock.lastCall;
  expect(cancelButtonIndex).toBe(options.length - 1);
  answer(choice);
  expect(opened.mock.lastCall?.[0]).toBe(url);
});

test("Android shows a place at once", async () => {
  jest.replaceProperty(Platform, "OS", "android");
  const { result } = await renderHook(useExternalMapApplications);
  await result.current.openLocationInExternalApp(...PLACE);
  expect(opened).toHaveBeenCalledWith("geo:0,0?q=19.43,-99.13(Marvosa%20%26%20Caf%C3%A9)");
});
