export { useKeyboardHandler as useSmoothKeyboardHandler } from "@platform/keyboard";
