import { tailwind } from "@lib/tailwind";
import { useTranslation } from "react-i18next";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

type ProductsErrorProps = {
  /** Its message is a translation key, or a text that is shown as it stands. */
  error: { message: string };
  containerStyle?: StyleProp<ViewStyle>;
};

export function ProductsError({ error, containerStyle }: ProductsErrorProps) {
  const { t } = useTranslation();
  return (
    <View style={[tailwind`items-center justify-center px-8`, containerStyle]}>
      <Text role="alert" className="text-center">
        {t(error.message)}
      </Text>
    </View>
  );
}
