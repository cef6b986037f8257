import { WebView as NativeWebView } from "react-native-webview";
import type { WebViewComponent } from "./WebView.types";

export const WebView: WebViewComponent = NativeWebView<object>;
