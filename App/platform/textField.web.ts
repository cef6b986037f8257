import { Palette } from "../Themes/Palette";
import type { TextField } from "./textField.types";

// A browser shows what it filled in before it tells any script, on a blue ground.
const style = document.createElement("style");
style.textContent = `
input:autofill { background-clip: text; -webkit-text-fill-color: ${Palette.black}; }
[data-floating-label]:has(+ * :autofill) { transform: translateY(-20px) !important; }
[data-floating-label]:has(+ * :autofill) > :first-child { font-size: 10px !important; line-height: 12px !important; }
input::-webkit-search-cancel-button { display: none; }
`;
document.head.append(style);

/**
 * A text that isn't quite the typed one, grouped or cleaned, sends the caret to its end. It belongs before the same
 * characters as in the typed one. The first listener hears of a change before the app does, the second after it.
 */
const behind = (text: string, caret: number) => text.slice(caret).replace(/[\s,$]/g, "").length;
const focused = () =>
  document.activeElement instanceof HTMLInputElement ? document.activeElement : undefined;
let typed = { text: "", caret: null as number | null };
const before = () => {
  const input = focused();
  typed = { text: input?.value ?? "", caret: input?.selectionEnd ?? null };
};
const after = () => {
  const input = focused();
  if (!input || typed.caret === null || input.value === typed.text) return;
  const rest = typed.text.slice(typed.caret);
  const wanted = behind(rest, 0);
  let caret = input.value.length - (input.value.endsWith(rest) ? rest.length : 0);
  while (caret > 0 && behind(input.value, caret) < wanted) caret--;
  input.setSelectionRange(caret, caret);
};
document.addEventListener("input", before, true);
document.addEventListener("input", after);

const dataSet = { floatingLabel: "" };
const onMouseDown = (event: MouseEvent) => event.preventDefault();

export const textField: TextField = {
  floatingLabel: { dataSet } as object,
  searchInput: { inputMode: "search" },
  keepsFocus: { onMouseDown } as object,
  autoComplete: (word) => word,
};
