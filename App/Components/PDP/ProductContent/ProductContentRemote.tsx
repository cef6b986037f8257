/*
 * Renders a teaser through RemoteComponent and hands it a built-in one as fallback. Both get the
 * same onPress, so whichever is shown leads to the same place.
 */
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Link } from "../../DesignSystem/Link/Link";
import { Text } from "../../DesignSystem/Text/Text";
import { RemoteComponent } from "../../RemoteComponent/RemoteComponent";

type TeaserProps = { onPress: () => void };

/** Announces that there is more to read about a product. */
export const ProductContentRemote = ({ onPress }: TeaserProps) => (
  <RemoteComponent
    path="Components/PDP/ProductContentRemote"
    onPress={onPress}
    fallback={<Teaser onPress={onPress} />}
  />
);

/**
 * The text takes the free width and wraps, while the link keeps its own size and stays centred
 * beside it.
 */
function Teaser({ onPress }: TeaserProps) {
  const { t } = useTranslation();
  return (
    <View style={tailwind`mb-4 flex-row items-center bg-orange-60 px-4 py-3`}>
      <Text className="mr-4 flex-1 text-xs">{t("pdp.productContent.text")}</Text>
      <Link title={t("pdp.productContent.button")} onPress={onPress} containerClassName="self-center" />
    </View>
  );
}
