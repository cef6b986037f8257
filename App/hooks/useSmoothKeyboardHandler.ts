export { useKeyboardHandler as useSmoothKeyboardHandler } from "react-native-keyboard-controller";
