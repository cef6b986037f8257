/** While it holds, who closes or reloads the page is asked whether they mean it. Returns the way to let go. */
export type AskBeforeClosing = () => () => void;
