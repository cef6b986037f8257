import { useMutation } from "@tanstack/react-query";
import { storedBearer } from "../clients/bearer";
import { ocapi } from "../clients/ocapi";
import { signIn } from "./signIn";

export type Registration = {
  password: string;
  customer: { first_name: string; last_name: string; email: string; login: string; phone_home: string };
};

/** Makes an account and signs in. When only the sign-in fails, the account is there all the same. */
export const useRegisterMutation = () =>
  useMutation({
    async mutationFn(registration: Registration) {
      ocapi.setToken(await storedBearer());
      const created = await ocapi.register(registration);
      const {
        password,
        customer: { login: userName },
      } = registration;
      await signIn({ userName, password }, { skipMerge: true });
      return created;
    },
    gcTime: 0, // the password isn't kept with the mutation
  });
