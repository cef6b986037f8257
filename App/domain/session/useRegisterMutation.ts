import { useMutation } from "@tanstack/react-query";
import { storedBearer } from "../clients/bearer";
import { ocapi } from "../clients/ocapi";
import { sendChange } from "../clients/sendChange";
import { signIn } from "./signIn";
import { signedInCustomer } from "./storedSession";

export type Registration = {
  password: string;
  customer: { first_name: string; last_name: string; email: string; login: string; phone_home: string };
};

/** The message of its failure once the account is there: only the sign-in is missing. */
export const ACCOUNT_WITHOUT_SIGN_IN = "The account was made, but the sign-in failed";

/** Makes an account and signs in. */
export const useRegisterMutation = () =>
  useMutation({
    async mutationFn(registration: Registration) {
      const { password, customer } = registration;
      const credentials = { userName: customer.login, password };
      const former = signedInCustomer();
      ocapi.setToken(await storedBearer());
      return sendChange(
        async () => {
          const created = await ocapi.register(registration);
          await signIn(credentials, { skipMerge: true, former }).catch((cause) => {
            throw new Error(ACCOUNT_WITHOUT_SIGN_IN, { cause });
          });
          return created;
        },
        // Of an account whose answer was lost the shop says that it exists: who knows its password is its owner.
        async () => {
          const { data } = await signIn(credentials, { former });
          return data?.login && { ...customer, customer_id: data.login.customerId };
        },
      );
    },
    gcTime: 0, // the password isn't kept with the mutation
  });
