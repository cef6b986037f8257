/*
 * Shows a bottom sheet with an icon, a title and a message that match the stored biometry type,
 * and hands the user over to a password sign-in. The parent opens the sheet through the ref;
 * either button closes it from inside, and the first also reports the press to the parent.
 */
import { getBiometricIcon } from "@domain/session";
import { tailwind } from "@lib/pure/tailwind";
import { AsyncStorageKeys, useAsyncStorageString } from "@storage";
import { type Ref, useImperativeHandle, useRef } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Button } from "../../DesignSystem/Button/Button";
import GesturePageSheet, {
  type GesturePageSheetHandle,
} from "../../DesignSystem/GesturePageSheet/GesturePageSheet";
import { Text } from "../../DesignSystem/Text/Text";

type ToggleBiometricsLoginModalProps = {
  ref?: Ref<GesturePageSheetHandle>;
  onLoginAgainPress: () => void;
};

/** Biometric sign-in is switched on by a sign-in with the password: this sheet says so and leads there. */
export function ToggleBiometricsLoginModal({ ref, onLoginAgainPress }: ToggleBiometricsLoginModalProps) {
  const { t } = useTranslation();
  // The default covers only an undefined value: with nothing stored the title key becomes
  // biometrics.Biometrics.toggleModalTitle, so a translation must exist under that name too.
  const [type = "Biometrics"] = useAsyncStorageString(AsyncStorageKeys.biometryType);
  const sheet = useRef<GesturePageSheetHandle>(null);
  const BiometricIcon = getBiometricIcon(type);
  const title = t(`biometrics.${type}.toggleModalTitle`);

  // The parent gets the inner sheet's own handle, not a copy of its methods. Without a dependency
  // list it is set again after each render, so it follows the sheet.
  useImperativeHandle(ref, () => sheet.current as GesturePageSheetHandle);

  return (
    <GesturePageSheet
      ref={sheet}
      adjustToContentHeight
      testId="toggleBiometricsLoginModal"
      aria-label={title}
    >
      <View style={tailwind`column items-center px-4 pb-6 pt-8`}>
        <BiometricIcon width={56} height={56} />
        <Text role="heading" className="mt-6 text-center text-lg uppercase">
          {title}
        </Text>
        <Text className="mt-4 text-center text-sm text-gray15">
          {t(`biometrics.${type}.toggleModalMessage`)}
        </Text>
        <Button
          title={t("biometrics.toggleModalCallToAction")}
          onPress={() => {
            // The sheet is told to close before the parent acts, but the closing isn't awaited.
            sheet.current?.close();
            onLoginAgainPress();
          }}
          containerClassName="mt-8 self-stretch"
        />
        <Button
          title={t("cancel")}
          variant="tertiary"
          onPress={() => sheet.current?.close()}
          containerClassName="mt-4 self-stretch"
        />
      </View>
    </GesturePageSheet>
  );
}
