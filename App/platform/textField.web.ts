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
let typed = { text: "", caret: null as number | null };
const isInput = (target: EventTarget | null) => target instanceof HTMLInputElement;
const before = ({ target }: Event) => {
  if (isInput(target)) typed = { text: target.value, caret: target.selectionEnd };
};
const after = ({ target }: Event) => {
  if (!isInput(target) || target.value === typed.text || typed.caret === null) return;
  const wanted = behind(typed.text, typed.caret);
  let caret = target.value.length;
  while (caret > 0 && behind(target.value, caret) < wanted) caret--;
  target.setSelectionRange(caret, caret);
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
