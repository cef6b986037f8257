// What an app with our navigation costs before it has anything of its own: a stack in tabs in a stack, and one word.
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { registerRootComponent } from "expo";
import { createElement as h } from "react";
import { Text } from "react-native";

const around =
  ({ Navigator, Screen }, name, component) =>
  () =>
    h(Navigator, { screenOptions: { headerShown: false } }, h(Screen, { name, component }));

const Word = () => h(Text, null, "Hola");
const Tab = around(createStackNavigator(), "Word", Word);
const World = around(createBottomTabNavigator(), "Tab", Tab);
const Root = around(createStackNavigator(), "World", World);

registerRootComponent(() => h(NavigationContainer, null, h(Root)));
