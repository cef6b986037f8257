import { records } from "@platform/records";
import Toast from "react-native-toast-message";
import ToastHelper from "./ToastHelper";

const show = jest.spyOn(Toast, "show");
beforeEach(() => {
  show.mockClear();
  records.events.length = 0;
});

test.each(["", null, undefined, 42, { message: "No" }])("no toast for %j", (text) => {
  ToastHelper.error(text);
  expect(show).not.toHaveBeenCalled();
  expect(records.events).toEqual([]);
});

test("an error shows whole and is reported short", () => {
  const text = "No Se Pudo ".repeat(14);
  ToastHelper.error(text);
  expect(show).toHaveBeenCalledWith({ type: "error", text1: text, topOffset: 100 });
  const nombre_incidencia = text.slice(0, 100).toLowerCase();
  expect(records.events).toEqual([{ name: "incidencia", params: { nombre_incidencia } }]);
});

test("a success may be told how to show", () => {
  const onHide = () => {};
  ToastHelper.success("Listo", { onHide, topOffset: 20 });
  expect(show).toHaveBeenCalledWith({ type: "success", text1: "Listo", topOffset: 20, onHide });
});
