export { CenterView } from "./CenterView";
export { NonScrollingStory, Story } from "./Story";
export type { StoryFile } from "./StoryFile";
export { StoryScreen } from "./StoryScreen";
export { UseCase } from "./UseCase";
