/*
 * Puts the pressable texts of the design system next to each other, along with label and value
 * rows and the counter. The handlers given are noop, so the samples show looks and press feedback
 * but change nothing. The two icon renderers stand outside the stories so that several samples can
 * share them.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { Icons } from "@themes/Icons";
import { Counter } from "../Counter/Counter";
import type { IconStyle } from "../Icon/RenderIcon";
import { Link } from "../Link/Link";
import { MatchKeyValueComponent } from "../MatchKeyValueComponent/MatchKeyValueComponent";
import { Text } from "../Text/Text";
import { TouchableOpacityUnderline } from "../TouchableOpacityUnderline/TouchableOpacityUnderline";
import { Underline } from "../Underline/Underline";

const terms = "términos y condiciones";
/**
 * The component calls this with a style of its own, and the spread turns that into the icon's
 * props, so the look of the icon is decided by the component and not here.
 */
const edit = (style: IconStyle) => <Icons.Edit {...style} />;
const next = (style: IconStyle) => <Icons.ChevronRight {...style} />;

export default {
  group: "Links",
  stories: {
    Link: () => (
      <Story>
        <UseCase text="Default">
          <Link title="Ver más productos" onPress={noop} />
        </UseCase>
        <UseCase text="Icons">
          <Link title="Ver más productos" leftIcon={edit} rightIcon={next} onPress={noop} />
        </UseCase>
        <UseCase text="Big">
          <Link title="Ver más productos" size="big" leftIcon={edit} rightIcon={next} onPress={noop} />
        </UseCase>
        <UseCase text="Disabled">
          <Link title="Ver más productos" leftIcon={edit} disabled />
        </UseCase>
      </Story>
    ),
    // The Underline case needs the row classes because React Native lays children out in a column
    // by default, which would put the link under the words that lead into it; items-baseline lines
    // up the two texts. The space at the end of "Lee los " survives since the closing tag is on
    // the same line, and it is what keeps the words apart.
    Underlined: () => (
      <Story>
        <UseCase text="TouchableOpacityUnderline">
          <TouchableOpacityUnderline title="Cambiar dirección" leftIcon={edit} onPress={noop} />
        </UseCase>
        <UseCase text="Bold">
          <TouchableOpacityUnderline title="Cambiar dirección" isBoldText onPress={noop} />
        </UseCase>
        <UseCase text="Underline" containerClassName="flex-row items-baseline">
          <Text>Lee los </Text>
          <Underline onPress={noop}>{terms}</Underline>
        </UseCase>
      </Story>
    ),
    "Label and value": () => (
      <Story>
        <UseCase text="Default">
          <MatchKeyValueComponent label="Número de pedido" value="MV-2048113" />
          <MatchKeyValueComponent
            label="Dirección de entrega"
            value="Avenida Presidente Masaryk 360, Polanco, 11560 Ciudad de México"
          />
          <MatchKeyValueComponent label="Total" value="$12,480.00" boldValue />
          <MatchKeyValueComponent
            label="Guía"
            value="7741 2206 98"
            disableValueUnderline={false}
            onPressValue={noop}
          />
        </UseCase>
        <UseCase text="Between">
          <MatchKeyValueComponent variant="between" label="Subtotal" value="$12,480.00" />
          <MatchKeyValueComponent variant="between" label="Envío" value="Gratis" />
        </UseCase>
        <UseCase text="Counter">
          <Counter count={1} />
          <Counter count={1200} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
