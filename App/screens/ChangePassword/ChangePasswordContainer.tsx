/*
 * Connects the password form with the mutation that changes the password. Success leaves the
 * screen and then shows a toast; a failure goes back to the form as the result of its submit
 * handler.
 */
import {
  ChangePasswordForm,
  type ChangePasswordValues,
} from "@components/Account/Password/ChangePasswordForm";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { tellFault } from "@domain/clients/tellFault";
import { useChangePasswordMutation } from "@domain/session/useChangePasswordMutation";
import { ToastHelper } from "@lib/ToastHelper";
import { leaveScreen } from "@routes/leaveScreen";
import type { ScreenProps } from "@routes/routeParams";
import { useTranslation } from "react-i18next";

export function ChangePasswordContainer({ navigation }: ScreenProps<"ChangePasswordModal">) {
  const { t } = useTranslation();
  const { mutateAsync, isPending, reset } = useChangePasswordMutation();

  const save = async ({ currentPassword, newPassword }: ChangePasswordValues) => {
    try {
      // The reset runs after success and failure alike, and finally passes a rejection on, so the
      // catch below still sees it.
      await mutateAsync({ currentPassword, newPassword }).finally(reset); // and with it the passwords
    } catch (error) {
      // Returning here keeps the screen open for another try and skips the toast.
      return tellFault(error);
    }
    leaveScreen(navigation);
    ToastHelper.success(t("_passwordUpdated"));
  };

  return (
    <ScreenView containerClassName="bg-white" safeEdges={["bottom"]}>
      <ChangePasswordForm onSubmit={save} loading={isPending} />
    </ScreenView>
  );
}
