import { AsyncStorageKeys, getAsyncStorageItem, useAsyncStorageObject } from "./keyValue";
import { parseStored } from "./storedObject";

/** Store-card ids with the Unix time in seconds at which each was turned off. */
type Timestamps = Record<string, number>;

export function useCardsTurnedOffTimestamps() {
  const key = AsyncStorageKeys.cardsTurnedOffTimestamps;
  const [cardsTurnedOffTimestamps = {}, setTimestamps] = useAsyncStorageObject<Timestamps>(key);

  return {
    cardsTurnedOffTimestamps,
    updateCardTurnedOffTimestamp(cardId: string) {
      const stored = parseStored<Timestamps>(getAsyncStorageItem(key));
      setTimestamps({ ...stored, [cardId]: Math.floor(Date.now() / 1000) });
    },
  };
}
