import { delay } from "@lib/promises";
import { queryClient } from "./queryClient";

/** Once the screen in front has what it asked for. Queries that wait for this are `patient`, by their `meta`. */
export async function whenQuiet() {
  do await delay(1000);
  while (queryClient.isFetching({ predicate: ({ meta }) => !meta?.patient }));
}
