/*
 * Registers one story for each of six address components, all under the group "Address" and each
 * wrapped by defaultStory.
 */
import { defaultStory, type StoryFile } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { Address } from "../Address";
import { EmptyImage } from "../EmptyImage";
import { EmptyState } from "../EmptyState";
import { EmptyWarning } from "../EmptyWarning";
import { ErrorState } from "../ErrorState";
import { WarningFooter } from "../WarningFooter";

/**
 * Handed to the Address story; the others show fixed content.
 */
const home = { addressLine1: "Av. Insurgentes Sur 1235", city: "Benito Juárez", stateCode: "CDMX" };

/**
 * `satisfies` checks the object against StoryFile but keeps its own narrower type, so the story
 * names stay known.
 */
export default {
  group: "Address",
  stories: {
    Address: defaultStory(<Address address={home} />),
    EmptyImage: defaultStory(<EmptyImage />),
    EmptyState: defaultStory(<EmptyState />),
    EmptyWarning: defaultStory(<EmptyWarning />),
    ErrorState: defaultStory(<ErrorState onPress={noop} />),
    WarningFooter: defaultStory(<WarningFooter />),
  },
} satisfies StoryFile;
