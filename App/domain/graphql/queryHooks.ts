import type { ErrorLike, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useLazyQuery as useApolloLazyQuery, useQuery as useApolloQuery } from "@apollo/client/react";
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef } from "react";
import { apolloClient } from "./client";

type Callbacks<Data> = { onCompleted?: (data: Data) => void; onError?: (error: ErrorLike) => void };

export type QueryOptions<Data, Variables extends OperationVariables> = useApolloQuery.Options<
  Data,
  Variables
> &
  Callbacks<Data>;

export type LazyQueryOptions<Data, Variables extends OperationVariables> = useApolloLazyQuery.Options<
  Data,
  Variables
> &
  Callbacks<Data>;

type Start<Data, Variables> = { variables?: Variables; context?: object } & Callbacks<Data>;

/** The client's own hook tells nobody when an answer is there; this one calls back. */
export function useQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  { onCompleted, onError, ...options } = {} as QueryOptions<Data, Variables>,
) {
  const result = useApolloQuery(document, {
    client: apolloClient,
    ...options,
  } as useApolloQuery.Options<Data, Variables>);
  const { data, error, loading } = result;
  const tell = useEffectEvent(() => {
    if (error) onError?.(error);
    else if (data) onCompleted?.(data as Data);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is told, not only the first
  useEffect(() => {
    if (!loading) tell();
  }, [data, error, loading]);
  return result as useApolloQuery.Result<Data, Variables>;
}

/**
 * Starts when it is told to. Each start gets its own answer, also when the next one begins before: the
 * client's own hook would break off the first. A failure is part of the answer.
 */
export function useLazyQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  { onCompleted, onError, ...options } = {} as LazyQueryOptions<Data, Variables>,
) {
  const [execute, result] = useApolloLazyQuery(document, {
    client: apolloClient,
    ...options,
  } as useApolloLazyQuery.Options<Data, Variables>);
  const callbacks = useRef<Callbacks<Data>>({});
  useLayoutEffect(() => {
    callbacks.current = { onCompleted, onError };
  });

  const start = useCallback(
    async ({ variables, context, ...own }: Start<Data, Variables> = {}) => {
      const { data, error } = await execute(...([{ variables, context }] as Parameters<typeof execute>))
        .retain()
        .catch((error: ErrorLike) => ({ data: undefined, error }));
      const { onCompleted, onError } = { ...callbacks.current, ...own };
      if (error) onError?.(error);
      else if (data) onCompleted?.(data as Data);
      return { data: data as Data | undefined, error };
    },
    [execute],
  );
  return [start, result as useApolloLazyQuery.Result<Data, Variables>] as const;
}
