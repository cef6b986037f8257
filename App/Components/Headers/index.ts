export * from "./creditHeaderConfigs";
export * from "./creditHeaderOptions";
export { HeaderRight } from "./HeaderRight";
export { HeaderStyles } from "./HeaderStyles";
export { HeaderTitle } from "./HeaderTitle";
export { onlyLeftOptions } from "./onlyLeftOptions";
export * from "./shoppingHeaders";
