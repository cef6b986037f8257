import { deviceTimezone, previewRecord } from "@config/previewRecord";
import { useAppetize } from "@storage";

/** Shows the content server's content as a hosted preview session would, until the next start. */
export function useMockAppetize() {
  const [preview, setPreview] = useAppetize();
  const isAppetize = preview?.isAppetize ?? false;

  const toggleAppetize = () => {
    if (preview?.isAppetize) return setPreview({ ...preview, isAppetize: false });
    setPreview({ ...previewRecord(true), timezone: deviceTimezone() });
  };
  return { isAppetize, toggleAppetize };
}
