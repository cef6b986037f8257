/*
 * Shows the sample banner with a body text and a button beneath it. `MediumBanner` gets no props,
 * so what it shows is its own default.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Button } from "../../DesignSystem/Button/Button";
import { Copy } from "../shared/Copy";
import { MediumBanner } from "../shared/MediumBanner";
import { type SampleProps, samples } from "../shared/samples";

/**
 * The press passes the bags link on, if there is a handler.
 */
export const MediumHeightTitleOnImageWithCta = ({ onPress }: SampleProps) => (
  <View>
    <MediumBanner />
    <View style={tailwind`items-start gap-4 px-4 py-6`}>
      <Copy look="body">{samples.holiday.body}</Copy>
      <Button
        title="DISCOVER"
        variant="secondary"
        onPress={() => onPress?.(samples.links.bags)}
        containerClassName="px-8"
      />
    </View>
  </View>
);
