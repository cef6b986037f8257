import { judge, record } from "@lib/pure/shapes";
import { UNREADABLE } from "@storage/secure";
import { useMutation } from "@tanstack/react-query";
import { signedInCustomer } from "../clients/asker";
import { ocapi } from "../clients/ocapi";
import { sendChange } from "../clients/sendChange";
import { isSameUser, keepCredentials, rememberedCredentials } from "./rememberedCredentials";
import { useUserInfo } from "./useUserInfo";

type PasswordChange = { currentPassword: string; newPassword: string };

export function useChangePasswordMutation() {
  const { userInfo } = useUserInfo();
  return useMutation({
    async mutationFn({ currentPassword, newPassword }: PasswordChange) {
      const customerId = signedInCustomer();
      if (!customerId) throw new Error("A guest has no password");
      const send = async (current: string) => {
        const { data } = await ocapi.put(`/customers/${encodeURIComponent(customerId)}/password`, {
          current_password: current,
          password: newPassword,
        });
        judge(data || {}, record({})); // a page in the place of the answer proves nothing
        // With the old one biometric sign-in would be refused.
        const remembered = await rememberedCredentials();
        const isKnown = remembered && remembered !== UNREADABLE; // else the next sign-in keeps the new one
        if (isKnown && isSameUser(remembered.userName, userInfo?.email)) {
          await keepCredentials({ ...remembered, password: newPassword });
        }
        return true;
      };
      await sendChange(
        () => send(currentPassword),
        // When the answer was lost, the new one is the current one by now. A refusal proves nothing either: browsers
        // repeat a request whose connection broke, and the second finds the password changed.
        () => send(newPassword),
      );
    },
    gcTime: 0, // the passwords aren't kept with the mutation
  });
}
