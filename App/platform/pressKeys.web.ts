/** Keys that the toolkit leaves to the browser, which knows them only for elements of its own. */
const keys: Record<string, string | undefined> = { link: "Enter", checkbox: " ", radio: " " };

const press = (event: KeyboardEvent) => {
  const control = event.target as HTMLElement;
  const isLeftOut = keys[control.getAttribute("role") ?? ""] === event.key && control.tagName !== "A";
  if (!isLeftOut || event.repeat) return;
  event.preventDefault();
  control.click();
};
document.addEventListener("keydown", press, true); // the toolkit keeps it from going further
