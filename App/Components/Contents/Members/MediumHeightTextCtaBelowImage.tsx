/*
 * Stacks a sample picture, three centered texts and a button. The texts stand under the picture
 * and not on it, so none of them asks for `white`.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Button } from "../../DesignSystem/Button/Button";
import { FitImage } from "../../DesignSystem/FitImage/FitImage";
import { Copy } from "../shared/Copy";
import { type SampleProps, samples } from "../shared/samples";

const { caption, title, body } = samples.holiday;

/**
 * The button hands the bags link to the caller and opens nothing itself; without `onPress` it does
 * nothing.
 */
export const MediumHeightTextCtaBelowImage = ({ onPress }: SampleProps) => (
  <View>
    <FitImage source={{ uri: samples.pictures.mediumBanner }} />
    <View style={tailwind`items-center px-4 py-6`}>
      <Copy look="caption" centered>
        {caption}
      </Copy>
      <Copy look="title" centered>
        {title}
      </Copy>
      <Copy look="body" centered className="mt-2">
        {body}
      </Copy>
      <Button
        title="DISCOVER"
        variant="secondary"
        onPress={() => onPress?.(samples.links.bags)}
        containerClassName="mt-4 px-8"
      />
    </View>
  </View>
);
