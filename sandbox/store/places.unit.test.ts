/*
 * Checks the sample shops of a new world: how `near` measures and sorts them, and that the list
 * keeps its few irregular entries.
 */
import { createWorld } from "../world.ts";

const { places } = createWorld("http://sandbox.test");

test("shops come nearest first, with their distance in kilometres", () => {
  const near = places.near(25.6744, -100.3439);
  expect(near[0]).toMatchObject({ name: "Marvosa Monterrey", distance: 0 });
  // `map` makes a new array for the expected side, so sorting it in place leaves `near` as it was.
  expect(near.map(({ distance }) => distance)).toEqual(
    near.map(({ distance }) => distance).sort((one, other) => one - other),
  );
  const capital = near.find(({ name }) => name === "Marvosa Centro Histórico");
  expect(capital?.distance).toBeGreaterThan(690);
  expect(capital?.distance).toBeLessThan(720);
});

test("thirty shops, among them one without a picture, one without hours and one that opens at half past nine", () => {
  expect(new Set(places.all.map(({ id }) => id)).size).toBe(30);
  expect(places.all.filter(({ image }) => !image)).toHaveLength(1);
  expect(places.all.filter((place) => !place.store_hours)).toHaveLength(1);
  const hours = places.all.flatMap((place) => (place.store_hours ? [JSON.parse(place.store_hours)] : []));
  expect(hours.filter(({ mon }) => mon.start === 930)).toHaveLength(1);
  // `toEqual` compares arrays in order, so the keys must also run from Monday to Sunday.
  for (const day of hours)
    expect(Object.keys(day)).toEqual(["mon", "tue", "wed", "thu", "fri", "sat", "sun"]);
});
