import "./App/startup/globals";
import { registerRootComponent } from "expo";
import { startCrashMonitor } from "./App/analytics/crashMonitor";
import { Root } from "./App/startup/Root";

startCrashMonitor();
registerRootComponent(Root);
