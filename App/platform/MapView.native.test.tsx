/*
 * Checks which settled regions `MapView` passes on when the map reports no gesture.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { MapView } from "./MapView";

jest.mock("react-native-maps", () => ({ __esModule: true, default: "Map" }));

const region = { latitude: 19.4, longitude: -99.1, latitudeDelta: 0.01, longitudeDelta: 0.01 };

test("an iPhone's own map, which takes no move for a gesture, tells those that lead away from its region", async () => {
  const onMove = jest.fn();
  await render(<MapView testID="map" region={region} onMove={onMove} />);
  const settleAt = (latitude: number) =>
    fireEvent(
      screen.getByTestId("map"),
      "regionChangeComplete",
      { ...region, latitude },
      { isGesture: false },
    );
  // Off by 0.00001 degrees, as a map may settle after being placed, still counts as the same
  // region; 0.01, the whole height shown, is a move.
  await settleAt(19.40001);
  expect(onMove).not.toHaveBeenCalled();
  await settleAt(19.41);
  expect(onMove).toHaveBeenCalledWith({ ...region, latitude: 19.41 });
});
