import { delay } from "@lib/pure/promises";
import { Platform } from "react-native";
import { queryClient } from "./queryClient";

/** In seconds, when nothing else is missing. A picture that only seems to be in sight may never be asked for. */
const LONGEST_WAIT_FOR_PICTURES = 10;

let openRequests = 0;

/** For requests that don't go through `queryClient`. Returns what ends it. */
export function beginRequest() {
  openRequests++;
  return () => {
    openRequests--;
  };
}

/**
 * Once the screen in front has what it asked for, in a browser its pictures too. Queries that wait for this are
 * `patient`, by their `meta`.
 */
export async function whenQuiet() {
  let patience = LONGEST_WAIT_FOR_PICTURES;
  do await delay(1000);
  while (isAnswerMissing() || (isPictureMissing() && patience-- > 0));
}

const isAnswerMissing = () =>
  openRequests > 0 || queryClient.isFetching({ predicate: ({ meta }) => !meta?.patient }) > 0;

const isPictureMissing = () =>
  Platform.OS === "web" && [...document.images].some((picture) => !picture.complete && isInSight(picture));

function isInSight(element: Element) {
  const { top, right, bottom, left } = element.getBoundingClientRect();
  return bottom > 0 && right > 0 && top < window.innerHeight && left < window.innerWidth;
}
