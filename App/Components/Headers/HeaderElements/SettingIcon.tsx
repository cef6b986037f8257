/*
 * Header icon that opens the settings, or runs the caller's onClick in its place. The handler is
 * called without the press event.
 */
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { useTranslation } from "react-i18next";
import { HeaderIcon, type HeaderIconProps } from "./HeaderIcon";

/**
 * HeaderIcon gets no testID from here, so callers can't pass one either.
 */
type SettingIconProps = Omit<HeaderIconProps, "testID"> & { onClick?: () => void };

export function SettingIcon({ onClick, ...props }: SettingIconProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const openSettings = () => navigation.navigate(Routes.Settings);
  return (
    <HeaderIcon
      {...props}
      iconName="Settings"
      name={t("_setting")}
      onPress={() => (onClick ?? openSettings)()}
    />
  );
}
