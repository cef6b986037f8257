/*
 * Lays out the account menu as titled sections of rows and reports each press to its owner through
 * callbacks; it does not navigate by itself. Two facts from the owner, guest or not and card or
 * not, decide which rows are visible. The biometrics section at the end differs: it reads its
 * state from storage, appears only when a biometric type is stored, and leaves the change of the
 * setting to the owner too.
 */
import { getBiometricIcon, useIsBiometricSensorAvailable } from "@domain/session";
import { testProperties } from "@lib/testProperties";
import { AsyncStorageKeys, useAsyncStorageBoolean, useAsyncStorageString } from "@storage";
import { Icons } from "@themes/Icons";
import type { PropsWithChildren } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { Toggle } from "../DesignSystem/Toggle/Toggle";
import { MenuRow } from "./MenuRow";

type Action = () => void;

/**
 * Apart from the two flags these are all callbacks, and all are required: the owner supplies them
 * even for rows that the present user cannot see.
 */
type BodyAccountProps = {
  /**
   * Hides the rows that need a signed-in customer, and the card's rows too.
   */
  isGuest: boolean;
  /** Has a store card. */
  isCreditUser?: boolean;
  onPressOrderHistory: Action;
  onPressFavorites: Action;
  onPressProfileDetail: Action;
  onPressChangePassword: Action;
  onPressAddressBook: Action;
  onPressPaymentMethods: Action;
  onPressStoreLocator: Action;
  onPressSubscriptionPreference: Action;
  onPressDeleteAccount: Action;
  onPressMarvosaCard: Action;
  onPressDownloadContract: Action;
  /**
   * Credit and commerce have separate terms: this one serves the credit section, onPressCommerceTC
   * the section about the shop. Both rows bear the same title, so only the section tells them
   * apart.
   */
  onPressCreditTC: Action;
  goToHelpAsFAQ: Action;
  onPressCommerceTC: Action;
  onPressPrivacyPolicy: Action;
  /** Told whether biometric sign-in is on now. */
  onToggleLoginWithBiometrics: (isOn: boolean) => void;
};

/** The menu of the account. */
export function BodyAccount({ isGuest, isCreditUser = false, ...props }: BodyAccountProps) {
  const { t } = useTranslation();
  const isCustomer = !isGuest;
  // Being a guest outweighs the card: isGuest true with isCreditUser true still gives false, so a
  // stale card flag shows no card rows to a guest.
  const hasCard = isCustomer && isCreditUser;

  // Rows without a visible prop do not depend on the kind of user: favorites, the store locator,
  // the credit terms and questions, and the section about the shop. A guest therefore finds
  // something in each of these three sections, and no heading stands alone. MenuRow turns the
  // right icon on before it spreads the row's props, which is why showRightIcon={false} can take
  // it away for the contract.
  return (
    <View>
      <Section title={t("my_shop_account")} testID="commerce-account">
        <MenuRow
          name={t("_orders")}
          icon={Icons.OrderHistory}
          visible={isCustomer}
          onPress={props.onPressOrderHistory}
          testID="menu-order-history"
        />
        <MenuRow
          name={t("favorites")}
          icon={Icons.Bookmark}
          onPress={props.onPressFavorites}
          testID="menu-favorites"
        />
        <MenuRow
          name={t("profile_details")}
          icon={Icons.DeleteUser}
          visible={isCustomer}
          onPress={props.onPressProfileDetail}
          testID="menu-profile-details"
        />
        <MenuRow
          name={t("_changePassword")}
          icon={Icons.Lock}
          visible={isCustomer}
          onPress={props.onPressChangePassword}
          testID="menu-change-password"
        />
        <MenuRow
          name={t("address_book")}
          icon={Icons.AddressBook}
          visible={isCustomer}
          onPress={props.onPressAddressBook}
          testID="menu-address-book"
        />
        <MenuRow
          name={t("payment_methods")}
          icon={Icons.CardholderSmall}
          visible={isCustomer}
          onPress={props.onPressPaymentMethods}
          testID="menu-payment-methods"
        />
        <MenuRow
          name={t("store_locator")}
          icon={Icons.StorLocator}
          onPress={props.onPressStoreLocator}
          testID="menu-store-locator"
        />
        <MenuRow
          name={t("subscription_preferences")}
          icon={Icons.Preferences}
          visible={isCustomer}
          onPress={props.onPressSubscriptionPreference}
          testID="menu-subscription-preference"
        />
        <MenuRow
          name={t("delete_account")}
          icon={Icons.UserName}
          visible={isCustomer}
          onPress={props.onPressDeleteAccount}
          testID="menu-delete-account"
        />
      </Section>

      <Section title={t("my_credit_account")}>
        <MenuRow
          name={t("marvosa_card")}
          icon={Icons.Card}
          visible={hasCard}
          onPress={props.onPressMarvosaCard}
          testID="menu-marvosa-card"
        />
        <MenuRow
          name={t("download_contract")}
          icon={Icons.DocDownload}
          visible={hasCard}
          showRightIcon={false}
          onPress={props.onPressDownloadContract}
          testID="menu-download-latest-contract"
        />
        <MenuRow
          name={t("terms_and_conditions")}
          icon={Icons.CardDetails}
          onPress={props.onPressCreditTC}
          testID="menu-credit-tc"
        />
        <MenuRow
          name={t("commerce_faq")}
          icon={Icons.Questions}
          onPress={props.goToHelpAsFAQ}
          testID="menu-credit-faq"
        />
      </Section>

      <Section title={t("about")}>
        <MenuRow
          name={t("terms_and_conditions")}
          icon={Icons.CardDetails}
          onPress={props.onPressCommerceTC}
          testID="menu-about-tc"
        />
        <MenuRow
          name={t("privacy_policy")}
          icon={Icons.Questions}
          onPress={props.onPressPrivacyPolicy}
          testID="menu-about-privacy-policy"
        />
      </Section>

      <BiometricsSection onToggle={props.onToggleLoginWithBiometrics} />
    </View>
  );
}

/**
 * A heading with its rows below. The testID goes on the heading, not on the group, so a test that
 * looks it up finds the title and not the rows.
 */
const Section = ({ title, testID, children }: PropsWithChildren<{ title: string; testID?: string }>) => (
  <View>
    <Text
      role="heading"
      fontWeight="medium"
      className="px-4 pb-3 pt-6 text-sm uppercase"
      {...testProperties(testID)}
    >
      {title}
    </Text>
    {children}
  </View>
);

/**
 * Shows the switch for biometric sign-in, or nothing while no type is stored. It does not write
 * the setting: a press calls onToggle, and the switch moves once the stored value has changed.
 */
function BiometricsSection({ onToggle }: { onToggle: (isOn: boolean) => void }) {
  "use no memo"; // one of its keys bears a hook's name
  const { t } = useTranslation();
  const [type] = useAsyncStorageString(AsyncStorageKeys.biometryType);
  // The default covers a setting that was never stored: it counts as off.
  const [isOn = false] = useAsyncStorageBoolean(AsyncStorageKeys.useBiometrics);
  // Called for its effect, its result is not used. It must stay above the early return: hooks have
  // to run in the same order on each render, and without it a missing type could not be filled in
  // from here.
  useIsBiometricSensorAvailable(); // keeps the type as the device has it
  if (!type) return null;

  // The stored type is part of the key: a type "abc" would look up biometrics.abc.loginTitle. A
  // new type therefore needs its own text in each language, as well as an icon from
  // getBiometricIcon.
  const title = t(`biometrics.${type}.loginTitle`);
  // Passes the state as it is before the change, not the one wanted: with the switch on, a press
  // calls onToggle(true), and the owner is to turn it off.
  const toggle = () => onToggle(isOn);
  // Row and switch share one handler. As the switch lets touches through to the row, a touch calls
  // it once and not twice.
  return (
    <Section title={t("credit.header.settings")}>
      <MenuRow
        name={title}
        icon={getBiometricIcon(type)}
        showRightIcon={false}
        // The whole row takes the touches; keys and screen readers reach the switch itself.
        rightElement={<Toggle aria-label={title} isEnabled={isOn} onSwitch={toggle} pointerEvents="none" />}
        onPress={toggle}
        testID="menu-toggle-login-with-biometrics"
      />
    </Section>
  );
}
