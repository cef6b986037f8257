/*
 * Runs the carousel in a simulated browser with three items, checking its dots, its moving on by
 * itself and its pause under a pointer. Faked sizes and timers stand in for layout and waiting.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { SnapCarousel } from "./SnapCarousel";

const WIDTH = 300;

beforeEach(() => {
  jest.useFakeTimers();
  // The simulated DOM lays nothing out and would report widths of 0. With these, page 2 counts as
  // the end: 600 + 300 reaches 900 - 1.
  Object.defineProperties(HTMLElement.prototype, {
    offsetWidth: { configurable: true, value: WIDTH },
    scrollWidth: { configurable: true, value: 3 * WIDTH },
  });
});
afterEach(() => jest.useRealTimers());

function open(loop = false) {
  render(
    <SnapCarousel
      data={["a", "b", "c"]}
      itemWidth={WIDTH}
      autoPlay
      loop={loop}
      testID="list"
      renderItem={({ item }) => <Text>{item}</Text>}
    />,
  );
  const list = screen.getByTestId("list");
  return {
    list,
    swipeTo: (page: number) => {
      list.scrollLeft = page * WIDTH;
      fireEvent.scroll(list);
      // Lets the throttled scroll event through, yet stays far below the 4000 ms after which the
      // page turns by itself.
      act(() => void jest.advanceTimersByTime(200));
    },
    active: () => screen.getAllByTestId("swiper-dot").findIndex(({ style }) => style.opacity !== "0.2"),
    // Just over one default interval, so the page turns once, not twice.
    wait: () => act(() => void jest.advanceTimersByTime(4100)),
  };
}

test("the dots follow the page", () => {
  const { swipeTo, active } = open();
  expect(active()).toBe(0);
  swipeTo(1);
  expect(active()).toBe(1);
  swipeTo(2);
  expect(active()).toBe(2);
});

test.each([
  [0, true, 1],
  [2, true, 0],
  [2, false, 2],
])("from page %p, looping %p, it moves on to page %p", (page, loop, next) => {
  const { list, swipeTo, wait } = open(loop);
  swipeTo(page);
  wait();
  expect(list.scrollLeft).toBe(next * WIDTH);
});

test("it stands still under a hand", () => {
  const { list, wait } = open();
  fireEvent.pointerEnter(list);
  wait();
  expect(list.scrollLeft).toBe(0);
  fireEvent.pointerLeave(list);
  wait();
  expect(list.scrollLeft).toBe(WIDTH);
});
