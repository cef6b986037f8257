/** Components that the content server delivers import these by name. */
export { AddButton } from "./AddButton";
export { BackButton } from "./BackButton";
export { BagIcon } from "./BagIcon";
export { CancelButton } from "./CancelButton";
export { CloseButton } from "./CloseButton";
export { FavouriteButton } from "./FavouriteButton";
export { ImageSearchIcon } from "./ImageSearchIcon";
export { LogoTitle } from "./LogoTitle";
export { SearchIcon } from "./SearchIcon";
export { SettingIcon } from "./SettingIcon";
export { ShareIcon } from "./ShareIcon";
export { TextAction } from "./TextAction";
export { TextTitle } from "./TextTitle";
export { largeTitleWidth, shortTitleWidth } from "./titleWidths";
