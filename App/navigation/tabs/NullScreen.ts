/** Behind the tabs that lead to the other world: the tab bar never opens them. */
export const NullScreen = () => null;
