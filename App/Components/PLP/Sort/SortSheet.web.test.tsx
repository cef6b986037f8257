/*
 * Each test renders a stack of two screens with the sort sheet on the upper one, opens the sheet
 * through its ref and clicks its radios. What the sheet hands over is read from a mock that both
 * tests share, so its calls are cleared before each render. Timing matters here: the tests look
 * before and after a real wait.
 */
import "@locales/i18n";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator, type StackScreenProps } from "@react-navigation/stack";
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SortSheet, type SortSheetHandle } from "./SortSheet";

type Screens = { Home: undefined; List: undefined };

const Stack = createStackNavigator<Screens>();
const sheet = createRef<SortSheetHandle>();
const options = [
  { id: "newest", label: "lo más nuevo" },
  { id: "brand", label: "marca" },
];

const onSelectSortId = jest.fn();
/**
 * Set each time the list renders, so a test can leave the screen from outside the tree.
 */
let list: StackScreenProps<Screens, "List">["navigation"];

function List({ navigation }: StackScreenProps<Screens, "List">) {
  list = navigation;
  return <SortSheet ref={sheet} data={options} value="newest" onSelectSortId={onSelectSortId} />;
}

// The initial state puts Home beneath List, which gives `goBack` somewhere to go.
beforeEach(() => {
  onSelectSortId.mockClear();
  render(
    <GestureHandlerRootView>
      <NavigationContainer initialState={{ routes: [{ name: "Home" }, { name: "List" }] }}>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="List" component={List} />
        </Stack.Navigator>
      </NavigationContainer>
    </GestureHandlerRootView>,
  );
  sheet.current?.open();
});

const pause = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

test("hands another option over once the sheet is down, and the chosen one never", async () => {
  fireEvent.click(await screen.findByRole("radio", { name: "Lo Más Nuevo", checked: true }));
  fireEvent.click(await screen.findByRole("radio", { name: "Marca" }));
  // Checked straight after the click, before the wait: handing over at once would fail here.
  expect(onSelectSortId).not.toHaveBeenCalled();
  await pause(350);
  expect(onSelectSortId.mock.calls).toEqual([[options[1]]]);
});

test("a choice whose list is left at once doesn't reach the next list", async () => {
  fireEvent.click(await screen.findByRole("radio", { name: "Marca" }));
  act(() => list.goBack());
  await pause(350);
  expect(onSelectSortId).not.toHaveBeenCalled();
});
