import { tailwind } from "@lib/pure/tailwind";
import { outOfReach } from "@platform/focus";
import { lazy, type PropsWithChildren, Suspense } from "react";
import { View } from "react-native";
import { useSnapshot } from "valtio";
import { storyCatalogue } from "./storyCatalogue";

// With it come all stories and their sample data, which shoppers never need.
const StoryCatalogueModal = lazy(() => import("./StoryCatalogueModal"));

/** The app, and over it the catalogue of component stories when a developer wants it. */
export function StoryCatalogueToggle({ children }: PropsWithChildren) {
  const { isShown } = useSnapshot(storyCatalogue);
  return (
    <>
      <View style={tailwind`flex-1`} {...outOfReach(isShown)}>
        {children}
      </View>
      <Suspense>{isShown && <StoryCatalogueModal />}</Suspense>
    </>
  );
}
