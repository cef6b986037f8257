/** A call to action with a press of its own. */
export type TextLink = { title?: string; onPress?: () => void };
