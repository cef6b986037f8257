/** Components that the content server delivers import these by name. */

export { CloseButton } from "../../DesignSystem/HeaderButton/CloseButton";
export { TextAction } from "../../DesignSystem/HeaderButton/TextAction";
export { AddButton } from "./AddButton";
export { BackButton } from "./BackButton";
export { BagIcon } from "./BagIcon";
export { CancelButton } from "./CancelButton";
export { FavouriteButton } from "./FavouriteButton";
export { ImageSearchIcon } from "./ImageSearchIcon";
export { LogoTitle } from "./LogoTitle";
export { SearchIcon } from "./SearchIcon";
export { SettingIcon } from "./SettingIcon";
export { ShareIcon } from "./ShareIcon";
export { TextTitle } from "./TextTitle";
export { largeTitleWidth, shortTitleWidth } from "./titleWidths";
