import { useConfigScreenRemote, useGetBannersQuery } from "@domain/content";

const nowhere: string[] = [];

/** Asks for what the home screen shows while the texts are still under way. The screen finds the answers. */
export function HomeAhead() {
  useGetBannersQuery(nowhere);
  useConfigScreenRemote();
  return null;
}
