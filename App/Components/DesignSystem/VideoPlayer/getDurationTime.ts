/** "01:05", from an hour on "01:02:05"; empty for a length that isn't known. */
export function getDurationTime(seconds?: number) {
  if (seconds === undefined || !Number.isFinite(seconds)) return "";
  const hours = Math.floor(seconds / 3600) % 24;
  const parts = [Math.floor(seconds / 60) % 60, Math.floor(seconds % 60)];
  return (hours ? [hours, ...parts] : parts).map((part) => String(part).padStart(2, "0")).join(":");
}
