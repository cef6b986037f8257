import "@locales/i18n";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { StatementDatePicker } from "./StatementDatePicker";

const data = [{ label: "Marzo 2024", value: "03-2024" }];

test("the wheel of iOS hands over its month when it closes, however soon", async () => {
  const onSubmit = jest.fn();
  await render(<StatementDatePicker data={data} onSubmit={onSubmit} />);
  await fireEvent.press(screen.getByRole("combobox"));

  const wheel = screen.getAllByLabelText("Fecha").at(-1);
  if (wheel) await fireEvent(wheel, "change", { nativeEvent: { newValue: "03-2024", newIndex: 1 } });
  expect(onSubmit).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByText("Listo"));
  expect(onSubmit.mock.calls).toEqual([["03-2024"]]);
});
