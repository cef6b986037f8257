/**
 * The same faces for browsers, which load them while the shopper looks on: only the letters of Western Europe, packed.
 * Any other letter is drawn in the system's own type.
 */
export const fontFiles = {
  "Poppins-Thin": require("@fontsource/poppins/files/poppins-latin-100-normal.woff2"),
  "Poppins-ExtraLight": require("@fontsource/poppins/files/poppins-latin-200-normal.woff2"),
  "Poppins-Light": require("@fontsource/poppins/files/poppins-latin-300-normal.woff2"),
  "Poppins-Regular": require("@fontsource/poppins/files/poppins-latin-400-normal.woff2"),
  "Poppins-Medium": require("@fontsource/poppins/files/poppins-latin-500-normal.woff2"),
  "Poppins-SemiBold": require("@fontsource/poppins/files/poppins-latin-600-normal.woff2"),
  "Poppins-ExtraBold": require("@fontsource/poppins/files/poppins-latin-800-normal.woff2"),
  "Poppins-Black": require("@fontsource/poppins/files/poppins-latin-900-normal.woff2"),
  "Raleway-Thin": require("@fontsource/raleway/files/raleway-latin-100-normal.woff2"),
  "Raleway-ExtraLight": require("@fontsource/raleway/files/raleway-latin-200-normal.woff2"),
  "Raleway-Light": require("@fontsource/raleway/files/raleway-latin-300-normal.woff2"),
  "Raleway-Regular": require("@fontsource/raleway/files/raleway-latin-400-normal.woff2"),
  "Raleway-Medium": require("@fontsource/raleway/files/raleway-latin-500-normal.woff2"),
  "Raleway-SemiBold": require("@fontsource/raleway/files/raleway-latin-600-normal.woff2"),
  "Raleway-ExtraBold": require("@fontsource/raleway/files/raleway-latin-800-normal.woff2"),
  "Raleway-Black": require("@fontsource/raleway/files/raleway-latin-900-normal.woff2"),
  GothamThin: require("@fontsource/montserrat/files/montserrat-latin-100-normal.woff2"),
  GothamBook: require("@fontsource/montserrat/files/montserrat-latin-400-normal.woff2"),
  GothamMedium: require("@fontsource/montserrat/files/montserrat-latin-500-normal.woff2"),
  GothamBold: require("@fontsource/montserrat/files/montserrat-latin-700-normal.woff2"),
  ArialMT: require("@fontsource/arimo/files/arimo-latin-400-normal.woff2"),
  "Arial-BoldMT": require("@fontsource/arimo/files/arimo-latin-700-normal.woff2"),
};
