/*
 * Checks the modules from the outside: which address a press hands over, which texts and links
 * appear, what happens with missing content, and how a carousel advances by itself. A shared mock
 * is reset before each test, and the same sample item feeds several components.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Metrics } from "@themes/Metrics";
import { CarouselBanner } from "./CarouselBanner";
import { HorizontalGridLayout } from "./HorizontalGridLayout";
import { LeftAlignedTextBoxWithCTA } from "./LeftAlignedTextBoxWithCTA";
import { MediumHeightImageBanner } from "./MediumHeightImageBanner";
import { ShortBannerCarousel } from "./ShortBannerCarousel";
import { TextBoxListWithIcon } from "./TextBoxListWithIcon";
import { Vertical2ColumnsGridLayout } from "./Vertical2ColumnsGridLayout";

const onPress = jest.fn();
beforeEach(() => onPress.mockReset());

/**
 * Carries the field names of several components at once, such as header and title or cta and
 * cta_text, so that one object fits them all.
 */
const bag = { image_url: "/bag.png", header: "Bolsas", title: "Bolsas", cta: "Ver", cta_text: "Ver" };
const items = [{ ...bag, cta_url: "/bolsas" }];
const carouselSettings = { cta: "Ver todo", cta_url: "/todo" };

const carousel = { items, carouselSettings, onPress };

// The last column builds the element when its case runs. A slide and the link inside it are
// separate cases because both must report "/bolsas".
test.each([
  ["a carousel's item", "Bolsas", "/bolsas", () => <CarouselBanner {...carousel} />],
  ["its link", "Ver", "/bolsas", () => <CarouselBanner {...carousel} />],
  ["its button", "Ver todo", "/todo", () => <CarouselBanner {...carousel} />],
  [
    "an item without an address",
    "Bolsas",
    undefined,
    () => <ShortBannerCarousel {...carousel} items={[bag]} />,
  ],
  ["a tile's link", "Ver", "/bolsas", () => <Vertical2ColumnsGridLayout items={items} onPress={onPress} />],
  ["a row", "Bolsas", "/bolsas", () => <TextBoxListWithIcon items={items} onPress={onPress} />],
  [
    "a text box's button",
    "Ver",
    "/bolsas",
    () => <LeftAlignedTextBoxWithCTA buttonConfig={items} onPress={onPress} />,
  ],
])("a press on %s hands over its address, once", (_, text, url, show) => {
  render(show());
  fireEvent.click(screen.getByText(text));
  // The whole list is compared, so a press on a link that also triggered its slide would fail with
  // two calls. An item without an address still calls back, with undefined.
  expect(onPress.mock.calls).toEqual([[url]]);
});

test("a banner and its button are pressed apart", () => {
  const buy = jest.fn();
  render(
    <MediumHeightImageBanner
      imageURI="/bag.png"
      headerTitle="Bolsas"
      buttonConfig={{ title: "Comprar", onPress: buy }}
      onPress={onPress}
    />,
  );
  fireEvent.click(screen.getByRole("button", { name: "Comprar" }));
  // The first entry, [[]], means that the button was called once without arguments; the second,
  // [], means that the banner was not called.
  expect([buy.mock.calls, onPress.mock.calls]).toEqual([[[]], []]);
  fireEvent.click(screen.getByRole("button", { name: "Bolsas" }));
  // The button's count stays at one while the banner gets its first call.
  expect([buy.mock.calls, onPress.mock.calls]).toEqual([[[]], [[]]]);
});

test("a carousel's link needs a text and an address, and texts on a picture need the picture", () => {
  render(
    <CarouselBanner
      textOnImage
      items={[
        { ...bag, header: "Sin dirección" },
        { header: "Sin foto", cta: "Ver", cta_url: "/a", bottomHeader: "Debajo" },
      ]}
      carouselSettings={{}}
    />,
  );
  // The first item has a text for its link but no address; the second has both but lacks the
  // picture its texts would lie on. Neither shows a link.
  expect(screen.queryByText("Ver")).toBeNull();
  expect(screen.queryByText("Sin foto")).toBeNull();
  // getByText throws when nothing matches, so these two lines are checks in themselves.
  screen.getByText("Sin dirección");
  screen.getByText("Debajo");
});

test("content without its lists and settings breaks nothing", () => {
  // The cast lets undefined stand in for props that the types require.
  const missing = undefined as never;
  const { container } = render(
    <>
      <CarouselBanner items={missing} carouselSettings={missing} />
      <ShortBannerCarousel items={items} carouselSettings={missing} />
      <HorizontalGridLayout tiles={missing} />
      <Vertical2ColumnsGridLayout />
      <TextBoxListWithIcon items={missing} />
      <LeftAlignedTextBoxWithCTA />
    </>,
  );
  // The one component with items is ShortBannerCarousel, which gives the header and the link text.
  // The others must add no text.
  expect(container.textContent).toBe("BolsasVer");
});

describe("a carousel that moves by itself", () => {
  // Has to equal the distance the list scrolls per slide, or the positions below would not come
  // out as whole numbers.
  const width = Metrics.screenWidth - 30;
  const slides = ["Uno", "Dos", "Tres"].map((header) => ({ header }));

  // jsdom does no layout, so the widths are supplied here: three slides wide in content, one slide
  // wide in view. The replaced scroll jumps to its target at once and fires the scroll event that
  // a browser would send.
  beforeEach(() => {
    jest.useFakeTimers();
    jest.spyOn(Element.prototype, "scrollWidth", "get").mockReturnValue(slides.length * width);
    jest.spyOn(Element.prototype, "clientWidth", "get").mockReturnValue(width);
    Element.prototype.scroll = function (this: Element, to: ScrollToOptions) {
      this.scrollLeft = to.left ?? 0;
      fireEvent.scroll(this);
    } as Element["scroll"];
  });
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  test.each([
    [false, [1, 2, 2, 2]],
    [true, [1, 2, 0, 1]],
  ])("loopSlides %p: it shows the items %p", (loopSlides, expected) => {
    render(<CarouselBanner items={slides} carouselSettings={{ autoPlay: true, loopSlides }} />);
    const list = screen.getByTestId("carousel-banner_list");
    // The expected values serve here just for their number: four rounds, each moving the clock on
    // by 4000 ms. The scroll position divided by the width gives the slide's index, so 2 * width
    // reads as 2.
    const shown = expected.map(() => {
      act(() => jest.advanceTimersByTime(4000));
      return list.scrollLeft / width;
    });
    // Without looping the carousel stays on the last slide, index 2; with looping it goes from 2
    // back to 0.
    expect(shown).toEqual(expected);
  });
});
