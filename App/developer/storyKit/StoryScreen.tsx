/*
 * Wraps a story in the contexts that components read from: Apollo, Redux, the domain's queries,
 * navigation and portals, with room made for the keyboard inside. The Apollo client and the Redux
 * store are shared instances, so what one story changes in them the next one finds. The navigation
 * container is new for each story and leaves the browser's title alone.
 */
import { ApolloProvider } from "@apollo/client/react";
import { PortalHost } from "@components/DesignSystem/Portal/Portal";
import { DomainProvider } from "@domain/DomainProvider";
import { apolloClient } from "@domain/graphql/client";
import { store } from "@legacyState";
import { tailwind } from "@lib/pure/tailwind";
import { platformOS } from "@lib/utils/platformOS";
import { NavigationContainer } from "@react-navigation/native";
import type { PropsWithChildren } from "react";
import { KeyboardAvoidingView } from "react-native";
import { Provider as StoreProvider } from "react-redux";

/** All that a component may ask for, so that its story stands on its own. */
export function StoryScreen({ children }: PropsWithChildren) {
  // The portal host stands within the other providers, so that what is drawn there can use them
  // too.
  return (
    <ApolloProvider client={apolloClient}>
      <StoreProvider store={store}>
        <DomainProvider>
          <NavigationContainer documentTitle={{ enabled: false }}>
            <PortalHost>
              <KeyboardAvoidingView
                style={tailwind`flex-1 bg-[#f0f0f0]`}
                behavior={platformOS.isIOS ? "padding" : undefined}
                keyboardVerticalOffset={50}
              >
                {children}
              </KeyboardAvoidingView>
            </PortalHost>
          </NavigationContainer>
        </DomainProvider>
      </StoreProvider>
    </ApolloProvider>
  );
}
