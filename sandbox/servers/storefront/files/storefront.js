// The one script of all storefront pages: what they tell the app, and what their forms need.

// A phone's web view gives the page this object, follows its addresses and runs the app's scripts in it.
// In the browser build the page stands in a frame, and does the same by messages.
const isFramed = window.parent !== window && !window.ReactNativeWebView;
const tell = (text) => window.parent.postMessage(text, "*");
const tellAddress = () =>
  tell(JSON.stringify({ type: "navigation", url: location.href, title: document.title }));

if (isFramed) {
  window.ReactNativeWebView = { postMessage: tell };
  document.addEventListener("DOMContentLoaded", tellAddress);
  window.addEventListener("pageshow", ({ persisted }) => persisted && tellAddress());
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

// Each page that a frame opens by itself would be one more step for the browser's back button: the app opens it.
function openPage(address) {
  const url = new URL(address, location.href).href;
  if (isFramed) tell(JSON.stringify({ type: "follow", url }));
  else location.assign(url);
}

document.addEventListener("click", (event) => {
  const link = event.target.closest("a[href]");
  const isSamePage = link?.href.split("#")[0] === location.href.split("#")[0];
  if (!link || isSamePage || event.ctrlKey || event.metaKey || event.shiftKey) return;
  event.preventDefault();
  link.ariaBusy = "true";
  openPage(link.href);
});

// Coming back to a page that was kept, nothing is on its way any more.
window.addEventListener("pageshow", ({ persisted }) => {
  if (!persisted) return; // shown for the first time, it may have been pressed before all of it was there
  for (const pressed of document.querySelectorAll("[aria-busy]")) pressed.ariaBusy = null;
});

document.addEventListener("DOMContentLoaded", () => {
  // Asks for the app's style before the page has loaded, so that nothing jumps.
  window.ReactNativeWebView?.postMessage("injectCSS");
  prepareForms();
});

function prepareForms() {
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
}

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
  const place = `${answer.nombreMunicipio}, ${answer.nombreEstado}`.toLowerCase();
  input.form.querySelector("[data-place]").textContent = place.replace(
    /(?<!\p{L})(?!(de|del|la|las|los|y) )\p{L}/gu,
    (letter) => letter.toUpperCase(),
  );
}

document.addEventListener("submit", async (event) => {
  event.preventDefault();
  const { target: form, submitter } = event;
  const button = submitter ?? form.querySelector("button");
  if (button.ariaBusy) return;
  button.ariaBusy = "true";
  const answer = await send(form, submitter);
  if (answer.next) return openPage(answer.next);
  button.ariaBusy = null;

  if (answer.page) {
    document.querySelector("main").replaceWith(answer.page);
    prepareForms();
    window.scrollTo(0, 0);
  } else if (answer.field) {
    const input = form.elements[answer.field];
    input.setCustomValidity(answer.message);
    input.reportValidity();
    input.addEventListener("input", () => input.setCustomValidity(""), { once: true });
  } else if (form.dataset.placeOrder !== undefined) {
    showRefusal(answer.error ?? "No pudimos completar tu compra. Intenta de nuevo.");
  } else {
    showFailure(button);
  }
});

/** Where to go next, what is wrong, or the page that follows. Nothing when the shop doesn't answer. */
async function send(form, submitter) {
  try {
    const response = await fetch(form.getAttribute("action") ?? location.href, {
      method: "POST",
      headers: { accept: "application/json" },
      body: new FormData(form, submitter),
      signal: AbortSignal.timeout(40_000),
    });
    if (response.status === 401) return { next: location.href }; // the session has ended: that page tells it
    if (!response.ok) return {};
    if (response.headers.get("content-type")?.includes("json")) return await response.json();
    const page = new DOMParser().parseFromString(await response.text(), "text/html");
    return { page: page.querySelector("main") };
  } catch {
    return {};
  }
}

function showFailure(button) {
  const line = button.form.querySelector(".message") ?? document.createElement("p");
  line.className = "message";
  line.role = "alert";
  line.textContent = "No pudimos guardar tus datos. Intenta de nuevo.";
  button.before(line);
}

function showRefusal(text) {
  const box = document.querySelector(".error-message-alert");
  // First the text, then the attribute: the app reads the text when an attribute changes.
  box.querySelector("p").textContent = text;
  box.hidden = false;
  box.scrollIntoView({ behavior: "smooth", block: "center" });
}
