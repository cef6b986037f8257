/** The bank's page. What it tells its own window reaches the app. */
export const buildHtml = (markup: string) => `<html>
<head>
  <meta http-equiv="content-security-policy" content="frame-ancestors 'self' *">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <script>window.addEventListener("message", (event) => window.ReactNativeWebView.postMessage(event.data));</script>
</head>
<body>
  ${markup}
</body>
</html>`;
