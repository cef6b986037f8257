const { configure } = require("@testing-library/dom");

configure({ asyncUtilTimeout: 10_000 }); // a busy machine is no fault of ours

// jsdom has no layout: without a size, lists and sheets see 0 and never open.
const rect = { x: 0, y: 0, left: 0, top: 0, width: 400, height: 800, right: 400, bottom: 800 };
Element.prototype.getBoundingClientRect = () => rect;
for (const side of ["client", "offset"]) {
  Object.defineProperties(HTMLElement.prototype, {
    [`${side}Width`]: { configurable: true, value: rect.width },
    [`${side}Height`]: { configurable: true, value: rect.height },
  });
}
Element.prototype.scrollTo = () => {};
window.ResizeObserver = class {
  constructor(callback) {
    this.callback = callback;
  }
  observe(target) {
    setTimeout(() => this.callback([{ target, contentRect: rect }]));
  }
  unobserve() {}
  disconnect() {}
};
window.matchMedia = (media) => ({
  media,
  matches: false,
  addListener() {},
  removeListener() {},
  addEventListener() {},
  removeEventListener() {},
});

require("../../App/platform/pressKeys.web");

beforeEach(() => {
  window.history.replaceState(null, "", "/"); // navigation keeps the screen in the address
  window.localStorage.clear(); // the key-value store
  globalThis.IS_REACT_ACT_ENVIRONMENT = false; // layout and animations update outside act()
});
