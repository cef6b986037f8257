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

const dataSet = { floatingLabel: "" };
const onMouseDown = (event: MouseEvent) => event.preventDefault();

export const textField: TextField = {
  floatingLabel: { dataSet } as object,
  searchInput: { inputMode: "search" },
  keepsFocus: { onMouseDown } as object,
  autoComplete: (word) => word,
};
