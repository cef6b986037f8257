// The one script of all storefront pages: what they tell the app, and what their forms need.

// A phone's web view gives the page this object, follows its addresses and runs the app's scripts in it.
// In the browser build the page stands in a frame, and does the same by messages.
if (window.parent !== window && !window.ReactNativeWebView) {
  const tell = (text) => window.parent.postMessage(text, "*");
  const tellAddress = () => tell(JSON.stringify({ type: "navigation", url: location.href }));
  window.ReactNativeWebView = { postMessage: tell };
  window.addEventListener("pageshow", tellAddress);
  window.addEventListener("popstate", tellAddress);
  window.addEventListener("message", ({ source, origin, data }) => {
    const { hostname } = new URL(origin === "null" ? "none:" : origin);
    const isApp =
      source === window.parent && [location.hostname, "localhost", "127.0.0.1"].includes(hostname);
    if (!isApp || data?.type !== "inject") return;
    const script = document.createElement("script");
    script.textContent = data.script;
    document.head.append(script);
  });
}

document.addEventListener("DOMContentLoaded", () => {
  // Asks for the app's style before the page has loaded, so that nothing jumps.
  window.ReactNativeWebView?.postMessage("injectCSS");

  for (const part of document.querySelectorAll("[data-when]")) {
    const { when, value } = part.dataset;
    const form = part.closest("form");
    const update = () => {
      const chosen = form.elements[when]?.value ?? "";
      part.hidden = part.disabled = !value.split(" ").includes(chosen);
    };
    form.addEventListener("change", update);
    update();
  }

  for (const input of document.querySelectorAll("[data-lookup]")) {
    input.addEventListener("input", () => lookUp(input));
  }
});

async function lookUp(input) {
  input.setCustomValidity("");
  const code = input.value;
  if (!/^\d{5}$/.test(code)) return;
  const answer = await fetch(`${input.dataset.lookup}?zipCode=${code}&ajax=true`)
    .then((response) => response.json())
    .catch(() => ({ error: true }));
  if (input.value !== code) return;
  if (answer.error) {
    input.setCustomValidity("No encontramos ese código postal.");
    return input.reportValidity();
  }
  const options = answer.listaColonias.map(({ nombre }) => new Option(nombre.toLowerCase()));
  input.form.elements.state_code.replaceChildren(...options);
  input.form.querySelector("[data-place]").textContent = `${answer.nombreMunicipio}, ${answer.nombreEstado}`;
}

document.addEventListener("submit", async (event) => {
  const form = event.target;
  if (form.dataset.placeOrder === undefined) return;
  event.preventDefault();
  const button = form.querySelector("button");
  button.disabled = true;
  document.querySelector(".error-message-alert").hidden = true;
  const answer = await fetch(form.action, { method: "POST", body: new FormData(form) })
    .then((response) => response.json())
    .catch(() => ({ error: "No pudimos completar tu compra. Intenta de nuevo." }));
  if (answer.next) return location.assign(answer.next);
  button.disabled = false;
  if (answer.error) return showError(answer.error);
  const input = form.elements[answer.field];
  input.setCustomValidity(answer.message);
  input.reportValidity();
  input.addEventListener("input", () => input.setCustomValidity(""), { once: true });
});

function showError(text) {
  const box = document.querySelector(".error-message-alert");
  // First the text, then the attribute: the app reads the text when an attribute changes.
  box.querySelector("p").textContent = text;
  box.hidden = false;
  box.scrollIntoView({ behavior: "smooth", block: "center" });
}
