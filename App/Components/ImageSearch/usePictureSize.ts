import { noop } from "@lib/pure/noop";
import { useEffect, useState } from "react";
import { Image } from "react-native";

/** How large a picture is by itself; unknown until it is there. */
export function usePictureSize(source: string) {
  const [measured, setMeasured] = useState<{ source: string; width: number; height: number }>();
  useEffect(() => {
    let isLeft = false;
    if (source) {
      Image.getSize(source, (width, height) => !isLeft && setMeasured({ source, width, height }), noop);
    }
    return () => {
      isLeft = true;
    };
  }, [source]);
  return measured?.source === source ? measured : undefined;
}
