/*
 * Checks which imports an evaluated module can resolve.
 */
import { evaluate } from "./evaluate";

test("delivered code gets the modules of the map and nothing else", () => {
  // Plain objects inherit `constructor`, `toString` and `__proto__`, so a lookup without
  // Object.hasOwn would hand them out.
  const names = ["one", "another", "constructor", "toString", "__proto__", "one/inside"];
  const code = `define(${JSON.stringify(["exports", ...names])}, function (exports) {
    exports.default = [].slice.call(arguments, 1);
  });`;
  expect(evaluate(code, { one: 1 })?.default).toEqual([1, ...Array(5).fill(undefined)]);
});
