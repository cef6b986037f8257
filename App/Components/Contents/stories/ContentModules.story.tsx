/*
 * Holds sample data and the stories that show the content modules with it. The constants are built
 * once when the module loads, picture addresses and icon elements among them, and the stories only
 * read them. The default export maps a story's name to a function, so a story's elements are made
 * only when that function is called. Samples used more than once are spread into a module first
 * and adjusted by the props after them, so a change to one sample shows in each story that uses
 * it.
 */
import { settings } from "@config/settings";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { alert } from "@platform/alert";
import { Icon } from "../../DesignSystem/Icon/Icon";
import * as Contents from "../Members";

/**
 * Takes the path without a leading slash or an ending, since both are added here:
 * "banner/backdrop-square" becomes the storefront's address followed by
 * "/pictures/banner/backdrop-square.png?w=1080". The address is read from the settings at the time
 * of the call, which for the samples is when the module loads.
 */
const picture = (path: string) => `${settings.storefrontProduction}/pictures/${path}.png?w=1080`;
const TALL = picture("banner/backdrop-hero-light");
const FULL_HEIGHT = picture("banner/backdrop-hero");
const SQUARE = picture("banner/backdrop-square");
const SHORT = picture("banner/backdrop-wide");
/**
 * Written out rather than made with picture(), which would end the address in ".png" and add the
 * width. The animated samples below all share this one file.
 */
const GIF = `${settings.storefrontProduction}/pictures/animated/season.gif`;
/**
 * Goes into the short cards as their cta_url. It is plain data here: the stories hand it over and
 * never open it themselves.
 */
const SHOP_LINK = "com.qzv.plenora://shop/123";
/**
 * The same kind of link for the promotions, with "plp" in its path, so the two sets of cards carry
 * different targets.
 */
const LIST_LINK = "com.qzv.plenora://shop/plp/123";

/**
 * One string with two line breaks in it, not a list, because body takes a single text. It fills
 * the first hero slide and the points banner, so both show how a module copes with a body of three
 * lines, the second of them a long one.
 */
const POINTS = [
  "Puntos dobles en todas tus compras*",
  "Puntos triples en compras de $15,000 o más con tu Tarjeta Marvosa*",
  "Vigencia del 1 al 28 de febrero de 2023*",
].join("\n");

/**
 * Both hero carousels get this same array, so what differs between them comes from their props:
 * the second turns the overlay off, sets a height of 400 and adds a margin. Each slide brings its
 * own onPress, unlike the categories below, whose list takes one handler for all. The middle slide
 * is the animated one, so it has a still neighbour on either side.
 */
const heroSlides = [
  {
    title: "amamos los puntos",
    subtitle: "Mas puntos, mas beneficios",
    body: POINTS,
    image_url: FULL_HEIGHT,
    cta: "Discover",
    onPress: noop,
  },
  {
    title: "GIF Image",
    subtitle: "See the move",
    body: "A GIF takes longer to load: that depends on the size of its file.",
    image_url: GIF,
    cta: "Shop Now",
    onPress: noop,
  },
  {
    title: "Crossbody Bolsas",
    subtitle: "some subtitle",
    body: "this is the body",
    image_url: TALL,
    cta: "Shop Now",
    onPress: noop,
  },
];

/**
 * The category_id is what tells the entries apart. The image can't do so, as three of the five use
 * TALL. No entry has a handler: the list itself is given onPress.
 */
const categories = [
  { title: "Shoes", image_url: FULL_HEIGHT, category_id: "123" },
  { title: "Clothes", image_url: GIF, category_id: "124" },
  { title: "Crossbody Bolsas", image_url: TALL, category_id: "125" },
  { title: "Sneaker", image_url: TALL, category_id: "126" },
  { title: "Bags", image_url: TALL, category_id: "127" },
];

/**
 * Spread into the full height banners before their own props, and that order matters: the left
 * aligned banner replaces image_url and title, and would get these values back if the spread came
 * last. All four banners of the story carry the same testID, so it doesn't single out one of them.
 */
const pointsBanner = {
  title: "amamos los puntos",
  subtitle: "Mas puntos, mas beneficios",
  body: POINTS,
  cta: "DISCOVER",
  testID: "test-id",
  image_url: FULL_HEIGHT,
  onPress: noop,
};
/**
 * Takes the key out instead of setting it to undefined, so the banner is given no cta at all,
 * which is how its use case says the button is hidden. The underscore marks a name that exists
 * only to leave the rest without it. Whatever is added to pointsBanner later comes along in the
 * copy.
 */
const { cta: _cta, ...pointsBannerWithoutCta } = pointsBanner;

/**
 * Has no full stop, so that the third card can go on with ", in all our stores and online". That
 * card thus has a longer description than its neighbours, which shows how a carousel deals with
 * texts of unequal length.
 */
const CASH_BACK = "Up to 2% cash back of your total purchase during 2023";
/**
 * Feeds the three short carousels with images, and its first two entries also lend their texts to
 * the icon cards, matched by position. Moving or removing one of those two therefore changes the
 * icon cards as well. The target of a card is its cta_url, while the onCtaPress given in the
 * stories is a prop of the whole carousel.
 */
const shortCards = [
  {
    title: "tarjeta marvosa",
    description: "Get double or triple points on all your purchases",
    cta: "See terms and conditions",
    cta_url: SHOP_LINK,
    image_url: SHORT,
  },
  {
    title: "Member Card 2",
    description: CASH_BACK,
    cta: "Learn more",
    cta_url: SHOP_LINK,
    image_url: SHORT,
  },
  {
    title: "Member Card 3",
    description: `${CASH_BACK}, in all our stores and online`,
    cta: "Learn more",
    cta_url: SHOP_LINK,
    image_url: SHORT,
  },
  {
    title: "Member Card 4",
    description: CASH_BACK,
    cta: "Learn more",
    cta_url: SHOP_LINK,
    image_url: SHORT,
  },
];

/**
 * Pairs each icon with the card at the same index: "Delivery" takes the texts of "tarjeta
 * marvosa", "Bank" those of "Member Card 2". The image is set to undefined after the spread,
 * otherwise the card would keep SHORT beside its icon. The names are held as constants so that
 * they stay literal types and don't widen to string. There are four cards to draw from: a fifth
 * name would spread undefined, which adds nothing, and leave a card with an icon but no text.
 */
const iconCards = (["Delivery", "Bank"] as const).map((iconName, index) => ({
  ...shortCards[index],
  image_url: undefined,
  icon: <Icon iconName={iconName} className="mb-3 text-black" />,
}));

/**
 * Has just a title and a description, as the carousels and text boxes that spread it each bring
 * their own buttons. TypeScript doesn't report surplus keys that arrive through a spread, so a key
 * added here would reach all of those modules unnoticed.
 */
const refund = {
  title: "Your refund is now available",
  description:
    "Check whether there is a refund for you with your Member Card or your Vanta Card. Valid from February 1 to March 31, 2023.",
};

/**
 * Three cards that differ in nothing but the image, so that pictures of different shapes can be
 * compared in slides of one height. Title, description and link repeat, which leaves the image as
 * the only value that tells the cards apart.
 */
const promotions = [TALL, SQUARE, FULL_HEIGHT].map((image_url) => ({
  description: "Lorem Ipsum",
  title: "Hasta -40%",
  cta: "Shop Now",
  cta_url: LIST_LINK,
  image_url,
}));
/**
 * Props for a whole carousel, not for a card: both use cases of the "Carousel" story spread them
 * into a different component. The line break in the title is deliberate text and splits it after
 * "Selection". The class names set the title of an item small, in text-xs, and its description
 * larger, in text-lg, so "Lorem Ipsum" is the prominent line and "Hasta -40%" the small one.
 */
const promotionCarousel = {
  data: promotions,
  title: "The Best Selection\nFor You",
  onItemCtaPress: noop,
  slideHeight: 450,
  itemTitleClassName: "capitalize font-gotham-medium text-xs text-accent",
  itemDescriptionClassName: "uppercase text-lg",
  paginationClassName: "mb-12 mt-2",
};
/**
 * Shown with both promotion carousels. The swap it speaks of is done by the class names in
 * promotionCarousel alone: the data keeps its usual keys, so the cards have the same shape as the
 * short ones.
 */
const PROMOTION_USAGE =
  "This reuses the short image carousel: title and description have swapped their roles and have styles of their own";

/**
 * Four tiles divide evenly by two and also by four, the column value of the last use case, so
 * neither leaves a gap at the end. Keep the number a multiple of four when adding to them. The
 * tiles carry no link or handler.
 */
const gridTiles = [
  { title: "Footwear", image_url: picture("category/calzado") },
  { title: "Clothes", image_url: picture("category/mujer") },
  { title: "Bags", image_url: picture("category/mujer-bolsas") },
  { title: "Sneaker", image_url: picture("category/deportes") },
];

/**
 * Makes six entries, from "banner/sign-1" to "banner/sign-6", with nothing but an image. The
 * stories without interaction cut them with slice, which copies, so the full set stays whole for
 * the pressable logos.
 */
const logos = [1, 2, 3, 4, 5, 6].map((number) => ({ image_url: picture(`banner/sign-${number}`) }));
/**
 * Adds a handler to copies of the logos, so the plain ones stay without any. Indexes 0 to 4, the
 * first five, show an alert when pressed; index 5, the sixth logo, gets noop and does nothing
 * visible.
 */
const pressableLogos = logos.map((logo, index) => ({
  ...logo,
  onPress: index < 5 ? () => alert("Info", "Clicked") : noop,
}));

/**
 * One object stands in the array two or three times, so the columns are equal in every value and
 * nothing in the data can serve to tell them apart. Only the length of the array changes between
 * the use cases, which is what the last of them is about. The press handler is given to the
 * module, not to the tile.
 */
const columnTile = {
  image_url: picture("banner/backdrop-beauty"),
  top_text: "Up to",
  bottom_text: "10%",
  cta: "Shop Now",
  cta_link: "com.qzv.plenora://shop/124/Test",
};

/**
 * What both halves have in common. Each half spreads it into a new object and adds its own title
 * and image, so neither can change the other. The images are the ones the category grid uses for
 * "Bags" and "Clothes".
 */
const side = { subtitle: "Hasta -40%", cta: "Shop Now", onPress: noop };

/**
 * Shared by both centered text boxes and the first left aligned one, so the wording has to fit
 * TextBoxCentered and TextBoxWithDynamicCTA alike.
 */
const TEXT_BOX_USAGE = "title, description, cta and onPress props is available for customization";
/**
 * Stands in both boxes of the dynamic CTA story, so that only the title and the number of buttons
 * differ between them.
 */
const FIND_STORES = "FPO copy. Set a preferred store to find products near you.";
/**
 * Used by four text boxes. React elements are immutable descriptions, so the same icon may be
 * rendered in several places at once. For the same reason its colour can't be adjusted from
 * outside: the box with custom class names passes a new icon after the spread.
 */
const delivery = {
  title: "Shipping and Delivery",
  subtitle: "FPO copy. Your purchase have free shipping.",
  icon: <Icon iconName="Delivery" className="text-black" />,
};

/**
 * Checked with satisfies rather than given a type annotation, so a wrong shape is still an error
 * while the export keeps its own exact type with the story names.
 */
export default {
  group: "Content Modules",
  stories: {
    "Hero Carousel": () => (
      <Story>
        <UseCase
          text="Center align with image / gif"
          usage="With default height. To scroll up, you need to swipe on the useCase text, not on the carousel"
          noPad
        >
          <Contents.HeroCarousel data={heroSlides} />
        </UseCase>
        <UseCase text="Center align with image / gif" usage="Without overlay and custom height" noPad>
          <Contents.HeroCarousel data={heroSlides} overlay={false} height={400} containerClassName="mb-6" />
        </UseCase>
      </Story>
    ),
    "Category Horizontal List": () => (
      <Story>
        <UseCase
          text="Sample horizontal categories"
          usage="Pass array of title, category_id and image_url as data and handle onPress"
          noPad
        >
          <Contents.CategoryHorizontalList data={categories} onPress={noop} />
        </UseCase>
      </Story>
    ),
    "Hero Image": () => (
      <Story>
        <UseCase text="Center Aligned with Image" usage="Pass center on align prop" noPad>
          <Contents.FullHeightWithCta {...pointsBanner} align="center" />
        </UseCase>
        <UseCase text="Left Aligned with GIF" usage="Pass left on align prop" noPad>
          <Contents.FullHeightWithCta
            {...pointsBanner}
            image_url={GIF}
            title="amamos los puntos lorem ipsum dolor sit amet with long title"
            align="left"
          />
        </UseCase>
        <UseCase text="No CTA center" usage="Do not provide cta prop to hide the cta button" noPad>
          <Contents.FullHeightWithCta {...pointsBannerWithoutCta} align="center" />
        </UseCase>
        <UseCase text="Left with tertiary white button" usage="Pass tertiary-white on ctaVariant prop" noPad>
          <Contents.FullHeightWithCta {...pointsBanner} align="center" ctaVariant="tertiary-white" />
        </UseCase>
      </Story>
    ),
    "Video / Animated GIF": () => (
      <Story>
        <UseCase text="Video without CTA" usage="We need real video and poster sample for this" noPad>
          <Contents.VideoWithoutCta />
        </UseCase>
        <UseCase text="Animated GIF" usage="Wait for the GIF to be loaded" noPad>
          <Contents.GifWithCta />
        </UseCase>
      </Story>
    ),
    "Medium Height": () => (
      <Story>
        <UseCase text="Text on Image with CTA" noPad>
          <Contents.MediumHeightTitleOnImageWithCta />
        </UseCase>
        <UseCase text="Text + CTA below Image" noPad>
          <Contents.MediumHeightTextCtaBelowImage />
        </UseCase>
        <UseCase text="Carousel" usage="The top part is static and only the bottom parts are swipable" noPad>
          <Contents.MediumHeightCarousel />
        </UseCase>
      </Story>
    ),
    "Square / Simple": () => (
      <Story>
        <UseCase text="Simple with CTA" noPad>
          <Contents.SquareWithCta
            image_url={SQUARE}
            title="Women's Jewelry"
            subtitle="Spring 23"
            body="Jewels that stand out for their beauty."
            cta="Discover"
            onPress={noop}
          />
        </UseCase>
        <UseCase text="Simple without CTA" noPad>
          <Contents.SquareWithoutCta
            title="Women's Jewelry"
            subtitle="Spring 23"
            image_url={SQUARE}
            onPress={noop}
          />
        </UseCase>
        <UseCase text="Animated GIF Background" noPad>
          <Contents.SquareWithGifBackground
            foreground_image_url={SQUARE}
            background_image_url={GIF}
            title="Women's Jewelry"
            onPress={noop}
          />
        </UseCase>
      </Story>
    ),
    // The carousels on and below the image get exactly the same props, so what differs between
    // them is the component alone. The two on a background leave props out instead: the first has
    // no title or description, the second no cta, and its cards have icons in place of images.
    Short: () => (
      <Story>
        <UseCase text="Text with Link" noPad>
          <Contents.ShortTextWithLink onPress={noop} />
        </UseCase>
        <UseCase text="Carousel Text on Image" noPad>
          <Contents.ShortCarouselTextOnImage
            {...refund}
            data={shortCards}
            cta="Check your refund"
            ctaVariant="secondary"
            onCtaPress={noop}
          />
        </UseCase>
        <UseCase text="Carousel Text below Image" noPad>
          <Contents.ShortCarouselTextBelowImage
            {...refund}
            data={shortCards}
            cta="Check your refund"
            ctaVariant="secondary"
            onCtaPress={noop}
          />
        </UseCase>
        <UseCase text="Carousel Text background option" noPad>
          <Contents.ShortCarouselTextOnBackground
            data={shortCards}
            cta="See all promotion"
            ctaVariant="secondary"
            onCtaPress={noop}
          />
        </UseCase>
        <UseCase text="Carousel Text background with icon and no cta" noPad>
          <Contents.ShortCarouselTextOnBackground title="Why Marvosa" data={iconCards} />
        </UseCase>
      </Story>
    ),
    // Shows the components of the "Short" story again with other data and styles. The second use
    // case passes itemDescriptionClassName after the spread, which replaces the shared value as a
    // whole. That is why "uppercase text-lg" is repeated there before "text-black": leaving it out
    // would lose the size and the capitals.
    Carousel: () => (
      <Story>
        <UseCase text="Carousel Text on Image" usage={PROMOTION_USAGE} noPad>
          <Contents.ShortCarouselTextOnImage {...promotionCarousel} />
        </UseCase>
        <UseCase text="Carousel Text below Image" usage={PROMOTION_USAGE} noPad>
          <Contents.ShortCarouselTextBelowImage
            {...promotionCarousel}
            itemDescriptionClassName="uppercase text-lg text-black"
          />
        </UseCase>
      </Story>
    ),
    "Two Columns Side by Side": () => (
      <Story>
        <UseCase
          text="Complete"
          usage="Please always use the same image dimension for each side"
          noPad
          noBackground
        >
          <Contents.TwoColumnsSideBySide
            leftData={{ ...side, title: "Bag", image_url: picture("category/mujer-bolsas") }}
            rightData={{ ...side, title: "Clothes", image_url: picture("category/mujer") }}
          />
        </UseCase>
      </Story>
    ),
    "Two Columns Categories Grid": () => (
      <Story>
        <UseCase text="Complete" noPad noBackground>
          <Contents.TwoColumnsGrid title="Categories" data={gridTiles} />
        </UseCase>
        <UseCase text="Without title" noPad noBackground>
          <Contents.TwoColumnsGrid data={gridTiles} />
        </UseCase>
        <UseCase
          text="Dynamic column"
          usage="pass column prop to change the default number of column"
          noPad
          noBackground
        >
          <Contents.TwoColumnsGrid data={gridTiles} column={4} />
        </UseCase>
      </Story>
    ),
    "Two Columns Logo Grid": () => (
      <Story>
        <UseCase
          text="Complete"
          usage="Provide the array data that contain image_url and onPress"
          noPad
          noBackground
        >
          <Contents.TwoColumnsLogoGrid data={pressableLogos} />
        </UseCase>
        <UseCase
          text="No interaction"
          usage="Only image_url is given. The sample is cut to two entries"
          noPad
          noBackground
        >
          <Contents.TwoColumnsLogoGrid data={logos.slice(0, 2)} />
        </UseCase>
        <UseCase
          text="Custom className"
          usage="pass itemContainerClassName to modify the item style"
          noPad
          noBackground
        >
          <Contents.TwoColumnsLogoGrid data={logos.slice(0, 2)} itemContainerClassName="bg-red" />
        </UseCase>
        <UseCase
          text="Custom column length"
          usage="pass column prop to change the number of column"
          noPad
          noBackground
        >
          <Contents.TwoColumnsLogoGrid column={3} data={logos.slice(0, 3)} />
        </UseCase>
      </Story>
    ),
    "Three Columns": () => (
      <Story>
        <UseCase text="Complete with Title" usage="Pass down title prop to show the title" noPad noBackground>
          <Contents.ThreeColumns
            title="Beauty Sale"
            data={[columnTile, columnTile, columnTile]}
            onPress={noop}
          />
        </UseCase>
        <UseCase text="Without Title" usage="Do not provide title prop" noPad noBackground>
          <Contents.ThreeColumns data={[columnTile, columnTile, columnTile]} onPress={noop} />
        </UseCase>
        <UseCase
          text="With dynamic data length"
          usage="The image size auto adjusted based on the data length"
          noPad
          noBackground
        >
          <Contents.ThreeColumns data={[columnTile, columnTile]} onPress={noop} />
        </UseCase>
      </Story>
    ),
    "TextBox Centered": () => (
      <Story>
        <UseCase text="Complete" usage={TEXT_BOX_USAGE} noPad noBackground>
          <Contents.TextBoxCentered {...refund} cta="Shop Now" onPress={noop} />
        </UseCase>
        <UseCase text="Custom styles using class name" usage={TEXT_BOX_USAGE} noPad noBackground>
          <Contents.TextBoxCentered
            cta="Shop Right Now"
            title={refund.title}
            description={`This is fully customizable. ${refund.description}`}
            onPress={noop}
            titleClassName="text-accent font-gotham-medium"
            descriptionClassName="text-red"
            ctaTextClassName="text-accent"
            ctaClassName="border-b-accent"
          />
        </UseCase>
      </Story>
    ),
    "TextBox Left Aligned": () => (
      <Story>
        <UseCase text="Complete" usage={TEXT_BOX_USAGE} noPad noBackground>
          <Contents.TextBoxWithDynamicCTA
            {...refund}
            buttons={[{ title: "Discover", variant: "secondary", onPress: noop }]}
          />
        </UseCase>
        <UseCase text="Custom title and description className" noPad noBackground>
          <Contents.TextBoxWithDynamicCTA
            {...refund}
            buttons={[{ title: "Discover", variant: "secondary", onPress: noop }]}
            titleClassName="text-accent font-gotham-medium"
            descriptionClassName="text-red"
          />
        </UseCase>
      </Story>
    ),
    "TextBox With Dynamic CTA": () => (
      <Story>
        <UseCase text="Single CTA" noPad noBackground>
          <Contents.TextBoxWithDynamicCTA
            title="Store Locator"
            description={FIND_STORES}
            buttons={[{ title: "Find a store", variant: "primary", onPress: noop }]}
          />
        </UseCase>
        <UseCase text="Multiple CTA" usage="Provide the button array for multiple CTA" noPad noBackground>
          <Contents.TextBoxWithDynamicCTA
            title="Need Help?"
            description={FIND_STORES}
            buttons={[
              { title: "Contact Us", variant: "tertiary", containerClassName: "mb-2", onPress: noop },
              { title: "FAQs", variant: "tertiary", onPress: noop },
            ]}
          />
        </UseCase>
      </Story>
    ),
    "TextBox With Icon": () => (
      <Story>
        <UseCase
          text="Single"
          usage="Give the title and the subtitle, and pass an icon of the icon set as the icon"
          noPad
          noBackground
        >
          <Contents.TextBoxWithIcon {...delivery} />
        </UseCase>
        <UseCase text="Multiple" usage="Just write multiple TextBoxWithIcon" noPad noBackground>
          <Contents.TextBoxWithIcon {...delivery} />
          <Contents.TextBoxWithIcon
            title="Payment & Promotions"
            subtitle="FPO copy.Secure payments with Marvosa Card, Visa, MasterCard, American Express, Paypal"
            icon={<Icon iconName="Card" className="text-black" />}
          />
          <Contents.TextBoxWithIcon
            title="Return & Exchanges"
            subtitle="FPO copy"
            icon={<Icon iconName="Refund" className="text-black" />}
          />
        </UseCase>
        <UseCase text="Clickable" usage="Passing onPress will make the text box clicable" noPad noBackground>
          <Contents.TextBoxWithIcon {...delivery} onPress={() => alert("Info", "clicked")} />
        </UseCase>
        <UseCase
          text="Custom className"
          usage="You can adjust the styles by passing containerClassName, titleClassName, and subtitleClassName"
          noPad
          noBackground
        >
          <Contents.TextBoxWithIcon
            {...delivery}
            icon={<Icon iconName="Delivery" className="text-[#77838C]" />}
            containerClassName="mx-0 mb-4"
            titleClassName="text-red lowercase"
            subtitleClassName="uppercase"
          />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
