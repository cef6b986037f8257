/*
 * Shows a greeting with the buttons that suit the user: sign in and create an account for a guest,
 * sign out for a customer. It keeps no state and only calls back, so its owner must pass a new
 * isGuest once the session has changed.
 */
import { greetedName } from "@domain/session/placeholderName";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Button } from "../DesignSystem/Button/Button";
import { Text } from "../DesignSystem/Text/Text";

/**
 * The owner passes all callbacks in either case; isGuest decides which of them can be reached.
 */
type HeaderAccountProps = {
  /**
   * May be missing or null as a whole, or lack just the name, for instance while the profile is
   * not there yet.
   */
  data?: { givenName?: string | null } | null;
  isGuest: boolean;
  onUpdateProfile: () => void;
  onOpenLogin: () => void;
  onOpenRegister: () => void;
  onLogout: () => void;
};

/** Greets the user and offers the way in or out. */
export function HeaderAccount(props: HeaderAccountProps) {
  const { t } = useTranslation();
  // Whatever greetedName turns into an empty result gets the plain greeting below, so the text has
  // no gap where a name should be.
  const name = greetedName(props.data?.givenName);

  // For a customer the greeting itself is the way to the profile. A guest gets undefined as its
  // handler, so the text does not respond to a press. The buttons grow to fill the row and wrap
  // onto the next when the titles are too long.
  return (
    <View style={tailwind`bg-white`}>
      <View style={tailwind`column gap-6 px-4 pb-6 pt-2`}>
        <Text
          fontWeight="medium"
          className="text-xl uppercase"
          onPress={props.isGuest ? undefined : props.onUpdateProfile}
        >
          {name ? t("hello_account", { name }) : t("hello")}
        </Text>
        <View style={tailwind`flex-row flex-wrap gap-4`}>
          {props.isGuest ? (
            <>
              <Button
                title={t("_signIn")}
                leftIcon={Icons.LogIn}
                onPress={props.onOpenLogin}
                containerClassName="grow"
                testID="signin-button"
              />
              <Button
                title={t("_createAccount")}
                variant="tertiary"
                leftIcon={Icons.CreateAccount}
                onPress={props.onOpenRegister}
                containerClassName="grow"
                testID="signup-button"
              />
            </>
          ) : (
            <Button
              title={t("_signOut")}
              variant="tertiary"
              leftIcon={Icons.LogOut}
              onPress={props.onLogout}
              containerClassName="grow"
              testID="signout-button"
            />
          )}
        </View>
      </View>
    </View>
  );
}
