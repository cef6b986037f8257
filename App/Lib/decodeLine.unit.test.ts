/*
 * Sends a way through the sandbox's encoder and back, so both must agree on signs and rounding.
 */
import { encodeLine } from "../../sandbox/maps/directions.ts";
import { decodeLine } from "./decodeLine";

test("a way comes back from its text, over the equator and far steps too", () => {
  // The first step is 0.00001 each way, the smallest that the text can hold.
  const way = [
    { latitude: 19.43261, longitude: -99.13321 },
    { latitude: 19.4326, longitude: -99.1332 },
    { latitude: -33.86882, longitude: 151.20929 },
  ];
  expect(decodeLine(encodeLine(way))).toEqual(way);
  expect(decodeLine("")).toEqual([]);
});
