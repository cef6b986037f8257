/*
 * Puts the three sign-in sheets on one story page, each beside buttons that open it through its
 * ref, as a screen would. The callbacks of the two biometric sheets do nothing, so no sign-in
 * follows from them.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { useRef } from "react";
import { Button } from "../../DesignSystem/Button/Button";
import type { GesturePageSheetHandle } from "../../DesignSystem/GesturePageSheet/GesturePageSheet";
import { BiometricsLoginModal } from "../SignIn/BiometricsLoginModal";
import {
  SignInOrCreateAccountModal,
  type SignInOrCreateAccountModalHandle,
} from "../SignIn/SignInOrCreateAccountModal";
import { ToggleBiometricsLoginModal } from "../SignIn/ToggleBiometricsLoginModal";

/**
 * Listed directly as a story, since it is a component itself and may use hooks. Each sheet has its
 * own ref, so they open independently.
 */
function SignInSheets() {
  // This handle's open takes an optional view: without an argument it is used for signing in, with
  // "register" for registration.
  const signIn = useRef<SignInOrCreateAccountModalHandle>(null);
  const biometrics = useRef<GesturePageSheetHandle>(null);
  const toggle = useRef<GesturePageSheetHandle>(null);
  return (
    <Story>
      <UseCase text="SignInOrCreateAccountModal">
        <Button title="Open sign-in" onPress={() => signIn.current?.open()} />
        <Button title="Open registration" onPress={() => signIn.current?.open("register")} />
        <SignInOrCreateAccountModal ref={signIn} />
      </UseCase>
      <UseCase text="BiometricsLoginModal">
        <Button title="Open biometric sign-in" onPress={() => biometrics.current?.open()} />
        <BiometricsLoginModal ref={biometrics} onSignIn={noop} onUsePasswordPress={noop} />
      </UseCase>
      <UseCase text="ToggleBiometricsLoginModal">
        <Button title="Open switching on" onPress={() => toggle.current?.open()} />
        <ToggleBiometricsLoginModal ref={toggle} onLoginAgainPress={noop} />
      </UseCase>
    </Story>
  );
}

export default { group: "Account", stories: { SignInSheets } } satisfies StoryFile;
