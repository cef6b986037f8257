/*
 * Tests on a phone which permission answers let the app use photos, and how a chosen photo becomes
 * the picture to search with. Pickers and image manipulator are mocked, so the results show what
 * `photos` asks of them: the crop in pixels, the resizing and the data address.
 */
import { ImageManipulator } from "expo-image-manipulator";
import { requestMediaLibraryPermissionsAsync } from "expo-image-picker";
import { Platform } from "react-native";
import { photos } from "./photos";
import type { PicturePart } from "./photos.types";

jest.mock("expo-image-picker", () => ({
  requestMediaLibraryPermissionsAsync: jest.fn(),
  launchCameraAsync: async () => ({ assets: [{ uri: "file:///dress.jpg" }] }),
  launchImageLibraryAsync: async () => ({ assets: [{ uri: "file:///dress.heic" }] }),
}));
jest.mock("expo-document-picker", () => ({
  getDocumentAsync: async () => ({ assets: [{ uri: "file:///dress.heic" }] }),
}));
jest.mock("expo-image-manipulator", () => ({ ImageManipulator: { manipulate: jest.fn() }, SaveFormat: {} }));

// Access to some photos counts as none. In the last case the request answers `undefined`, which
// can't be taken apart, and that must end as a refusal, not as an error.
test.each([
  ["all photos", { granted: true, accessPrivileges: "all" }, true],
  ["some photos", { granted: true, accessPrivileges: "limited" }, false],
  ["no photos", { granted: false, accessPrivileges: "none" }, false],
  ["nothing, for it fails", undefined, false],
])("a phone that gives the app %s", async (_, answer, mayUse) => {
  jest.mocked<() => unknown>(requestMediaLibraryPermissionsAsync).mockReturnValue(answer);
  expect(await photos.mayUse("file")).toBe(mayUse);
});

/**
 * Edges as shares of the picture's width and height, from 0 to 1.
 */
const part: PicturePart = { left: 0.5, top: 0.25, right: 1, bottom: 0.75 };

test.each([
  ["camera", "ios", [[{ width: 1000 }]]],
  ["image-gallery", "ios", [[{ width: 1000 }]]],
  ["file", "ios", [[{ width: 1000 }]]],
  ["camera", "android", []],
  ["file", "android", []],
] as const)(
  "a photo of the %s, on %s, is searched with as the shopper crops it, or not at all; sizes: %p",
  async (source, os, sizes) => {
    jest.replaceProperty(Platform, "OS", os);
    const saveAsync = async () => ({ base64: "cGFydA==" });
    // The odd width tests the rounding: half of 301 is 150.5, so the crop starts at 150 and takes
    // the remaining 151 pixels, without passing the edge.
    const whole = { width: 301, height: 200, saveAsync };
    const picture = { crop: jest.fn(), resize: jest.fn(), renderAsync: async () => whole };
    picture.crop.mockReturnValue(picture);
    jest.mocked<(uri: string) => unknown>(ImageManipulator.manipulate).mockReturnValue(picture);

    // Without a part from the shopper there is no picture, and nothing is cropped.
    expect(await photos.choose(source, async () => undefined)).toBeUndefined();
    expect(await photos.choose(source, async () => part)).toBe("data:image/jpeg;base64,cGFydA==");
    // One crop after two choices. From top to bottom it goes from 0.25 × 200 = 50 to 0.75 × 200 =
    // 150, a height of 100.
    expect(picture.crop.mock.calls).toEqual([[{ originX: 150, originY: 50, width: 151, height: 100 }]]);
    // On iOS one resizing to a width of 1000 is expected, on Android none.
    expect(picture.resize.mock.calls).toEqual(sizes);
  },
);
