/** In a browser: whether its address leads no further than home. */
export const startsAtHome = () => /^\/(home)?$/.test(location.pathname + location.search);
