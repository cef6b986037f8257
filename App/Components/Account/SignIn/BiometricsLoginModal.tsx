/*
 * Shows a sheet that greets the last user and signs in by biometrics. Opening sets isOpen, which
 * starts a timer that runs the sign-in; a press on the icon runs the same function, and
 * useOneAtATime keeps the two from overlapping. Success closes the sheet and then calls onSignIn,
 * while a failure leaves it open so that the person can press again or choose the password. The
 * parent opens and closes it through the sheet's own handle.
 */
import { getBiometricIcon, LOGIN_WITH_BIOMETRICS_FAILED, useBiometricsLoginMutation } from "@domain/session";
import { greetedName } from "@domain/session/placeholderName";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { tailwind } from "@lib/pure/tailwind";
import { AsyncStorageKeys, useAsyncStorageString } from "@storage";
import { Key } from "@themes/Icons";
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Button } from "../../DesignSystem/Button/Button";
import GesturePageSheet, {
  type GesturePageSheetHandle,
} from "../../DesignSystem/GesturePageSheet/GesturePageSheet";
import { Icon } from "../../DesignSystem/Icon/Icon";
import { Pressable } from "../../DesignSystem/Pressable/Pressable";
import { Text } from "../../DesignSystem/Text/Text";
import OverlayLoader from "../../Loader/Loader";
import { isNetworkFailure, tellNetworkFailure } from "./signInFailures";

type BiometricsLoginModalProps = {
  ref?: Ref<GesturePageSheetHandle>;
  onSignIn: () => void;
  /**
   * The sheet doesn't close itself here; whoever passes this must close it and show the password
   * form.
   */
  onUsePasswordPress: () => void;
  /** Each time a sign-in starts, also by itself. */
  onLoginWithBiometricsPress?: () => void;
};

/** The prompt waits until the sheet has risen. */
const PROMPT_DELAY = 300;

/** Signs in with face or fingerprint as soon as it has opened. */
export function BiometricsLoginModal({
  ref,
  onSignIn,
  onUsePasswordPress,
  onLoginWithBiometricsPress,
}: BiometricsLoginModalProps) {
  const { t } = useTranslation();
  // Until a kind is stored, "Biometrics" is used. The value also becomes part of translation keys,
  // so FaceID reads biometrics.FaceID.loginTitle, and a new kind needs texts of its own.
  const [type = "Biometrics"] = useAsyncStorageString(AsyncStorageKeys.biometryType);
  const name = greetedName(useAsyncStorageString(AsyncStorageKeys.lastUserLoggedInName)[0]);
  const login = useBiometricsLoginMutation();
  const sheet = useRef<GesturePageSheetHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  const BiometricIcon = getBiometricIcon(type);
  const close = () => sheet.current?.close();

  // The parent gets the inner sheet's handle itself, while the local ref stays for close().
  // Without a dependency list this is renewed after each render.
  useImperativeHandle(ref, () => sheet.current as GesturePageSheetHandle);

  // Who is quicker than the sheet gets one prompt, not two.
  const signIn = useOneAtATime(async () => {
    onLoginWithBiometricsPress?.();
    try {
      await login.mutateAsync();
    } catch (error) {
      // Whoever wasn't recognised, or changed the password, sees the way to the password below.
      const isRefused = error instanceof Error && error.message === LOGIN_WITH_BIOMETRICS_FAILED;
      // A refusal is shown by the sheet staying open and brings no toast.
      if (!isRefused && isNetworkFailure(error)) tellNetworkFailure();
      return;
    }
    close();
    onSignIn();
  });

  // Calls the latest signIn, yet is no dependency of the effect below. As a dependency, a signIn
  // renewed by a render would start the wait over.
  const signInByItself = useEffectEvent(signIn);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(signInByItself, PROMPT_DELAY);
    // Closing or unmounting within the 300 ms cancels the prompt, so a sheet shut at once asks
    // nobody for a face.
    return () => clearTimeout(timer);
  }, [isOpen]);

  return (
    <GesturePageSheet
      ref={sheet}
      adjustToContentHeight
      testId="biometricsLoginModal"
      aria-label={t(`biometrics.${type}.loginTitle`)}
      onOpen={() => setIsOpen(true)}
      onClose={() => setIsOpen(false)}
    >
      <View style={tailwind`column items-center px-4 pb-6 pt-8`}>
        <Text role="heading" className="px-8 text-center text-lg uppercase">
          {name ? t("hello_account", { name }) : t("hello")}
        </Text>
        <Pressable activeOpacity={1} onPress={signIn} style={tailwind`mt-8 items-center gap-3 p-2`}>
          <BiometricIcon width={40} height={40} />
          <Text className="text-center text-sm">{t(`biometrics.${type}.loginTitle`)}</Text>
        </Pressable>
        <Text className="my-4 text-sm text-gray15">{t("biometrics.or")}</Text>
        <Pressable
          activeOpacity={1}
          onPress={onUsePasswordPress}
          style={tailwind`min-h-11 flex-row items-center gap-2 px-2`}
        >
          <Key />
          <Text className="text-sm">{t("biometrics.fallbackUsePassword")}</Text>
        </Pressable>
        <Button
          title={t("_close")}
          variant="tertiary"
          onPress={close}
          containerClassName="mt-8 self-stretch"
        />
      </View>
      <Pressable
        activeOpacity={1}
        aria-label={t("_close")}
        onPress={close}
        style={tailwind`absolute right-4 top-8`}
      >
        <Icon iconName="CloseSmall" />
      </Pressable>
      {login.isPending && <OverlayLoader className="rounded-t-2xl bg-shadowColor" />}
    </GesturePageSheet>
  );
}
