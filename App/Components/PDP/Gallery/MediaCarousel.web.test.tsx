/*
 * Renders the carousel with a varying number of pictures, with or without a video, and checks its
 * page count, the picture it reports and its full-screen view. Each test starts with open(), which
 * renders into a simulated phone and returns helpers that query the DOM afresh at each call.
 */
import { PhoneScreen } from "../../../../scripts/jest/PhoneScreen";
import "@locales/i18n";
import { queryClient } from "@domain/queryClient";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen, waitFor, within } from "@testing-library/react";
import { createRef } from "react";
import { openSandbox } from "../../../../scripts/jest/sandbox";
import { MediaCarousel, type MediaCarouselHandle } from "./MediaCarousel";

const VIDEO = "https://videos.example/824804225";
const addresses = (count: number) =>
  Array.from({ length: count }, (_, index) => `https://a.example/${index}`);

function open(count: number, video?: string) {
  Element.prototype.scrollTo = () => {};
  const sandbox = openSandbox();
  const ref = createRef<MediaCarouselHandle>();
  const onSelectImage = jest.fn();
  render(
    <PhoneScreen>
      <QueryClientProvider client={queryClient}>
        <MediaCarousel ref={ref} images={addresses(count)} video={video} onSelectImage={onSelectImage} />
      </QueryClientProvider>
    </PhoneScreen>,
  );
  const pictures = () => screen.queryAllByTestId(/^carousel_image_/).length;
  // getByTestId throws when there is no pagination, so a case without dots must query for it
  // directly.
  const dots = () =>
    within(screen.getByTestId("pdp-pagination_pagination")).getAllByRole("button", { hidden: true });
  return { sandbox, ref, onSelectImage, pictures, dots };
}

// The client is shared by all tests here; an answer cached by one would otherwise be there for the
// next.
afterEach(() => queryClient.clear());

// Twelve pages at most, and the video takes one: 15 pictures with a video leave 11 pictures under
// 12 dots. A single page, be it a picture or the video, has no dots.
test.each([
  [15, undefined, 12, 12],
  [15, VIDEO, 11, 12],
  [12, VIDEO, 11, 12],
  [1, undefined, 1, 0],
  [0, VIDEO, 0, 0],
  [0, undefined, 0, 0],
])("%p pictures and the video %p are %p pages of pictures under %p dots", (count, video, pages, dotCount) => {
  const { pictures, dots } = open(count, video);

  expect(pictures()).toBe(pages);
  if (dotCount) expect(dots()).toHaveLength(dotCount);
  else expect(screen.queryByTestId("pdp-pagination_pagination")).toBeNull();
});

test("tells which picture is in view from the start, and for the video its still picture", async () => {
  const { ref, onSelectImage, dots } = open(3, VIDEO);
  expect(onSelectImage.mock.calls).toEqual([["https://a.example/0"]]);

  fireEvent.click(dots()[1] as HTMLElement);
  expect(onSelectImage).toHaveBeenLastCalledWith("https://a.example/1");

  // Pages count from 0, so after three pictures the video is page 3.
  act(() => ref.current?.setPage(3));
  await waitFor(() => expect(onSelectImage).toHaveBeenLastCalledWith(expect.stringMatching(/w=1280$/)));
});

test("the whole screen shows all pictures, and opens at the one that was pressed", async () => {
  open(15);
  fireEvent.click(screen.getByRole("button", { name: "Ampliar la imagen 3" }));

  const lightbox = await screen.findByRole("dialog", { name: "Imágenes del producto" });
  const shown = () => [...lightbox.querySelectorAll("img[src]")].map((image) => image.getAttribute("src"));
  // Picture 3 has index 2; with two neighbours on either side, indexes 0 to 4 have a source.
  await waitFor(() => expect(shown()).toEqual(addresses(5)));

  fireEvent.click(within(lightbox).getByRole("button", { name: "Cerrar" }));
  await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
});
