import { queryClient } from "@domain/queryClient";
import { store } from "@legacyState";
import { QueryClientProvider } from "@tanstack/react-query";
import type { PropsWithChildren } from "react";
import { Provider as StoreProvider } from "react-redux";

/** What the app's screens find around them. */
export const AppProviders = ({ children }: PropsWithChildren) => (
  <StoreProvider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </StoreProvider>
);
