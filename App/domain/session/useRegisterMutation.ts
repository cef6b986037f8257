import { noop } from "@lib/pure/noop";
import { useMutation } from "@tanstack/react-query";
import { signedInCustomer } from "../clients/asker";
import { storedBearer } from "../clients/bearer";
import { ocapi } from "../clients/ocapi";
import { asAnyGuest } from "./renewal";
import { signIn } from "./signIn";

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
      try {
        const created = await asAnyGuest(() => ocapi.register(registration));
        await signIn(credentials, { skipMerge: true, former }).catch((cause) => {
          throw new Error(ACCOUNT_WITHOUT_SIGN_IN, { cause });
        });
        return created;
      } catch (failure) {
        // Of an account whose answer was lost the shop says that it exists: who knows its password is its owner.
        const answer = await signIn(credentials, { former }).catch(noop);
        const login = answer?.data?.login;
        if (!login) throw failure;
        return { ...customer, customer_id: login.customerId };
      }
    },
    gcTime: 0, // the password isn't kept with the mutation
  });
