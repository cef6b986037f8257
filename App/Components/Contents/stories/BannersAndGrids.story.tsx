/*
 * Shows nine content blocks, each as a story with one or two use cases, fed from the sample lists
 * at the top. Several lists and the long text serve more than one case, so a change to them shows
 * in other stories too. Handlers given here are `noop`: pressing them does nothing, while entries
 * with a `cta_url` only hand over a path.
 */
import { settings } from "@config/settings";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { CarouselBanner } from "../Modules/CarouselBanner";
import { CenteredTextBoxWithCTA } from "../Modules/CenteredTextBoxWithCTA";
import { HorizontalGridLayout } from "../Modules/HorizontalGridLayout";
import { LeftAlignedTextBoxWithCTA } from "../Modules/LeftAlignedTextBoxWithCTA";
import { MediumHeightImageBanner } from "../Modules/MediumHeightImageBanner";
import { ShortBannerCarousel } from "../Modules/ShortBannerCarousel";
import { ShortHeightImageBanner } from "../Modules/ShortHeightImageBanner";
import { TextBoxListWithIcon } from "../Modules/TextBoxListWithIcon";
import { Vertical2ColumnsGridLayout } from "../Modules/Vertical2ColumnsGridLayout";

/**
 * The path goes in without a leading slash or an extension, as both are added here:
 * "category/calzado" ends up as "/pictures/category/calzado.png?w=1080" after the storefront's
 * address.
 */
const picture = (path: string) => `${settings.storefrontProduction}/pictures/${path}.png?w=1080`;

/**
 * One text for all the cases that must wrap over many lines, so that they can be compared with
 * each other.
 */
const LONG =
  "Una selección de prendas de lana, piel y algodón orgánico que acompañan los días frescos, pensada para combinarse entre sí y durar muchas temporadas.";

/**
 * Three entries, so that two columns leave a last row with a single tile. The third has a `label`
 * where the others have a `browText`, which keeps both fields in view.
 */
const tiles = [
  {
    image_url: picture("category/mujer-bolsas"),
    browText: "Nuevo",
    title: "Bolsas",
    cta_text: "Ver bolsas",
    cta_url: "/mujer-bolsas",
  },
  {
    image_url: picture("category/calzado"),
    browText: "Temporada",
    title: "Calzado",
    cta_text: "Ver calzado",
    cta_url: "/calzado",
  },
  {
    image_url: picture("category/relojes"),
    label: "Edición limitada",
    title: "Relojes",
    cta_text: "Ver relojes",
    cta_url: "/relojes",
  },
];

/**
 * Both carousel cases use these. The third header is the longest, so slides of unequal text height
 * stand side by side.
 */
const slides = [
  {
    image_url: picture("category/mujer-ropa-vestidos"),
    brow: "Edición de noche",
    header: "Vestidos de fiesta",
    cta: "Ver la colección",
    cta_url: "/mujer-ropa-vestidos",
  },
  {
    image_url: picture("category/hombre"),
    brow: "Nuevo",
    header: "Lo esencial para él",
    cta: "Descubrir",
    cta_url: "/hombre",
  },
  {
    image_url: picture("category/hogar"),
    brow: "Hogar",
    header: "Espacios en calma para empezar el año",
    cta: "Conocer más",
    cta_url: "/hogar",
  },
];

/**
 * Each entry differs in what it has: the first is complete, the second has no picture, and the
 * third has no link but the long description. Keep these gaps when editing, as they are what the
 * story is there to show.
 */
const shortSlides = [
  {
    image_url: picture("store/santa-fe"),
    header: "Santa Fe",
    description: "Abierto todos los días, de 11:00 a 21:00.",
    cta: "Cómo llegar",
    cta_url: "/tiendas/santa-fe",
  },
  {
    header: "Recoge en tienda",
    description: "Compra hoy y recoge mañana, sin costo.",
    cta: "Conocer más",
    cta_url: "/recoge",
  },
  { image_url: picture("store/perisur"), header: "Perisur", description: LONG },
];

/**
 * `satisfies` checks the shape against `StoryFile` but keeps the exact type of the object. The
 * stories are functions, so their elements are made only when one is called.
 */
export default {
  group: "Content Blocks",
  stories: {
    // The first case has a press handler on the banner and another on its button. The second
    // leaves the banner's out, so only the button has one, and makes title, body and button label
    // long at once.
    MediumHeightImageBanner: () => (
      <Story>
        <UseCase text="Default" noPad>
          <MediumHeightImageBanner
            imageURI={picture("category/mujer-bolsas")}
            browText="Nueva temporada"
            headerTitle="Bolsas que van contigo"
            bodyText="Piel, lona y detalles dorados."
            buttonConfig={{ title: "Comprar", onPress: noop }}
            onPress={noop}
          />
        </UseCase>
        <UseCase text="Long texts" noPad>
          <MediumHeightImageBanner
            imageURI={picture("store/polanco")}
            browText="Inauguración"
            headerTitle="Una tienda nueva en el corazón de la ciudad, abierta todos los días"
            bodyText={LONG}
            buttonConfig={{ title: "Conoce la tienda y sus servicios", onPress: noop }}
          />
        </UseCase>
      </Story>
    ),
    // The second case passes a title alone, so it also shows the banner without brow, body and
    // link.
    ShortHeightImageBanner: () => (
      <Story>
        <UseCase text="Default" noPad>
          <ShortHeightImageBanner
            imageURI={picture("store/polanco")}
            browText="Tiendas"
            headerTitle="Visítanos"
            bodyText="Más de cien tiendas en todo México."
            touchableOpacityConfig={{ title: "Encuentra la tuya", onPress: noop }}
          />
        </UseCase>
        <UseCase text="Picture that can't be had" noPad>
          <ShortHeightImageBanner imageURI="" headerTitle="Visítanos" />
        </UseCase>
      </Story>
    ),
    // The second case copies each slide and adds two bottom texts to the copy, so the shared list
    // stays as the first case needs it. It asks for two items per screen out of three, which
    // leaves one to move to, and has neither title nor button around the slides.
    CarouselBanner: () => (
      <Story>
        <UseCase text="Text below the picture" noPad>
          <CarouselBanner
            items={slides}
            carouselSettings={{
              title: "Para esta temporada",
              description: "Lo que nuestros compradores eligieron.",
              itemsPerScreen: 1,
              cta: "Ver todo",
              cta_url: "/temporada",
            }}
          />
        </UseCase>
        <UseCase text="Text on the picture, moves by itself" noPad>
          <CarouselBanner
            textOnImage
            items={slides.map((slide) => ({
              ...slide,
              bottomHeader: "Hasta 18 meses sin intereses",
              bottomSummary: "Con tu tarjeta de la tienda.",
            }))}
            carouselSettings={{ itemsPerScreen: 2, autoPlay: true, loopSlides: true }}
          />
        </UseCase>
      </Story>
    ),
    // Three slides at two per screen, so there is more to see than fits. The settings name a title
    // and a button variant but no description.
    ShortBannerCarousel: () => (
      <Story>
        <UseCase text="Default" noPad>
          <ShortBannerCarousel
            items={shortSlides}
            carouselSettings={{
              title: "Nuestras tiendas",
              itemsPerScreen: 2,
              cta: "Ver todas",
              cta_variant: "tertiary",
              cta_url: "/tiendas",
            }}
          />
        </UseCase>
      </Story>
    ),
    // In the second case title, body and link label are all long, to show how the three wrap
    // together.
    CenteredTextBoxWithCTA: () => (
      <Story>
        <UseCase text="Default" noPad>
          <CenteredTextBoxWithCTA
            title="Envío gratis"
            bodyText="En compras desde $999, a todo México."
            touchableOpacityConfig={{ title: "Conoce las condiciones", onPress: noop }}
          />
        </UseCase>
        <UseCase text="Long texts" noPad>
          <CenteredTextBoxWithCTA
            title="El otoño llega a todas las tiendas y a tu casa"
            bodyText={LONG}
            touchableOpacityConfig={{
              title: "Descubre la colección completa de la temporada otoño invierno",
              onPress: noop,
            }}
          />
        </UseCase>
      </Story>
    ),
    // The buttons come as a list with paths, not handlers. The first names its variant and the
    // second doesn't, so the block's own choice shows beside a given one. The other case leaves
    // the list out altogether.
    LeftAlignedTextBoxWithCTA: () => (
      <Story>
        <UseCase text="Default" noPad>
          <LeftAlignedTextBoxWithCTA
            title="Asesoría de imagen"
            bodyText={LONG}
            buttonConfig={[
              { cta_text: "Agenda tu cita", cta_url: "/asesoria", buttonVariants: "primary" },
              { cta_text: "Conoce el servicio", cta_url: "/asesoria/servicio" },
            ]}
          />
        </UseCase>
        <UseCase text="Without buttons" noPad>
          <LeftAlignedTextBoxWithCTA title="Horario" bodyText="Todos los días, de 11:00 a 21:00." />
        </UseCase>
      </Story>
    ),
    // The second case makes the tiles unequal on purpose: the first has no link, the middle one
    // has everything, and the last has only a title. It also leaves out the heading above the
    // tiles.
    HorizontalGridLayout: () => (
      <Story>
        <UseCase text="Two tiles" noPad>
          <HorizontalGridLayout
            title="Promociones"
            tiles={[
              {
                title: "Hasta 30%",
                subTitle: "En calzado",
                touchableOpacityConfig: { title: "Ver calzado", onPress: noop },
              },
              {
                title: "18 meses",
                subTitle: "Sin intereses",
                touchableOpacityConfig: { title: "Ver tarjetas", onPress: noop },
              },
            ]}
          />
        </UseCase>
        <UseCase text="Three tiles, one link" noPad>
          <HorizontalGridLayout
            tiles={[
              { title: "2x1", subTitle: "En fragancias seleccionadas" },
              {
                title: "Puntos dobles",
                subTitle: "Con tu tarjeta",
                touchableOpacityConfig: { title: "Cómo obtenerlos", onPress: noop },
              },
              { title: "Envío gratis" },
            ]}
          />
        </UseCase>
      </Story>
    ),
    // The second case keeps just picture and path of each tile and drops brow, label, title and
    // link text, so nothing is written over or under the pictures by this data.
    Vertical2ColumnsGridLayout: () => (
      <Story>
        <UseCase text="Three tiles" noPad>
          <Vertical2ColumnsGridLayout title="Compra por categoría" items={tiles} />
        </UseCase>
        <UseCase text="Pictures alone" noPad>
          <Vertical2ColumnsGridLayout
            items={tiles.map(({ image_url, cta_url }) => ({ image_url, cta_url }))}
          />
        </UseCase>
      </Story>
    ),
    // The first entry names no icon while the other two do, and the last has the long description,
    // so rows with different heights and icons can be compared.
    TextBoxListWithIcon: () => (
      <Story>
        <UseCase text="Default" noPad>
          <TextBoxListWithIcon
            items={[
              { title: "Promociones", description: "Lo mejor de la semana" },
              { iconName: "Delivery", title: "Entrega a domicilio", description: "De 2 a 5 días hábiles" },
              { iconName: "StorLocator", title: "Recoge en tienda", description: LONG },
            ]}
          />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
