import { openWork } from "@platform/openWork";
import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";

/** Says that somebody pays on this screen, as long as it is in front. */
export function usePaying(isPaying = true) {
  const isHere = useIsFocused() && isPaying;
  useEffect(() => (isHere ? openWork.pay() : undefined), [isHere]);
}
