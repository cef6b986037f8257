/*
 * Checks what the helper hands to the toast library and what it reports. The spy on `Toast.show`
 * and `records.events` are both emptied before each test, but what the helper remembers of screens
 * and messages lives on from one test to the next. The test that expects no screen yet must
 * therefore run before any other that calls `showEarlyToast`.
 */
import { records } from "@platform/records";
import Toast from "react-native-toast-message";
import ToastHelper, {
  hideError,
  hideWithScreen,
  showEarlyToast,
  tellAboveSheet,
  tellOnScreen,
} from "./ToastHelper";

const show = jest.spyOn(Toast, "show");
beforeEach(() => {
  show.mockClear();
  // Emptied in place, since the reporting side fills this same array.
  records.events.length = 0;
});

test.each(["", null, undefined, 42, { message: "No" }])("no toast for %j", (text) => {
  ToastHelper.error(text);
  expect(show).not.toHaveBeenCalled();
  expect(records.events).toEqual([]);
});

test("an error shows whole and is reported short", () => {
  // 11 characters 14 times make 154, more than the 100 that a report keeps.
  const text = "No Se Pudo ".repeat(14);
  ToastHelper.error(text);
  expect(show).toHaveBeenCalledWith({ type: "error", text1: text, topOffset: 100 });
  const nombre_incidencia = text.slice(0, 100).toLowerCase();
  expect(records.events).toEqual([{ name: "incidencia", params: { nombre_incidencia } }]);
});

test("over an open sheet a message leaves its title free", () => {
  const end = tellAboveSheet();
  ToastHelper.info("Listo");
  end();
  ToastHelper.info("Listo");
  expect(show.mock.calls.map(([toast]) => toast.topOffset)).toEqual([8, 100]);
});

test("a success may be told how to show", () => {
  const onHide = () => {};
  ToastHelper.success("Listo", { onHide, topOffset: 20 });
  expect(show).toHaveBeenCalledWith({ type: "success", text1: "Listo", topOffset: 20, onHide });
});

test("the next attempt takes away what went wrong before, and no other message", () => {
  const hide = jest.spyOn(Toast, "hide").mockImplementation();
  ToastHelper.error("Sin conexión");
  hideError();
  expect(hide).not.toHaveBeenCalled(); // there is no screen yet: nobody has read it
  showEarlyToast();
  hideError();
  expect(hide).toHaveBeenCalledTimes(1);
  // The success has taken the error's place, so the count stays at 1.
  ToastHelper.success("Listo");
  hideError();
  expect(hide).toHaveBeenCalledTimes(1);
});

test("what matters on one screen alone goes with it, and no other message", () => {
  // The spy of the test before is still there, and its call would count here.
  const hide = jest.spyOn(Toast, "hide").mockReset();
  showEarlyToast();
  ToastHelper.error("Sin conexión");
  hideWithScreen();
  expect(hide).not.toHaveBeenCalled();
  tellOnScreen("Permite el acceso a tu ubicación");
  hideWithScreen();
  expect(hide).toHaveBeenCalledTimes(1);
});
