import { useMutation } from "@tanstack/react-query";
import type { Credentials } from "./rememberedCredentials";
import { type SignInOptions, signIn } from "./signIn";

export const useLoginMutation = (options?: SignInOptions) =>
  useMutation({
    mutationFn: (credentials: Credentials) => signIn(credentials, options),
    gcTime: 0, // the password isn't kept with the mutation
  });
