import { useMutation } from "@tanstack/react-query";
import type { Guest_LoginMutationVariables } from "../graphql/operations.generated";
import { openGuestSession } from "./renewal";

/** Joins the guest login that an early request may have started already. */
export function useGuestLoginMutation() {
  const { mutateAsync, data, error, isPending } = useMutation({
    mutationFn: ({ variables }: { variables: Guest_LoginMutationVariables }) =>
      openGuestSession(variables.guestLoginId),
  });
  return [mutateAsync, { data, error, loading: isPending }] as const;
}
