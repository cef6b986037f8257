/*
 * Feeds one long sentence to fields, controls and rows of the design system as label, value,
 * helper text, error and title, so that wrapping and clipping can be judged in one place. The same
 * sentence is also the sole option of the dropdown and of the picker. No state is kept: the values
 * are fixed, and the handlers that are given do nothing.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { View } from "react-native";
import { Button } from "../Button/Button";
import { Checkbox } from "../Checkbox/Checkbox";
import { DropdownField } from "../DropdownField/DropdownField";
import type { IconStyle } from "../Icon/RenderIcon";
import InfoBlock from "../InfoBlock/InfoBlock";
import { Link } from "../Link/Link";
import ListItem from "../ListItem/ListItem";
import { MatchKeyValueComponent } from "../MatchKeyValueComponent/MatchKeyValueComponent";
import { PickerInput } from "../PickerInput/PickerInput";
import { RadioButton } from "../RadioButton/RadioButton";
import { SearchInput } from "../SearchInput/SearchInput";
import { Tabs } from "../Tabs/Tabs";
import { Tag } from "../Tag/Tag";
import { TextInput } from "../TextInput/TextInput";
import { Toggle } from "../Toggle/Toggle";

const text = "Recibir notificaciones de promociones exclusivas en mi tarjeta departamental";
/**
 * Serves two components that take their value differently: DropdownField gets the whole object,
 * PickerInput the plain text. The text matches this option because value holds the same string.
 */
const option = { id: text, label: text, value: text };
/**
 * The title doubles as the key, so the titles have to differ from one another. "Movimientos"
 * becomes { key: "Movimientos", title: "Movimientos" }.
 */
const tabRoutes = ["Iniciar sesión", "Crear una cuenta nueva", "Movimientos"].map((title) => ({
  key: title,
  title,
}));
const edit = (style: IconStyle) => <Icons.Edit {...style} />;

/** Where a narrow screen, a long text and large system type meet. */
export default {
  group: "Long texts",
  stories: {
    // In the three pairs the first field is empty, so the long text shows around it, and the
    // second is filled, so the text also has to fit inside the input, beside an icon or together
    // with an error where one is given.
    Fields: () => (
      <Story>
        <UseCase text="TextInput" containerClassName="gap-6">
          <TextInput required label={text} helperText={text} />
          <TextInput required label={text} value={text} error={text} rightIcon={edit} />
        </UseCase>
        <UseCase text="SearchInput" containerClassName="gap-6">
          <SearchInput placeholder={text} helperText={text} />
          <SearchInput value={text} placeholder={text} error={text} />
        </UseCase>
        <UseCase text="DropdownField" containerClassName="gap-6">
          <DropdownField required label={text} description={text} options={[option]} />
          <DropdownField required label={text} value={option} options={[option]} />
        </UseCase>
        <UseCase text="PickerInput">
          <PickerInput title={text} data={[option]} value={text} error={text} />
        </UseCase>
      </Story>
    ),
    // The tabs stand in a view of set height (h-28 is 112 points in the default scale) because
    // renderScene returns null and so adds no height. ListItem's icon gets the style as one style
    // prop, while edit spreads it into props; the two renderers can't be swapped.
    Controls: () => (
      <Story>
        <UseCase text="Button" containerClassName="gap-4">
          <Button title={text} leftIcon={edit} />
          <Link title={text} leftIcon={edit} onPress={noop} />
        </UseCase>
        <UseCase text="Choices" containerClassName="gap-4">
          <Checkbox required label={text} message={text} />
          <RadioButton required label={text} message={text} onValueChange={noop} />
          <Toggle labelRight={text} isEnabled onSwitch={noop} />
          <Tag label={text} />
        </UseCase>
        <UseCase text="Tabs">
          <View style={tailwind`h-28`}>
            <Tabs tabRoutes={tabRoutes} renderScene={() => null} />
          </View>
        </UseCase>
        <UseCase text="Rows">
          <ListItem
            name={text}
            leftIcon={(style) => <Icons.Edit style={style} />}
            showRightIcon
            onPress={noop}
          />
          <MatchKeyValueComponent label={text} value={text} />
          <MatchKeyValueComponent variant="between" label={text} value="$12,480.00" />
          <InfoBlock title={text} description={text} leftIcon="delivery-package" viewDetailsBtn />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
