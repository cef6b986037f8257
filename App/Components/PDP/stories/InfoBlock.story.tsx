/*
 * Shows the information block in five settings, from a bare description to icons on both sides.
 * Each case adds to or varies the props of the plain one, and the handler does nothing, so
 * pressing the details link has no effect here.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import InfoBlock from "../../DesignSystem/InfoBlock/InfoBlock";

/**
 * Shared by the first four cases, so that differences between them come from the other props and
 * not from the length of the text.
 */
const description = "Recíbelo en un plazo de 3 a 5 días hábiles en la dirección que elijas.";

/**
 * With satisfies the object is checked against StoryFile and still keeps its own narrower type.
 */
export default {
  group: "PDP",
  stories: {
    InfoBlock: () => (
      <Story>
        <UseCase text="Default">
          <InfoBlock description={description} />
        </UseCase>
        <UseCase text="Styled">
          <InfoBlock
            description={description}
            containerClassName="bg-orange-60 mb-6"
            titleStyleOverride="uppercase"
          />
        </UseCase>
        <UseCase text="View details link">
          <InfoBlock
            description={description}
            containerClassName="bg-orange-60 mb-6"
            titleStyleOverride="uppercase"
            viewDetailsBtn={noop}
          />
        </UseCase>
        <UseCase text="Left icon">
          <InfoBlock
            title="Delivery"
            description={description}
            leftIcon="delivery-package"
            containerClassName="bg-orange-60 mt-1"
            titleStyleOverride="uppercase"
          />
        </UseCase>
        <UseCase text="Left icon with right arrow">
          <InfoBlock
            title="Special sales"
            description="Promociones especiales con tu tarjeta de crédito Marvosa."
            leftIcon="card"
            rightArrowIcon
            containerClassName="bg-orange-60 mt-6"
            titleStyleOverride="uppercase"
          />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
