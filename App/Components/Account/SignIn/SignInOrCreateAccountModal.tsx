/*
 * Holds two sheets, one with the tabs for signing in and registering and one for biometrics, and
 * lets a screen open or close them through one handle. A stored setting decides which of them
 * open() raises. The forms report back through callbacks, and each successful way in ends in the
 * same onSuccess. An address from a registration without sign-in travels through newEmail into the
 * sign-in form.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { beginCardSignIn } from "@routes/session/cardSignIn";
import { AsyncStorageKeys, useAsyncStorageBoolean } from "@storage";
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import GesturePageSheet, {
  type GesturePageSheetHandle,
} from "../../DesignSystem/GesturePageSheet/GesturePageSheet";
import { Tabs } from "../../DesignSystem/Tabs/Tabs";
import { BiometricsLoginModal } from "./BiometricsLoginModal";
import { CreateAccount } from "./CreateAccount";
import { SignIn } from "./SignIn";

/**
 * The positions are the tab indexes, so the order here is the order on screen; open() and the
 * callbacks look tabs up by key.
 */
const tabs = [
  {
    key: "login",
    title: "signInOrCreateAccount.tabName.signIn",
    screenName: AnalyticsScreenNames.SignIn,
  },
  {
    key: "register",
    title: "signInOrCreateAccount.tabName.createAccount",
    screenName: AnalyticsScreenNames.Register,
  },
] as const;

export type SignInTab = (typeof tabs)[number]["key"];

export type SignInOrCreateAccountModalHandle = {
  /** While biometric sign-in is on, its sheet opens in place of the tabs. */
  open: (tab?: SignInTab, autoEnableLoginWithBiometrics?: boolean) => void;
  close: () => void;
};

type SignInOrCreateAccountModalProps = {
  ref?: Ref<SignInOrCreateAccountModalHandle>;
  tab?: SignInTab;
  /** After each sign-in or registration made here. */
  onSignIn?: () => void;
};

/** Where a guest signs in or creates an account. A screen holds one and opens it through its handle. */
export function SignInOrCreateAccountModal({
  ref,
  tab = "login",
  onSignIn,
}: SignInOrCreateAccountModalProps) {
  "use no memo"; // one of its keys bears a hook's name
  const { t } = useTranslation();
  const [isBiometric] = useAsyncStorageBoolean(AsyncStorageKeys.useBiometrics);
  // The tab prop is read just once, at mount; later changes come through open(), a press or a
  // registration that still needs a sign-in.
  const [index, setIndex] = useState(() => tabs.findIndex(({ key }) => key === tab));
  const [autoEnableLoginWithBiometrics, setAutoEnable] = useState(false);
  const [newEmail, setNewEmail] = useState<string>();
  const tabbedSheet = useRef<GesturePageSheetHandle>(null);
  const biometricSheet = useRef<GesturePageSheetHandle>(null);

  // Moves and logs in one step, so tabs changed by code are counted like those pressed.
  const showTab = (next: number) => {
    setIndex(next);
    analyticsEvents.logScreenView({ screenName: tabs[next]?.screenName });
  };
  const close = () => {
    // Either may be open: the biometric sheet leads to the tabs as well.
    biometricSheet.current?.close();
    tabbedSheet.current?.close();
  };

  // No dependency list, so open() sees the current isBiometric.
  useImperativeHandle(ref, () => ({
    open(wanted = "login", autoEnable = false) {
      // Set before the choice of sheet, since the biometric one can still lead to the password
      // form that uses it.
      setAutoEnable(autoEnable);
      setNewEmail(undefined); // this may be another person
      // Returns before showTab: the wanted tab is ignored and no screen view is logged.
      if (isBiometric) return biometricSheet.current?.open();
      tabbedSheet.current?.open();
      showTab(tabs.findIndex(({ key }) => key === wanted));
    },
    close,
  }));

  // Reached from the password form, the registration and the biometric sheet alike, so a
  // registration logs its sign-up first and then this login.
  const onSuccess = () => {
    close();
    setNewEmail(undefined);
    analyticsEvents.logLogin();
    beginCardSignIn();
    onSignIn?.();
  };

  // lazy={false} keeps both forms mounted, so the sign-in form can take over a new address while
  // the other tab is showing.
  return (
    <>
      <GesturePageSheet
        ref={tabbedSheet}
        testId="signOrCreateAccountModal"
        aria-label={t(tabs[index]?.title ?? "")}
      >
        <Tabs
          lazy={false}
          tabRoutes={tabs.map(({ key, title }) => ({ key, title: t(title) }))}
          defaultIndex={index}
          onTabChange={showTab}
          renderScene={({ route }) =>
            route.key === "login" ? (
              <SignIn
                autoEnableLoginWithBiometrics={autoEnableLoginWithBiometrics}
                email={newEmail}
                onSuccess={onSuccess}
                onLeave={close}
              />
            ) : (
              <CreateAccount
                onSuccess={onSuccess}
                onSignInNeeded={(email) => {
                  setNewEmail(email);
                  showTab(tabs.findIndex(({ key }) => key === "login"));
                }}
                onLeave={close}
              />
            )
          }
        />
      </GesturePageSheet>
      <BiometricsLoginModal
        ref={biometricSheet}
        onSignIn={onSuccess}
        onUsePasswordPress={() => {
          biometricSheet.current?.close();
          tabbedSheet.current?.open();
        }}
      />
    </>
  );
}
