/*
 * Lays the sign-in form above the register link on a dark, scrolling screen that fills the height.
 * Only `onRegister` is taken out for the footer; the remaining properties go to the form
 * untouched, so a new form property needs no change here.
 */
import { tailwind } from "@lib/pure/tailwind";
import { ScrollView } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { WelcomeFooter } from "./WelcomeFooter";
import { WelcomeForm, type WelcomeFormProps } from "./WelcomeForm";

type UnauthorizedAccountProps = WelcomeFormProps & { onRegister: () => void };

/** Signs in, and tells why that failed. */
export const UnauthorizedAccount = ({ onRegister, ...form }: UnauthorizedAccountProps) => (
  <SafeAreaView style={tailwind`flex-1 bg-dark3`}>
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={tailwind`grow items-center justify-between gap-6 p-5`}
    >
      <WelcomeForm {...form} />
      <WelcomeFooter onRegister={onRegister} />
    </ScrollView>
  </SafeAreaView>
);
