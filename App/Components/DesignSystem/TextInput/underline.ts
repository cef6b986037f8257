/**
 * Picks the class for a field's bottom line: disabled goes before an error, and an error before
 * the focus. An empty error counts as none.
 */
type FieldState = { disabled: boolean; error?: string; focused: boolean };

export function underline({ disabled, error, focused }: FieldState) {
  if (disabled) return "border-disabled-background";
  if (error) return "border-service-error";
  return focused ? "border-accent" : "border-border";
}
