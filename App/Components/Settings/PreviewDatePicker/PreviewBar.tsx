import { useAppetize } from "@storage";
import { PreviewDatePicker } from "./PreviewDatePicker";

/** Lets a preview session choose its moment, and ends it. Everyone else sees nothing. */
export function PreviewBar() {
  const [preview, setPreview] = useAppetize();
  if (!preview?.isAppetize || !preview.timeOverride) return null;
  return (
    <PreviewDatePicker
      selectedDate={preview.timeOverride / 1000}
      onSelectDate={(timeOverride) => setPreview({ ...preview, timeOverride })}
      onClose={() => setPreview({ ...preview, isAppetize: false, timeOverride: Date.now() })}
    />
  );
}
