// What the framework itself costs: `npm run bench` measures our app against this one.
import { registerRootComponent } from "expo";
import { createElement } from "react";
import { Text } from "react-native";

registerRootComponent(() => createElement(Text, null, "Hola"));
