import { useEffect } from "react";
import { readInbox, useInbox } from "./inbox";

/** The messages for whoever is here, as they are now. Nothing until they have been read. */
export function useMessages() {
  useEffect(() => void readInbox(), []);
  return useInbox().messages;
}
