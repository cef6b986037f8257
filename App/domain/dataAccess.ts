/** Every server the app asks, and the caches of their answers. */
export { useMutation, useQueries, useQuery, useQueryClient } from "@tanstack/react-query";
export { ocapi, ocapiConnectorOption } from "./clients/ocapi";
export { remote, remoteConnectorOption } from "./clients/remote";
export { sfccClient } from "./clients/sfccClient";
export { syte } from "./clients/syte";
export { apolloCache, apolloClient } from "./graphql/client";
export { googleMap } from "./places/googleMap";
export { queryClient } from "./queryClient";
