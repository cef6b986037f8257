/*
 * Shows the support number in groups of digits and opens the platform's dialling address on a
 * press. The number, its shown form and its address are worked out once, when the module loads.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { pictureIcon } from "@components/DesignSystem/Icon/pictureIcon";
import { Text } from "@components/DesignSystem/Text/Text";
import { settings } from "@config/settings";
import { tailwind } from "@lib/pure/tailwind";
import { ToastHelper } from "@lib/ToastHelper";
import { Images } from "@themes/Images";
import { Linking, Platform, View } from "react-native";

const number = settings.supportPhone;
/**
 * "1234567890" becomes "123 4567 890". The lookahead wants a digit after the first seven, so
 * "1234567" stays as it is.
 */
const shown = number.replace(/^(\d{3})(\d{4})(?=\d)/, "$1 $2 ");
/** iPhones ask before they call. */
const address = Platform.select({
  ios: `telprompt:${number}`,
  android: `tel://${number}`,
  default: `tel:${number}`,
});

const phone = pictureIcon(Images.ic_phone);

/**
 * Opening can be refused, for instance where nothing handles such addresses; the reason is then
 * shown as a toast.
 */
const call = () => Linking.openURL(address).catch((error) => ToastHelper.error(error.message));

export const SupportCall = () => (
  <View style={tailwind`gap-4`}>
    <Text role="heading" fontWeight="medium" className="text-lg">
      Talk to us
    </Text>
    <Text className="text-gray15">
      We're available Monday to Friday, 08:00 - 21:00 EST and Saturday to Sunday, 09:00 - 20:00 EST
    </Text>
    <Button title={shown} leftIcon={phone} onPress={call} />
  </View>
);
