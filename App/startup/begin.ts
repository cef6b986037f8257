/*
 * Starts the first requests, then hands over the root component unrendered.
 */
import "../locales/i18n";
import "./listeners";
import { App } from "../App";
import { askAhead } from "./askAhead";

askAhead();

export default App;
