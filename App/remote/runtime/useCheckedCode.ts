import { useLayoutEffect, useState } from "react";
import { whenCheckable } from "./passedCode";
import { checkSignature, type Delivery, knownVerdict } from "./signature";

/** The code once its signature was found good. While newer code is being checked the former stays. */
export function useCheckedCode({ subject, code, revision, signature }: Delivery) {
  const [checked, setChecked] = useState(() => {
    const delivery = { subject, code, revision, signature };
    return knownVerdict(delivery) ? delivery : undefined;
  });

  useLayoutEffect(() => {
    const delivery = { subject, code, revision, signature };
    const settle = () => setChecked(checkSignature(delivery) ? delivery : undefined);
    if (knownVerdict(delivery) === undefined) return whenCheckable(settle);
    settle();
  }, [subject, code, revision, signature]);

  return checked?.subject === subject ? checked.code : undefined;
}
