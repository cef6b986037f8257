/*
 * Loads the globals before anything else, then registers `Root` with Expo.
 */
import "./App/startup/globals";
import { registerRootComponent } from "expo";
import { Root } from "./App/startup/Root";

registerRootComponent(Root);
