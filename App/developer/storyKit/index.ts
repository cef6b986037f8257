export { CenterView } from "./CenterView";
export { defaultStory } from "./defaultStory";
export { SheetOpener } from "./SheetOpener";
export { NonScrollingStory, Story } from "./Story";
export type { StoryFile } from "./StoryFile";
export { StoryScreen } from "./StoryScreen";
export { UseCase } from "./UseCase";
