/*
 * Shows the loader container around a line of text, idle and in its loading variants. Each story
 * is built by screen from the props that set it apart.
 */
import { NonScrollingStory, type StoryFile } from "@developer/storyKit";
import { LoaderContainerComponent } from "../LoaderContainerComponent/LoaderContainerComponent";
import { Text } from "../Text/Text";

/**
 * Taken from the component's own parameter, so it follows changes there.
 */
type Props = Partial<Parameters<typeof LoaderContainerComponent>[0]>;

/**
 * Returns a component, not an element. The containerClassName after the spread overrides one given
 * in props.
 */
const screen = (props: Props) => () => (
  <NonScrollingStory>
    <LoaderContainerComponent {...props} containerClassName="bg-white">
      <Text className="p-4">Revisa tu pedido antes de pagar. Los precios incluyen impuestos.</Text>
    </LoaderContainerComponent>
  </NonScrollingStory>
);

export default {
  group: "Screens",
  stories: {
    ScreenView: screen({}),
    "Loading, main": screen({ loading: true }),
    "Loading, small": screen({ loading: true, variant: "small" }),
    "Loading, with text": screen({ loading: true, variant: "loader-with-text", title: "Pagando tu pedido" }),
  },
} satisfies StoryFile;
