export { AppStyles } from "./AppStyles";
export { Colors } from "./Colors";
export { Fonts } from "./Fonts";
export { Icons } from "./Icons";
export { Images } from "./Images";
export { Metrics } from "./Metrics";
export { R } from "./R";
export { TailwindColors, TailwindConfig } from "./tailwind";
