/*
 * Shows one colour swatch in a row, its picture loaded from the storefront host in the settings;
 * pressing it does nothing.
 */
import { settings } from "@config/settings";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { Swatch } from "../../Product/Swatch";

export default {
  group: "PDP",
  stories: {
    Swatch: () => (
      <Story>
        <UseCase text="Default" containerClassName="flex-row">
          <Swatch
            swatch={`${settings.storefrontProduction}/pictures/swatch/7A1F3D.png`}
            id={1}
            onPress={noop}
          />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
