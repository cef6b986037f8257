/*
 * Draws three groups of bullets followed by the card's masked number, as given. Nothing is cut off
 * here, so maskedCardNumber must already be short; the full number must not be passed in that
 * field.
 */
import { Icon } from "@components/DesignSystem/Icon/Icon";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { FaceText } from "./FaceText";

type HiddenNumberProps = { cardData: MarvosaCard; ink: string };

/** A card's number of which only the last four digits can be read. */
export const HiddenNumber = ({ cardData, ink }: HiddenNumberProps) => (
  <View style={tailwind`flex-row items-center gap-2`}>
    <Icon iconName="BulletStack" className={ink} />
    <Icon iconName="BulletStack" className={ink} />
    <Icon iconName="BulletStack" className={ink} />
    <FaceText className={["text-sm", ink]}>{cardData.maskedCardNumber}</FaceText>
  </View>
);
