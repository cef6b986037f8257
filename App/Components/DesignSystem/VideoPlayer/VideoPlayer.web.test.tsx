/*
 * Runs the whole player on a faked media element and a faked clock. `start` presses the start
 * button and returns the video, `progressTo` reports a position, and `pass` lets time go by, so
 * the tests can compare the element with the controls. Buttons are found by their Spanish labels.
 */
import "@locales/i18n";
import { act, fireEvent, render, screen } from "@testing-library/react";
import { shareOf } from "./SeekBar";
import VideoPlayer from "./VideoPlayer";

/** jsdom has no videos that play. */
beforeAll(() => {
  let paused = true;
  const turn = (to: boolean) =>
    function (this: HTMLMediaElement) {
      paused = to;
      // A real element sends this event as well.
      fireEvent(this, new Event(to ? "pause" : "play"));
      return Promise.resolve();
    };
  Object.defineProperties(HTMLMediaElement.prototype, {
    play: { value: turn(false) },
    pause: { value: turn(true) },
    paused: { get: () => paused },
    duration: { value: 100 },
  });
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

function start(props?: Partial<Parameters<typeof VideoPlayer>[0]>) {
  const { container } = render(<VideoPlayer uri="clip.mp4" {...props} />);
  press("Reproducir");
  const video = container.querySelector("video") as HTMLVideoElement;
  pass(50); // the layout is measured
  return video;
}

function progressTo(video: HTMLVideoElement, time: number) {
  video.currentTime = time;
  fireEvent.timeUpdate(video);
}

// Each row has the pixels pulled and the seconds expected. The measured bar leaves 380 usable
// pixels, so 190 are half of 100 seconds, and 20 + 50 gives 70.
test.each([
  ["to the middle", 190, 70],
  ["past the end", 4000, 100],
  ["past the start", -4000, 0],
])("the knob pulled %s", (_, distance, time) => {
  const onProgress = jest.fn();
  const video = start({ onProgress });
  fireEvent.loadedMetadata(video);
  progressTo(video, 20);
  const knob = screen.getByRole("slider");

  fireEvent.mouseDown(knob, { clientX: 500, button: 0, buttons: 1 });
  expect(video.paused).toBe(true);
  fireEvent.mouseMove(knob, { clientX: 500 + distance, buttons: 1 });
  expect(video.currentTime).toBe(time);
  fireEvent.timeUpdate(video); // not told to the caller: the knob leads
  // The one call came from `progressTo`.
  expect(onProgress).toHaveBeenCalledTimes(1);

  fireEvent.mouseUp(knob, { clientX: 500 + distance });
  // Let go at the end it stays paused; elsewhere it plays on.
  expect(video.paused).toBe(time === 100);
});

test("a video whose length isn't known yet hasn't advanced", () => {
  expect(shareOf(3, 0)).toBe(0);
});

test("the controls leave some time after they were last used, but not from a paused video", () => {
  start({ controlsTimeout: 1000 });
  // With the 50 in `start` this makes 950, just short of 1000.
  pass(900);
  press("Silenciar");
  // 1850 since the start, yet the press on mute began the countdown anew, so the pause button is
  // still there.
  pass(900);
  press("Pausar");
  pass(5000);
  press("Reproducir");
  pass(1001);
  expect(screen.queryByRole("slider")).toBeNull();
  press("Mostrar los controles");
  expect(screen.queryByRole("slider")).not.toBeNull();
});

test("at its end the video waits at its start", () => {
  const onEnd = jest.fn();
  const video = start({ onEnd });
  fireEvent.loadedMetadata(video);
  progressTo(video, 100);
  fireEvent.ended(video);
  expect(onEnd).toHaveBeenCalled();
  expect([video.currentTime, video.paused]).toEqual([0, true]);
  // getByText throws when the text is missing, so this is a check too.
  screen.getByText("00:00 / 01:40");
});
