import { useEffect } from "react";

/** Tells a form's owner whether it can be sent; one that is gone can't. */
export function useValidityReport(isValid: boolean, report: (isValid: boolean) => void) {
  useEffect(() => {
    report(isValid);
    return () => report(false);
  }, [isValid, report]);
}
