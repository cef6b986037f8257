// Only the browser's twin has something to do.
export {};
