export { airshipService } from "./airship";
export * from "./otherServices";
