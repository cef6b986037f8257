/*
 * Runs the password change against the sandbox shop, with the remembered credentials of the
 * biometric sign-in in the secure storage. The storage and the shared query client are emptied
 * before a customer signs in, since both outlive a single test. The cases check which remembered
 * password is replaced, and that an answer which isn't a record counts as a failure.
 */
import { clearSecureStorage } from "@storage";
import { renderHook, waitFor } from "@testing-library/react";
import type { AxiosResponse } from "axios";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { ocapi } from "../clients/ocapi";
import { queryClient } from "../queryClient";
import { keepCredentials, rememberedCredentials } from "./rememberedCredentials";
import { useChangePasswordMutation } from "./useChangePasswordMutation";
import { useUserInfo } from "./useUserInfo";

const change = { currentPassword: "Marvosa#2027", newPassword: "Otra#2028" };

test.each([
  ["Ana@Marvosa.test", change.newPassword, "the next biometric sign-in needs the new one"],
  ["bruno@marvosa.test", change.currentPassword, "another customer's stays"],
])("a password remembered for %s is %s afterwards: %s", async (userName, password) => {
  const sandbox = openSandbox();
  await clearSecureStorage();
  queryClient.clear();
  await signIn(sandbox);
  await keepCredentials({ userName, password: change.currentPassword });
  const { result } = renderHook(() => ({ ...useUserInfo(), ...useChangePasswordMutation() }), {
    wrapper: AppProviders,
  });
  // The mutation compares the remembered name with the loaded user's email. Started before that is
  // there, it would find no match and leave the old password remembered.
  await waitFor(() => expect(result.current.user).toBeTruthy());

  // A refused attempt comes first: it must neither change the password nor spoil the proper
  // attempt after it.
  await expect(result.current.mutateAsync({ ...change, currentPassword: "wrong" })).rejects.toThrow();
  await result.current.mutateAsync(change);

  expect(sandbox.world.people.byEmail("ana@marvosa.test")?.password).toBe(change.newPassword);
  expect(await rememberedCredentials()).toEqual({ userName, password });
});

test("a page in the place of the answer changes no password", async () => {
  const sandbox = openSandbox();
  await clearSecureStorage();
  queryClient.clear();
  await signIn(sandbox);
  // Each send gets the same page, so the second attempt with the new password can't turn the
  // failure into a success.
  const put = jest.spyOn(ocapi, "put").mockResolvedValue({ data: "<html></html>" } as AxiosResponse);
  const { result } = renderHook(useChangePasswordMutation, { wrapper: AppProviders });

  await expect(result.current.mutateAsync(change)).rejects.toThrow();
  put.mockRestore();
});
