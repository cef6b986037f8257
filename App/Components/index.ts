/**
 * What screens share with the components that the content server delivers. Those import these names: one that
 * changes or goes breaks them.
 */
export { Button } from "./DesignSystem/Button/Button";
export { ChanelText } from "./DesignSystem/ChanelText/ChanelText";
export { Counter } from "./DesignSystem/Counter/Counter";
export { Droplist } from "./DesignSystem/Droplist/Droplist";
export { FavoriteButton } from "./DesignSystem/FavoriteButton/FavoriteButton";
export { FitImage } from "./DesignSystem/FitImage/FitImage";
export { HandlerState, SPRING_CONFIG } from "./DesignSystem/GesturePageSheet/HandlerState";
export { HeaderButton } from "./DesignSystem/HeaderButton/HeaderButton";
export { Icon } from "./DesignSystem/Icon/Icon";
export { ItemSeparatorComponent } from "./DesignSystem/ItemSeparatorComponent/ItemSeparatorComponent";
export { Link } from "./DesignSystem/Link/Link";
export { default as PageSheet } from "./DesignSystem/PageSheet/PageSheet";
export { Pagination } from "./DesignSystem/Pagination/Pagination";
export { PickerInput } from "./DesignSystem/PickerInput/PickerInput";
export { QuantityField } from "./DesignSystem/QuantityField/QuantityField";
export { FocusAwareStatusBar } from "./DesignSystem/ScreenView/FocusAwareStatusBar";
export { SearchInput } from "./DesignSystem/SearchInput/SearchInput";
export { StatementDatePicker } from "./DesignSystem/StatementDatePicker/StatementDatePicker";
export { Tag } from "./DesignSystem/Tag/Tag";
export { Text } from "./DesignSystem/Text/Text";
export { TextInput } from "./DesignSystem/TextInput/TextInput";
export { default as Toast } from "./DesignSystem/Toast/Toast";
export { Toggle } from "./DesignSystem/Toggle/Toggle";
export { default as TouchableLabel } from "./DesignSystem/TouchableLabel/TouchableLabel";
export { Underline } from "./DesignSystem/Underline/Underline";
export { default as VideoPlayer } from "./DesignSystem/VideoPlayer/VideoPlayer";
export { ProductsList } from "./Product/ProductsList";
export { SimpleProductItem } from "./Product/SimpleProductItem";
export { RemoteComponent } from "./RemoteComponent/RemoteComponent";
