/*
 * Shows one store row in the story browser, with a fixed store and the real hook for opening a map
 * application.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { useExternalMapApplications } from "@domain/places/useExternalMapApplications";
import { StoreItem } from "../StoreItem";

const store = {
  id: "102",
  name: "Marvosa Polanco",
  address1: "Av. Horacio 830",
  city: "Ciudad de México",
  latitude: 19.4341,
  longitude: -99.1886,
  distance: 3.2,
  distance_unit: "km",
  store_hours: "{}",
};

/**
 * A component of its own, because the hook that supplies the opener may only be called while a
 * component renders.
 */
function Sample() {
  const { openLocationInExternalApp } = useExternalMapApplications();
  return <StoreItem store={store} openLocationInExternalApp={openLocationInExternalApp} />;
}

export default {
  group: "StoreLocator",
  stories: {
    StoreItem: () => (
      <Story>
        <UseCase text="Default">
          <Sample />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
