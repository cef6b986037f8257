import { ImageManipulator } from "expo-image-manipulator";
import { requestMediaLibraryPermissionsAsync } from "expo-image-picker";
import { Platform } from "react-native";
import { photos } from "./photos";
import type { CropPicture } from "./photos.types";

jest.mock("expo-image-picker", () => ({
  requestMediaLibraryPermissionsAsync: jest.fn(),
  launchCameraAsync: async () => ({ assets: [{ uri: "file:///dress.jpg", mimeType: "image/jpeg" }] }),
}));
jest.mock("expo-document-picker", () => ({
  getDocumentAsync: async () => ({ assets: [{ uri: "file:///dress.heic" }] }),
}));
jest.mock("expo-image-manipulator", () => ({ ImageManipulator: { manipulate: jest.fn() }, SaveFormat: {} }));

test.each([
  ["all photos", { granted: true, accessPrivileges: "all" }, true],
  ["some photos", { granted: true, accessPrivileges: "limited" }, false],
  ["no photos", { granted: false, accessPrivileges: "none" }, false],
  ["nothing, for it fails", undefined, false],
])("a phone that gives the app %s", async (_, answer, mayUse) => {
  jest.mocked<() => unknown>(requestMediaLibraryPermissionsAsync).mockReturnValue(answer);
  expect(await photos.mayUse("file")).toBe(mayUse);
});

test("a file is searched with as the shopper crops it, or not at all", async () => {
  const saveAsync = async () => ({ base64: "cGFydA==" });
  const picture = { crop: jest.fn(), resize: () => picture, renderAsync: async () => whole };
  const whole = { width: 301, height: 200, saveAsync };
  picture.crop.mockReturnValue(picture);
  jest.mocked<(uri: string) => unknown>(ImageManipulator.manipulate).mockReturnValue(picture);

  expect(await photos.choose("file", async () => undefined)).toBeUndefined();
  const cropPicture: CropPicture = async () => ({ left: 0.5, top: 0.25, right: 1, bottom: 0.75 });
  expect(await photos.choose("file", cropPicture)).toBe("data:image/jpeg;base64,cGFydA==");
  expect(picture.crop.mock.calls).toEqual([[{ originX: 150, originY: 50, width: 151, height: 100 }]]);
});

test.each([
  ["ios", [[{ width: 1000 }]]],
  ["android", []],
] as const)(
  "on %s a photo is drawn anew, without what its file tells of the place; sizes: %p",
  async (os, sizes) => {
    jest.replaceProperty(Platform, "OS", os);
    const saveAsync = async () => ({ base64: "ZHJhd24=" });
    const picture = { resize: jest.fn(), renderAsync: async () => ({ saveAsync }) };
    picture.resize.mockReturnValue(picture);
    jest.mocked<(uri: string) => unknown>(ImageManipulator.manipulate).mockReturnValue(picture);

    expect(await photos.choose("camera", async () => undefined)).toBe("data:image/jpeg;base64,ZHJhd24=");
    expect(picture.resize.mock.calls).toEqual(sizes);
  },
);
