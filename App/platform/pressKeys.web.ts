/** Keys that the toolkit leaves to the browser, which knows them only for elements of its own. */
const keys: Record<string, string | undefined> = {
  link: "Enter",
  checkbox: " ",
  combobox: " ",
  radio: " ",
  tab: " ",
};

const press = (event: KeyboardEvent) => {
  const control = event.target as HTMLElement;
  const isLeftOut = keys[control.getAttribute("role") ?? ""] === event.key;
  if (!isLeftOut || event.repeat || control.matches("a, input, select")) return;
  event.preventDefault();
  control.click();
};
document.addEventListener("keydown", press, true); // the toolkit keeps it from going further
