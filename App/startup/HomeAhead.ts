import { useConfigScreenRemote, useGetBannersQuery } from "@domain/content";

const nowhere: string[] = [];

/** Asks for what the home screen shows while the texts are still under way, and holds the answers until it is there. */
export function HomeAhead() {
  useGetBannersQuery(nowhere);
  useConfigScreenRemote();
  return null;
}
