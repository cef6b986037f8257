/*
 * Looks the control up by role and by the name its text gives it; `getByRole` throws if nothing
 * matches.
 */
import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Pressable } from "./Pressable";

test("screen readers of phones hear what it is", async () => {
  await render(
    <Pressable onPress={() => {}}>
      <Text>Compartir</Text>
    </Pressable>,
  );
  screen.getByRole("button", { name: "Compartir" });
});
