import "./App/startup/globals";
import "./App/locales/i18n";
import "./App/startup/listeners";
import { registerRootComponent } from "expo";
import { App } from "./App/App";
import { startCrashMonitor } from "./App/analytics/crashMonitor";
import { askAhead } from "./App/startup/askAhead";

startCrashMonitor();
askAhead();
registerRootComponent(App);
