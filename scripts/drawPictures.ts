/** Draws the pictures of App/Images: node scripts/drawPictures.ts */
import { writeFileSync } from "node:fs";
import { join } from "node:path";
import UPNG from "upng-js";
import { type Drawing, drawings } from "../App/Themes/icons/drawings.ts";
import { layOut } from "../App/Themes/icons/layOut.ts";
import { cardScene } from "../sandbox/pictures/cards.ts";
import { monogram } from "../sandbox/pictures/mark.ts";
import { renderPng } from "../sandbox/pictures/render.ts";
import { CONTACT, plinth, put, room, type Scene, type Spot, sceneSvg } from "../sandbox/pictures/scene.ts";
import { loadThing } from "../sandbox/pictures/things.ts";
import type { Prop } from "../sandbox/pictures/types.ts";

/**
 * Shared by icons, where it is a fill, and by scenes, where it is the colour handed over with a
 * prop. A change here recolours both kinds of picture.
 */
const GOLD = "#EBB349";

/** Draws a picture of this width in points, and once more for sharp screens. 256 colours make a third of the size. */
async function save(name: string, svg: string, width: number) {
  // Both files are rendered from the vector, not one scaled from the other, so thin lines stay
  // sharp: a width of 34 gives pictures of 34 and 102 pixels.
  for (const scale of [1, 3]) {
    // Copying into a new Uint8Array gives a buffer that holds this PNG alone. A Node Buffer may be
    // a window on a larger shared one, and its buffer property would then bring foreign bytes to
    // the decoder.
    const drawn = new Uint8Array(await renderPng(svg, width * scale));
    const image = UPNG.decode(drawn.buffer);
    // The last argument is the size of the palette. With 0 UPNG would keep every colour; with 256
    // soft gradients and shadows are reduced to the nearest colours of that palette.
    const small = UPNG.encode(UPNG.toRGBA8(image), image.width, image.height, 256);
    const suffix = scale === 1 ? "" : `@${scale}x`;
    // The path starts from the script's own folder, so the working directory doesn't matter. An
    // existing file is overwritten, which is why a name may stand only once among the icons and
    // scenes together.
    writeFileSync(join(import.meta.dirname, `../App/Images/${name}${suffix}.png`), Buffer.from(small));
  }
}

/* Icons */

const line = (d: string, stroke: string): Drawing => ({ shapes: [{ d, stroke }] });
/**
 * A shape with only a fill gets no outline, just as one from line gets no filling: the colour that
 * is left out is later painted as none.
 */
const solid = (d: string, fill = "ink"): Drawing => ({ shapes: [{ d, fill }] });
/**
 * The knob is the starting point of its circle, at the left edge. M13 12 draws it from 13 to 21
 * around 17, and M3 12 from 3 to 11 around 7. Those are the centres of the track's round ends,
 * whose radius is 5 against the knob's 4, so a rim of 1 shows in both positions.
 */
const toggle = (knob: string, track: string): Drawing => ({
  width: 34,
  shapes: [
    { d: "M7 7h10a5 5 0 0 1 0 10H7a5 5 0 0 1 0-10", fill: track },
    { d: `${knob}a4 4 0 1 0 8 0a4 4 0 1 0-8 0`, fill: "#ffffff" },
  ],
});

/**
 * Each key is the name of the file that is written, so renaming one breaks the places that load
 * it. A value is either bare path data or a Drawing, and layOut takes both. Those from drawings
 * follow the app's own icons when these change; where one is spread, the width after it replaces
 * its own.
 */
const icons: Record<string, string | Drawing> = {
  pinLocation: { ...drawings.MapPinActive, width: 30 },
  ic_payment_option: drawings.Card,
  ic_store_hours: "M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0m9 0l3 2m-3-7v5",
  ic_warning: line("M3 12a9 9 0 1 0 18 0a9 9 0 0 0-18 0m9-4v4m0 4h.01", "#BA0000"),
  ic_order_bag: drawings.Bag,
  location: drawings.StorLocator,
  spinner: {
    width: 25,
    shapes: [
      { d: "M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0", stroke: "#E6E6E6" },
      { d: "M12 3a9 9 0 0 1 9 9", stroke: "ink" },
    ],
  },
  ic_star: drawings.BenefitsStart,
  ic_star_solid: { shapes: [{ d: drawings.BenefitsStart, fill: "ink", stroke: "ink" }] },
  ic_pricetag:
    "M6.5 7.5a1 1 0 1 0 2 0a1 1 0 1 0-2 0M3 6v5.172a2 2 0 0 0 .586 1.414l7.71 7.71a2.41 2.41 0 0 0 3.408 0l5.592-5.592a2.41 2.41 0 0 0 0-3.408l-7.71-7.71A2 2 0 0 0 11.172 3H6a3 3 0 0 0-3 3",
  ic_truck: drawings.Delivery,
  ic_external_link: "M12 6H6a2 2 0 0 0-2 2v10a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2v-6m-7 1l9-9m-5 0h5v5",
  ic_envelope_receive: "M3 9l9 6l9-6l-9-6zM21 9v10a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V9m0 10l6-6m6 0l6 6",
  ic_warning_triangle: line(
    "M12 9v4m-1.637-9.409L2.257 17.125a1.914 1.914 0 0 0 1.636 2.871h16.214a1.914 1.914 0 0 0 1.636-2.87L13.637 3.59a1.914 1.914 0 0 0-3.274 0M12 16h.01",
    "#C58816",
  ),
  logo_paypal: {
    width: 25,
    shapes: [
      { d: "M2 6a4 4 0 0 1 4-4h12a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4H6a4 4 0 0 1-4-4z", fill: "ink" },
      {
        d: "M9.6 17L7.4 17L9.3 7.4L13.2 7.4Q15 7.4 16 8.2Q17 8.9 17 10.4Q17 11.6 16.4 12.5Q15.9 13.4 14.8 13.9Q13.8 14.3 12.3 14.3L9.2 14.3L10.4 13.3L9.6 17M11.4 8.1L10.3 13.6L9.5 12.5L12.4 12.5Q13.5 12.5 14.1 12Q14.7 11.5 14.7 10.6Q14.7 9.9 14.3 9.5Q13.8 9.2 13 9.2L10.2 9.2",
        fill: "#ffffff",
      },
    ],
  },
  ic_paypal: {
    box: [0, 0, 60, 17],
    shapes: [
      {
        d: "M4.8 13L2.5 13L4.5 3.2L8.4 3.2Q10.3 3.2 11.3 4Q12.3 4.8 12.3 6.2Q12.3 7.5 11.7 8.4Q11.1 9.3 10.1 9.8Q9 10.3 7.5 10.3L4.3 10.3L5.5 9.2L4.8 13M6.6 3.9L5.5 9.5L4.7 8.4L7.6 8.4Q8.7 8.4 9.4 7.9Q10 7.4 10 6.4Q10 5.7 9.5 5.4Q9 5 8.2 5L5.4 5L6.6 3.9M16.5 13.1Q15.6 13.1 14.9 12.7Q14.1 12.3 13.7 11.6Q13.2 10.8 13.2 9.7Q13.2 8.8 13.5 8Q13.8 7.2 14.4 6.6Q15 6 15.8 5.7Q16.5 5.3 17.4 5.3Q18.3 5.3 19 5.7Q19.7 6 20 6.8Q20.3 7.5 20.2 8.7Q20.2 10 19.7 11Q19.2 12 18.4 12.6Q17.6 13.1 16.5 13.1M17.1 11.3Q17.8 11.3 18.3 11Q18.8 10.7 19.1 10.1Q19.4 9.6 19.4 8.8Q19.4 8 18.9 7.6Q18.4 7.1 17.6 7.1Q17 7.1 16.5 7.5Q16 7.8 15.7 8.3Q15.4 8.9 15.4 9.6Q15.4 10.4 15.9 10.9Q16.3 11.3 17.1 11.3M20.7 13L18.6 13L18.9 11.5L19.4 9.2L19.7 7L20 5.4L22.2 5.4L20.7 13M23.8 15.8Q23.3 15.8 22.7 15.7Q22.1 15.5 21.8 15.2L22.8 13.6Q23 13.8 23.3 13.9Q23.6 14.1 24 14.1Q24.4 14.1 24.7 13.9Q25.1 13.6 25.4 13.1L26 12.2L26.2 12L30.2 5.4L32.3 5.4L27.3 13.5Q26.7 14.4 26.2 14.9Q25.7 15.4 25.1 15.6Q24.6 15.8 23.8 15.8M27.3 11.8L25.5 13.3L23.7 5.4L25.9 5.4L27.3 11.8M34.7 13L32.4 13L34.4 3.2L38.4 3.2Q40.2 3.2 41.2 4Q42.2 4.8 42.2 6.2Q42.2 7.5 41.6 8.4Q41.1 9.3 40 9.8Q38.9 10.3 37.4 10.3L34.2 10.3L35.5 9.2L34.7 13M36.5 3.9L35.4 9.5L34.6 8.4L37.5 8.4Q38.7 8.4 39.3 7.9Q39.9 7.4 39.9 6.4Q39.9 5.7 39.4 5.4Q39 5 38.1 5L35.3 5L36.5 3.9M46.4 13.1Q45.5 13.1 44.8 12.7Q44 12.3 43.6 11.6Q43.1 10.8 43.1 9.7Q43.1 8.8 43.4 8Q43.8 7.2 44.3 6.6Q44.9 6 45.7 5.7Q46.4 5.3 47.3 5.3Q48.2 5.3 48.9 5.7Q49.6 6 49.9 6.8Q50.2 7.5 50.2 8.7Q50.1 10 49.6 11Q49.1 12 48.3 12.6Q47.5 13.1 46.4 13.1M47.1 11.3Q47.7 11.3 48.2 11Q48.7 10.7 49 10.1Q49.3 9.6 49.3 8.8Q49.3 8 48.8 7.6Q48.4 7.1 47.6 7.1Q46.9 7.1 46.4 7.5Q45.9 7.8 45.6 8.3Q45.3 8.9 45.3 9.6Q45.3 10.4 45.8 10.9Q46.2 11.3 47.1 11.3M50.6 13L48.6 13L48.9 11.5L49.3 9.2L49.6 7L50 5.4L52.1 5.4L50.6 13M55.4 13L53.2 13L55.3 2.6L57.5 2.6",
        fill: "ink",
      },
    ],
  },
  test_visa: drawings.Visa,
  ic_check_circle: drawings.CircleCheckSolid,
  ic_apple_pay: {
    box: [0, 0, 45, 28],
    shapes: [
      ...drawings.Visa.shapes.slice(0, 1),
      {
        d: "M12.9 12.6L12 12.6L14.1 7.9L14.9 7.9L17 12.6L16.1 12.6L14.3 8.4L14.7 8.4L12.9 12.6M15.9 11.5L13 11.5L13.2 10.8L15.7 10.8L15.9 11.5M19.8 12.6Q19.4 12.6 19 12.4Q18.6 12.2 18.4 11.8Q18.2 11.4 18.2 10.8Q18.2 10.2 18.4 9.8Q18.6 9.4 19 9.2Q19.3 9 19.8 9Q20.3 9 20.7 9.2Q21.1 9.5 21.4 9.9Q21.6 10.3 21.6 10.8Q21.6 11.4 21.4 11.8Q21.1 12.2 20.7 12.4Q20.3 12.6 19.8 12.6M18.7 13.9L17.8 13.9L17.8 9.1L18.6 9.1L18.6 9.9L18.6 10.8L18.7 11.8L18.7 13.9M19.7 11.9Q20 11.9 20.2 11.8Q20.5 11.7 20.6 11.4Q20.7 11.2 20.7 10.8Q20.7 10.5 20.6 10.2Q20.5 10 20.2 9.8Q20 9.7 19.7 9.7Q19.4 9.7 19.2 9.8Q18.9 10 18.8 10.2Q18.6 10.5 18.6 10.8Q18.6 11.2 18.8 11.4Q18.9 11.7 19.2 11.8Q19.4 11.9 19.7 11.9M24.6 12.6Q24.2 12.6 23.8 12.4Q23.5 12.2 23.3 11.8Q23.1 11.4 23.1 10.8Q23.1 10.2 23.3 9.8Q23.5 9.4 23.8 9.2Q24.2 9 24.6 9Q25.1 9 25.5 9.2Q25.9 9.5 26.2 9.9Q26.4 10.3 26.4 10.8Q26.4 11.4 26.2 11.8Q25.9 12.2 25.5 12.4Q25.1 12.6 24.6 12.6M23.5 13.9L22.6 13.9L22.6 9.1L23.4 9.1L23.4 9.9L23.4 10.8L23.5 11.8L23.5 13.9M24.5 11.9Q24.8 11.9 25.1 11.8Q25.3 11.7 25.4 11.4Q25.6 11.2 25.6 10.8Q25.6 10.5 25.4 10.2Q25.3 10 25.1 9.8Q24.8 9.7 24.5 9.7Q24.2 9.7 24 9.8Q23.7 10 23.6 10.2Q23.5 10.5 23.5 10.8Q23.5 11.2 23.6 11.4Q23.7 11.7 24 11.8Q24.2 11.9 24.5 11.9M28.3 12.6L27.5 12.6L27.5 7.7L28.3 7.7L28.3 12.6M31.3 12.6Q30.7 12.6 30.3 12.4Q29.9 12.2 29.6 11.8Q29.4 11.4 29.4 10.8Q29.4 10.3 29.6 9.9Q29.8 9.5 30.3 9.2Q30.7 9 31.2 9Q31.7 9 32.1 9.2Q32.5 9.5 32.8 9.9Q33 10.3 33 10.8Q33 10.9 33 11Q33 11 33 11.1L30 11.1L30 10.5L32.5 10.5L32.2 10.7Q32.2 10.4 32.1 10.2Q32 9.9 31.7 9.8Q31.5 9.7 31.2 9.7Q30.9 9.7 30.7 9.8Q30.4 9.9 30.3 10.2Q30.2 10.4 30.2 10.7L30.2 10.9Q30.2 11.2 30.3 11.4Q30.5 11.7 30.7 11.8Q31 11.9 31.4 11.9Q31.7 11.9 31.9 11.8Q32.1 11.8 32.3 11.6L32.8 12.1Q32.5 12.3 32.2 12.5Q31.8 12.6 31.3 12.6M16.3 22.3L15.2 22.3L15.2 16.9L17.5 16.9Q18.2 16.9 18.7 17.1Q19.2 17.3 19.5 17.8Q19.8 18.2 19.8 18.8Q19.8 19.4 19.5 19.8Q19.2 20.3 18.7 20.5Q18.2 20.7 17.5 20.7L15.8 20.7L16.3 20.3L16.3 22.3M16.3 17.2L16.3 20.4L15.8 19.9L17.4 19.9Q18.1 19.9 18.4 19.6Q18.8 19.3 18.8 18.8Q18.8 18.3 18.4 18Q18.1 17.7 17.4 17.7L15.8 17.7L16.3 17.2M24.4 22.3L23.5 22.3L23.5 21.5L23.5 21.3L23.5 19.8Q23.5 19.4 23.2 19.2Q23 18.9 22.4 18.9Q22.1 18.9 21.7 19Q21.4 19.1 21.2 19.3L20.8 18.6Q21.1 18.4 21.6 18.2Q22.1 18.1 22.6 18.1Q23.4 18.1 23.9 18.5Q24.4 19 24.4 19.9L24.4 22.3M22.2 22.4Q21.8 22.4 21.4 22.2Q21.1 22 20.9 21.8Q20.7 21.5 20.7 21.1Q20.7 20.8 20.8 20.5Q21 20.2 21.4 20Q21.8 19.9 22.4 19.9L23.6 19.9L23.6 20.5L22.5 20.5Q22 20.5 21.8 20.7Q21.6 20.8 21.6 21.1Q21.6 21.3 21.8 21.5Q22 21.6 22.4 21.6Q22.8 21.6 23.1 21.5Q23.3 21.3 23.5 21L23.6 21.6Q23.5 22 23.1 22.2Q22.8 22.4 22.2 22.4M26.2 23.9Q25.9 23.9 25.6 23.8Q25.3 23.7 25.1 23.5L25.5 22.8Q25.6 22.9 25.8 23Q26 23.1 26.2 23.1Q26.5 23.1 26.6 22.9Q26.8 22.8 26.9 22.5L27.2 21.9L27.3 21.8L28.8 18.2L29.8 18.2L27.8 22.6Q27.6 23.1 27.4 23.4Q27.1 23.6 26.9 23.7Q26.6 23.9 26.2 23.9M27.7 21.7L27.1 22.4L25.2 18.2L26.2 18.2",
        fill: "ink",
      },
    ],
  },
  ic_info_circle_filled: solid(
    "M12 2c5.523 0 10 4.477 10 10a10 10 0 0 1-19.995.324L2 12l.004-.28C2.152 6.327 6.57 2 12 2m0 9h-1l-.117.007a1 1 0 0 0 0 1.986L11 13v3l.007.117a1 1 0 0 0 .876.876L12 17h1l.117-.007a1 1 0 0 0 .876-.876L14 16l-.007-.117a1 1 0 0 0-.764-.857l-.112-.02L13 15v-3l-.007-.117a1 1 0 0 0-.876-.876zm.01-3l-.127.007a1 1 0 0 0 0 1.986L12 10l.127-.007a1 1 0 0 0 0-1.986z",
    GOLD,
  ),
  ic_exclamation_triangle_filled: solid(
    "M12 1.67c.955 0 1.845.467 2.39 1.247l.105.16l8.114 13.548a2.914 2.914 0 0 1-2.307 4.363l-.195.008H3.882a2.914 2.914 0 0 1-2.582-4.2l.099-.185l8.11-13.538A2.91 2.91 0 0 1 12 1.67M12.01 15l-.127.007a1 1 0 0 0 0 1.986L12 17l.127-.007a1 1 0 0 0 0-1.986zM12 8a1 1 0 0 0-.993.883L11 9v4l.007.117a1 1 0 0 0 1.986 0L13 13V9l-.007-.117A1 1 0 0 0 12 8",
    "#BA0000",
  ),
  ic_phone: "M5 4h4l2 5l-2.5 1.5a11 11 0 0 0 5 5L15 13l5 2v4a2 2 0 0 1-2 2A16 16 0 0 1 3 6a2 2 0 0 1 2-2",
  ic_check: drawings.CheckMark,
  ic_clock: "M3 12a9 9 0 1 0 18 0a9 9 0 0 0-18 0M12 7v5l3 3",
  ic_minus_circle: "M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0m6 0h6",
  ic_plus_circle: "M3 12a9 9 0 1 0 18 0a9 9 0 0 0-18 0m6 0h6m-3-3v6",
  ic_email: "M3 7a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2zM3 7l9 6l9-6",
  ic_list_ui_alt:
    "M13 5h8m-8 4h5m-5 6h8m-8 4h5M3 5a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1zm0 10a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1z",
  ic_circle: "M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0",
  ic_check_square: solid(
    "M18.333 2c1.96 0 3.56 1.537 3.662 3.472l.005.195v12.666c0 1.96-1.537 3.56-3.472 3.662l-.195.005H5.667a3.667 3.667 0 0 1-3.662-3.472L2 18.333V5.667c0-1.96 1.537-3.56 3.472-3.662L5.667 2zm-2.626 7.293a1 1 0 0 0-1.414 0L11 12.585l-1.293-1.292l-.094-.083a1 1 0 0 0-1.32 1.497l2 2l.094.083a1 1 0 0 0 1.32-.083l4-4l.083-.094a1 1 0 0 0-.083-1.32",
  ),
  ic_square: "M3 5a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z",
  ic_delivery_truck:
    "M5 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0m10 0a2 2 0 1 0 4 0a2 2 0 1 0-4 0M5 17H3v-4M2 5h11v12m-4 0h6m4 0h2v-6h-8m0-5h5l3 5M3 9h4",
  ic_payment_card: drawings.Card,
  ic_map_pin: drawings.StorLocator,
  ic_map_marker_alt: solid(
    "M18.364 4.636a9 9 0 0 1 .203 12.519l-.203.21l-4.243 4.242a3 3 0 0 1-4.097.135l-.144-.135l-4.244-4.243A9 9 0 0 1 18.364 4.636M12 8a3 3 0 1 0 0 6a3 3 0 0 0 0-6",
  ),
  ic_user_location: drawings.CurrentLocation,
  ic_globe:
    "M3 12a9 9 0 1 0 18 0a9 9 0 0 0-18 0m.6-3h16.8M3.6 15h16.8M11.5 3a17 17 0 0 0 0 18m1-18a17 17 0 0 1 0 18",
  ic_paypal_outline:
    "M3 5a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2zM9.5 17V7.5h3.2a2.8 2.8 0 0 1 0 5.6H9.5",
  ic_comment_alt_info:
    "M3 20l1.3-3.9C1.976 12.663 2.874 8.228 6.4 5.726c3.526-2.501 8.59-2.296 11.845.48c3.255 2.777 3.695 7.266 1.029 10.501S11.659 20.922 7.7 19zM12 8.6v.01M11.2 11.6h.8v3.6h.8",
  ic_percentage: "M16 17a1 1 0 1 0 2 0a1 1 0 1 0-2 0M6 7a1 1 0 1 0 2 0a1 1 0 1 0-2 0m0 11L18 6",
  ic_ticket:
    "M15 5v2m0 4v2m0 4v2M5 5h14a2 2 0 0 1 2 2v3a2 2 0 0 0 0 4v3a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-3a2 2 0 0 0 0-4V7a2 2 0 0 1 2-2",
  ic_apple_alt:
    "M4 11.319c0 3.102.444 5.319 2.222 7.978c1.351 1.797 3.156 2.247 5.08.988c.426-.268.97-.268 1.397 0c1.923 1.26 3.728.809 5.079-.988C19.556 16.637 20 14.421 20 11.32C20 8.659 18.01 6 15.556 6c-1.267 0-2.41.693-3.22 1.44a.5.5 0 0 1-.672 0C10.855 6.694 9.711 6 8.444 6C5.99 6 4 8.66 4 11.319M7 12c0-1.47.454-2.34 1.5-3M12 7c0-1.2.867-4 3-4",
  ic_gift: drawings.BenefitsGift,
  ic_file_search_alt:
    "M14 3v4a1 1 0 0 0 1 1h4M12 21H7a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h7l5 5v4.5M14 17.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0m4.5 2L21 22",
  ic_tag_alt:
    "M3 8v4.172a2 2 0 0 0 .586 1.414l5.71 5.71a2.41 2.41 0 0 0 3.408 0l3.592-3.592a2.41 2.41 0 0 0 0-3.408l-5.71-5.71A2 2 0 0 0 9.172 6H5a2 2 0 0 0-2 2M18 19l1.592-1.592a4.82 4.82 0 0 0 0-6.816L15 6m-8 4h-.01",
  ic_heart_break: "M19.5 12.572L12 20l-7.5-7.428A5 5 0 1 1 12 6.006a5 5 0 1 1 7.5 6.572M12 6l-2 4l4 3l-2 4v3",
  "uil_toggle-on": toggle("M13 12", GOLD),
  "uil_toggle-off": toggle("M3 12", "#747474"),
  bootsplash_logo: { ...drawings.LogoMonogram, width: 160 },
};

// This loop ends before the scenes further down are begun, so the icons are already on disk if a
// scene fails.
for (const [name, drawing] of Object.entries(icons)) {
  const { shapes, width, height, viewBox, strokeWidth } = layOut(drawing);
  // The default matters because SVG fills a path with black when it names no fill. A PNG can't
  // take its colour from the app's theme, so ink becomes a fixed dark grey here; other colours
  // pass unchanged.
  const paint = (colour = "none") => (colour === "ink" ? "#181818" : colour);
  // Later shapes cover earlier ones, so their order counts: the toggle's track comes before its
  // knob, and the spinner's grey ring before its dark quarter.
  const paths = shapes.map(
    ({ d, fill, stroke }) => `<path d="${d}" fill="${paint(fill)}" stroke="${paint(stroke)}"/>`,
  );
  // Set once on the root, as the paths inherit them. They have no effect on a shape whose stroke
  // is none.
  const attributes = `viewBox="${viewBox}" stroke-width="${strokeWidth}" stroke-linecap="round" stroke-linejoin="round"`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ${attributes}>${paths.join("")}</svg>`;
  await save(name, svg, width);
}

/* Scenes. All are 100 units wide. */

type Stand = Spot & { prop: Prop };

/**
 * Places a prop in units of the picture's width and gives it a box 1.2 times as high as wide: a
 * width of 20 makes a height of 24. Things stand on the floor unless on says otherwise, as for the
 * two on the plinth.
 */
const stand = (prop: Prop, x: number, bottom: number, width: number, on: Spot["on"] = "floor"): Stand => ({
  prop,
  x,
  bottom,
  width,
  height: width * 1.2,
  on,
});

/** Enough for the sharpest file. */
const PIXELS = 1170;

async function things(stands: Stand[]) {
  // All drawings of a scene load at the same time. The prop is taken off, so that put receives
  // only the place.
  const drawn = stands.map(async ({ prop, ...spot }) => {
    const thing = await loadThing(prop);
    // A misspelt name ends the script here instead of leaving a gap in the picture that nobody may
    // notice.
    if (!thing) throw new Error(`There is no drawing named ${prop[0]}`);
    // The widest picture with things in it is 390 points, and three times that is the 1170 of
    // PIXELS. A wider scene with props needs a larger number to stay sharp.
    return put(thing, spot, PIXELS);
  });
  // Promise.all keeps the order of the stands, whichever loads first, so a later stand is painted
  // over an earlier one.
  return (await Promise.all(drawn)).join("");
}

/** In a room of one colour, before what else is there. */
const inRoom = async (
  ground: string,
  height: number,
  floor: number,
  stands: Stand[],
  behind: string | Promise<string> = "",
): Promise<Scene> => ({
  height,
  body: room(ground, height, floor) + (await behind) + (await things(stands)),
});

/** On whatever is behind the picture. */
const free = async (height: number, stands: Stand[]): Promise<Scene> => ({
  height,
  body: `<defs>${CONTACT}</defs>${await things(stands)}`,
});

/** The store's cards, each with a soft shadow, from the back to the front. */
async function cards(places: { name: string; x: number; y: number; width: number; turn: number }[]) {
  const drawn = places.map(async ({ name, x, y, width, turn }) => {
    // The card is first drawn as a picture of its own, at its share of the full width: 56 of 100
    // units gives about 655 pixels. The cast relies on a name that cardScene knows.
    const face = await renderPng(sceneSvg(cardScene(name) as Scene), (width / 100) * PIXELS);
    // Five faint rectangles lie on each other, each half a unit larger on every side than the
    // last. From edge 0 to 2 the box grows from 100 by 66 to 104 by 70. Where all five overlap
    // they add up to about 23 percent, and at the outer rim only one is left with 5, which makes
    // the soft edge. The offset of 1 moves the shadow downwards.
    const shadow = [0, 0.5, 1, 1.5, 2].map(
      (edge) =>
        `<rect x="${-edge}" y="${1 - edge}" width="${100 + 2 * edge}" height="${66 + 2 * edge}" rx="${3 + edge}" fill="#1c1613" opacity="0.05"/>`,
    );
    // The transforms work from right to left: the centre of the 100 by 65 card goes to the origin,
    // is scaled and turned there, and then moved to x and y. So x and y name the card's centre,
    // and a turn doesn't shift it. The shadow is in the same group and turns along.
    return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${width / 100}) translate(-50 -32.5)">${shadow.join("")}
      <image width="100" height="65" href="data:image/png;base64,${face.toString("base64")}"/></g>`;
  });
  return (await Promise.all(drawn)).join("");
}

/**
 * The order is the depth: vanta lies at the back and marvosa, the last, in front. The picture
 * credit_cards_new skips the first entry and so shows only the front two.
 */
const fan = [
  { name: "vanta", x: 62, y: 26, width: 56, turn: 12 },
  { name: "orbel", x: 50, y: 30, width: 56, turn: 0 },
  { name: "marvosa", x: 38, y: 36, width: 56, turn: -12 },
];

/** For products without a picture. */
const noPicture = (height: number): Scene => ({
  height,
  body: `<rect width="100" height="${height}" fill="#F3F2F0"/><g transform="translate(36 ${height / 2 - 14}) scale(0.28)">${monogram("#D5D1CB")}</g>`,
});

/** A white bar with a bump for the button in its middle, drawn for this width in points. */
const tabBar = (points: number): Scene => {
  // The bump is 72 points wide, so half of it, 36, is taken from the middle: it starts at 159 on a
  // bar of 390 points and at 348 on one of 768.
  const middle = points / 2 - 36;
  // Rises from 0 17 to its top at 36 0 and falls to 72 17, level with the bar's upper edge. The
  // capital C commands hold absolute coordinates, so the bump must be moved by a translate;
  // another starting point would tear the curve.
  const bump =
    "c4.553 0 8.563-1.752 11.455-5.298C17.277 4.557 26.11 0 36 0c9.89 0 18.723 3.557 24.545 10.702C63.437 14.248 67.447 17 72 17";
  // The bar is drawn in points and scaled to the 100 units of a scene. It is 81 points high, 17
  // for the bump and 64 below it, which makes 8100 / 390, or about 20.8 units. Saved at its own
  // width, each bar thus keeps the same height and bump in points.
  return {
    height: 8100 / points,
    body: `<g transform="scale(${100 / points})"><path d="M0 17h${points}v64H0z" fill="#fff"/><path transform="translate(${middle} 0)" d="M0 17${bump}z" fill="#fff"/></g>`,
  };
};

/**
 * The plinth takes this colour as well as the rooms, so that it looks cut from the same material.
 */
const dark = "#2b2523";

/**
 * The width is in points, while the numbers inside a scene are hundredths of that width. A height
 * of 75 at 300 points is 225 points, and 137 is 411. Scenes with props or cards are promises that
 * start to draw as this object is built. In a room, things on the floor have a bottom between the
 * floor line and the height, such as 42 between 36 and 46.
 */
const scenes: Record<string, { width: number; scene: Scene | Promise<Scene> }> = {
  img_no_photo: { width: 300, scene: noPicture(75) },
  no_image: { width: 300, scene: noPicture(137) },
  img_login_illustration: {
    width: 280,
    scene: free(62, [
      stand(["shopping-bags", "#7a1f35"], 45, 57, 46),
      stand(["wrapped-gift", GOLD], 76, 58, 19),
    ]),
  },
  img_empty_address: {
    width: 220,
    scene: free(80, [
      stand(["house-with-garden"], 44, 72, 58),
      stand(["closed-mailbox-with-raised-flag"], 82, 74, 24),
    ]),
  },
  ic_empty_inbox_lux: {
    width: 160,
    scene: free(80, [stand(["open-mailbox-with-lowered-flag"], 48, 74, 60)]),
  },
  header_account_bg: {
    width: 390,
    scene: inRoom("#e6d8ca", 46, 36, [stand(["handbag", "#8a4b2f"], 80, 42, 21)]),
  },
  lux_guest_account_bg: {
    width: 390,
    scene: inRoom(dark, 56, 45, [stand(["shopping-bags", GOLD], 76, 51, 27)]),
  },
  lux_register_user_account_bg: {
    width: 390,
    scene: inRoom(dark, 56, 45, [
      stand(["handbag", "#a33a3f"], 71, 50, 23),
      stand(["high-heeled-shoe", GOLD], 89, 53, 14),
    ]),
  },
  header_checkout_confirmation: {
    width: 390,
    scene: inRoom(
      dark,
      146,
      96,
      [
        stand(["shopping-bags", "#c9a24f"], 45, 92, 38, "block"),
        stand(["wrapped-gift", "#a33a3f"], 70, 94, 15, "block"),
      ],
      plinth(50, 92, 62, 112, dark),
    ),
  },
  "order-confirmation-bg": {
    width: 390,
    scene: inRoom("#cfc6bc", 216, 168, [
      stand(["shopping-bags", "#7a1f35"], 38, 190, 52),
      stand(["wrapped-gift", GOLD], 76, 194, 26),
    ]),
  },
  tab_bar_background: { width: 390, scene: tabBar(390) },
  tab_bar_background_tablet: { width: 768, scene: tabBar(768) },
  credit_cards: { width: 300, scene: cards(fan).then((body) => ({ height: 66, body })) },
  credit_cards_new: { width: 300, scene: cards(fan.slice(1)).then((body) => ({ height: 66, body })) },
  "size-guide": {
    width: 300,
    scene: free(70, [stand(["t-shirt", "#c9d5dc"], 42, 64, 48), stand(["triangular-ruler"], 82, 65, 22)]),
  },
  "pointscreen-bg": {
    width: 390,
    scene: inRoom("#f3e6cf", 50, 39, [stand(["star", GOLD], 84, 45, 16), stand(["star", GOLD], 69, 46, 9)]),
  },
  discover_card: {
    width: 390,
    scene: inRoom(
      "#d8cdbf",
      52,
      42,
      [stand(["shopping-bags", "#7a1f35"], 81, 48, 22)],
      cards([
        { name: "vanta", x: 40, y: 22, width: 42, turn: 6 },
        { name: "marvosa", x: 34, y: 28, width: 42, turn: -6 },
      ]),
    ),
  },
  benefit_description: {
    width: 390,
    scene: inRoom("#ecd9d4", 52, 41, [
      stand(["wrapped-gift", "#7a1f35"], 46, 47, 24),
      stand(["bouquet"], 67, 48, 17),
    ]),
  },
  help_description: {
    width: 390,
    scene: inRoom("#cfd9d6", 52, 41, [stand(["telephone", "#24505a"], 50, 47, 27)]),
  },
};

// Adds three pictures for each card, and has to run before the loop that saves. The names must be
// ones that cardScene knows, both alone and with -icon after them.
for (const tier of ["vanta", "orbel", "marvosa"]) {
  const icon = cardScene(`${tier}-icon`) as Scene;
  // Both sizes share one scene but are rendered separately, at 32 and 96 pixels here and at 64 and
  // 192 for the medium one.
  scenes[`${tier}-card`] = { width: 32, scene: icon };
  scenes[`${tier}-card-medium`] = { width: 64, scene: icon };
  // The same scene that cards puts into its fans, here filling the whole picture without shadow or
  // turn.
  scenes[`${tier}_card_bg`] = { width: 358, scene: cardScene(tier) as Scene };
}

// Pictures are rendered and written one after the other. Awaiting a scene that is no promise just
// gives it back, so both kinds go the same way.
for (const [name, { width, scene }] of Object.entries(scenes)) {
  await save(name, sceneSvg(await scene), width);
}
