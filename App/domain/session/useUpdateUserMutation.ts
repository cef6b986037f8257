import { useMutation } from "@tanstack/react-query";
import { ocapi } from "../clients/ocapi";
import { apolloCache } from "../graphql/cache";
import { queryClient } from "../queryClient";
import { CUSTOMER, USER_INFO } from "./userQueries";

type CustomerUpdate = Parameters<typeof ocapi.updateCustomer>[0];

export const useUpdateUserMutation = () =>
  useMutation({
    mutationFn: (update: CustomerUpdate) => ocapi.updateCustomer(update),
    async onSuccess() {
      apolloCache.evict({ id: "ROOT_QUERY", fieldName: "getUserInfo" }); // it would answer with the former name
      await Promise.all([USER_INFO, CUSTOMER].map((queryKey) => queryClient.invalidateQueries({ queryKey })));
    },
  });
