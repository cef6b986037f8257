/*
 * Runs getLocation against a mocked expo-location, where each row sets the services, the
 * permission and the position, and a spy on Toast.show catches what the shopper is told. The first
 * table covers the answers to the permission request, the second a reading that fails after
 * permission was granted. The mock for the last known position is given no value, so it yields
 * undefined and the position comes from getCurrentPositionAsync.
 */
import "../../../scripts/jest/spanish";
import * as location from "expo-location";
import { Platform } from "react-native";
import Toast from "react-native-toast-message";
import { getLocation } from "./getLocation";

jest.mock("expo-location", () => ({
  Accuracy: {},
  hasServicesEnabledAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  getLastKnownPositionAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
}));
const { hasServicesEnabledAsync, requestForegroundPermissionsAsync, getCurrentPositionAsync } = jest.mocked<
  Record<string, jest.Mock>
>(location as never);

const shown = jest.spyOn(Toast, "show").mockImplementation();
const told = () => shown.mock.lastCall?.[0].text1;
const here = { latitude: 19.4, longitude: -99.1 };

// Without the clearing, told() and the check for silence would see a toast of an earlier row.
beforeEach(() => {
  shown.mockClear();
  getCurrentPositionAsync?.mockReset().mockResolvedValue({ coords: here });
});

// Android rows are judged by canAskAgain, iOS rows by the status alone: "undetermined" there gives
// undefined without a word.
test.each([
  ["ios", true, "granted", true, here, undefined],
  ["ios", true, "denied", false, undefined, "Permiso de ubicación denegado"],
  ["ios", true, "undetermined", true, undefined, undefined],
  ["ios", false, "denied", false, undefined, /está desactivada/],
  ["android", true, "granted", true, here, undefined],
  ["android", true, "denied", true, undefined, /Permite el acceso/],
  ["android", true, "denied", false, undefined, /permiso de ubicación está desactivado/],
] as const)(
  "%s, location on: %p, permission %s, may ask again: %p",
  async (os, isOn, status, canAskAgain, position, text) => {
    jest.replaceProperty(Platform, "OS", os);
    hasServicesEnabledAsync?.mockResolvedValue(isOn);
    requestForegroundPermissionsAsync?.mockResolvedValue({ status, canAskAgain });
    expect(await getLocation()).toEqual(position);
    if (text) expect(told()).toMatch(text);
    else expect(shown).not.toHaveBeenCalled();
  },
);

test.each([
  [true, "No pudimos encontrar tu ubicación."],
  [false, /La ubicación está desactivada/],
])(
  "a position that can't be read is no refusal; with location on (%p) the app says why itself",
  async (isOn, text) => {
    jest.replaceProperty(Platform, "OS", "android");
    hasServicesEnabledAsync?.mockResolvedValue(isOn);
    // Android doesn't ask about the services before the permission, so isOn counts only after the
    // reading was rejected.
    requestForegroundPermissionsAsync?.mockResolvedValue({ status: "granted" });
    getCurrentPositionAsync?.mockRejectedValue(new Error("Location request failed"));
    expect(await getLocation()).toBeNull();
    expect(told()).toMatch(text);
  },
);
