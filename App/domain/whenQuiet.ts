import { delay } from "@lib/promises";
import { Platform } from "react-native";
import { queryClient } from "./queryClient";

/** In seconds. A picture that only seems to be in sight may never be asked for. */
const LONGEST_WAIT_FOR_PICTURES = 10;

/**
 * Once the screen in front has what it asked for, in a browser its pictures too. Queries that wait for this are
 * `patient`, by their `meta`.
 */
export async function whenQuiet() {
  let seconds = 0;
  const lacksPictures = () => seconds < LONGEST_WAIT_FOR_PICTURES && isPictureMissing();
  do {
    await delay(1000);
    seconds++;
  } while (queryClient.isFetching({ predicate: ({ meta }) => !meta?.patient }) || lacksPictures());
}

const isPictureMissing = () =>
  Platform.OS === "web" && [...document.images].some((picture) => !picture.complete && isInSight(picture));

function isInSight(element: Element) {
  const { top, right, bottom, left } = element.getBoundingClientRect();
  return bottom > 0 && right > 0 && top < window.innerHeight && left < window.innerWidth;
}
