/*
 * Offers a card with a picture, texts and a button through RemoteComponent, which gets a path and,
 * as its fallback, the local card built from the same props.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Images } from "@themes/Images";
import { Image, View } from "react-native";
import { Button } from "../DesignSystem/Button/Button";
import { Text } from "../DesignSystem/Text/Text";
import { RemoteComponent } from "../RemoteComponent/RemoteComponent";

/**
 * Of these, RemoteComponent itself gets just onPress; title, description and btnText reach the
 * local card alone.
 */
type PointCardSectionProps = { title: string; description: string; btnText: string; onPress: () => void };

/** What points are good for. The content server may put a card of its own here. */
export const PointCardSection = (props: PointCardSectionProps) => (
  <RemoteComponent
    path="Components/Points/PointCardSection"
    onPress={props.onPress}
    fallback={<LocalCard {...props} />}
  />
);

/**
 * The picture has a fixed height, 203 and from the md width on 440, so "cover" crops it to fill
 * the box.
 */
const LocalCard = ({ title, description, btnText, onPress }: PointCardSectionProps) => (
  <View style={tailwind`bg-white pb-8`}>
    <Image source={Images.discover_card} resizeMode="cover" style={tailwind`h-[203px] w-full md:h-[440px]`} />
    <View style={tailwind`column gap-3 p-4`}>
      <Text role="heading" className="uppercase">
        {title}
      </Text>
      <Text className="text-xs">{description}</Text>
      <Button title={btnText} variant="tertiary" onPress={onPress} containerClassName="mt-2" />
    </View>
  </View>
);
