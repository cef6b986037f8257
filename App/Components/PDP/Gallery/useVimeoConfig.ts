/*
 * Fetches the player configuration of a video and takes one still picture address from it, cached
 * by video id; without an id no request is made.
 */
import { judge, record, tableOf, text } from "@lib/pure/shapes";
import { useQuery } from "@tanstack/react-query";
import axios from "axios";
import { getVideoId, videoAddress } from "./videoAddress";

const playerConfig = record({}, { video: record({}, { thumbs: tableOf(text) }) });

async function getThumbnail(id: string) {
  const { data } = await axios.get(`${videoAddress(id)}/config`, { timeout: 30_000 });
  const thumbs = judge(data, playerConfig).video?.thumbs;
  // Falls through missing and empty entries alike, and ends in null because a query function must
  // not resolve to undefined.
  return thumbs?.base || thumbs?.[960] || thumbs?.[640] || null;
}

/** What the video service tells of a product's video: its still picture. */
export function useVimeoConfig(url?: string | null) {
  const id = getVideoId(url);
  const { data } = useQuery({
    queryKey: ["vimeoConfigThumbs", id],
    queryFn: () => getThumbnail(id),
    enabled: id !== "",
    meta: { keepOnDevice: true },
  });
  return { vimeoThumb: data ?? undefined };
}
