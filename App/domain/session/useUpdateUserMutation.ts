/*
 * Sends a changed customer record to the shop, then has the queries that show it ask again.
 */
import { useMutation } from "@tanstack/react-query";
import { ocapi } from "../clients/ocapi";
import { sendChange } from "../clients/sendChange";
import { queryClient } from "../queryClient";
import { CUSTOMER, USER_INFO } from "./userQueries";

type CustomerUpdate = Parameters<typeof ocapi.updateCustomer>[0];

export const useUpdateUserMutation = () =>
  useMutation({
    mutationFn(update: CustomerUpdate) {
      const send = () => ocapi.updateCustomer(update);
      return sendChange(send, send); // twice is the same as once
    },
    async onSuccess() {
      // Both keys are prefixes, so CUSTOMER reaches the entry of each customer id. The mutation
      // stays pending until the active queries have their new answers.
      await Promise.all([USER_INFO, CUSTOMER].map((queryKey) => queryClient.invalidateQueries({ queryKey })));
    },
  });
