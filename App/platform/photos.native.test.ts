import { requestMediaLibraryPermissionsAsync } from "expo-image-picker";
import { photos } from "./photos";

jest.mock("expo-image-picker", () => ({ requestMediaLibraryPermissionsAsync: jest.fn() }));

test.each([
  ["all photos", { granted: true, accessPrivileges: "all" }, true],
  ["some photos", { granted: true, accessPrivileges: "limited" }, false],
  ["no photos", { granted: false, accessPrivileges: "none" }, false],
  ["nothing, for it fails", undefined, false],
])("a phone that gives the app %s", async (_, answer, mayUse) => {
  jest.mocked<() => unknown>(requestMediaLibraryPermissionsAsync).mockReturnValue(answer);
  expect(await photos.mayUse("file")).toBe(mayUse);
});
