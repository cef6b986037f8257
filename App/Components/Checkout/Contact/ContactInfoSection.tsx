/*
 * Shows the email address and phone number of the order, read only, in a checkout section. The
 * values come from the owner and nothing is kept here.
 */
import { tailwind } from "@lib/pure/tailwind";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";
import { Section } from "../Section";

type ContactInfoSectionProps = { email?: string; phone?: string; style?: StyleProp<ViewStyle> };

/**
 * The label stays when `text` is missing, with an empty text below it, so the layout holds its two
 * entries.
 */
const Entry = ({ label, text }: { label: string; text?: string }) => (
  <>
    <Text className="mt-[5px] text-xs">{label}</Text>
    <Text fontWeight="semibold">{text}</Text>
  </>
);

/** Whom the shop writes to and calls about the order. */
export const ContactInfoSection = ({ email, phone, style }: ContactInfoSectionProps) => (
  <Section style={style}>
    <View style={tailwind`px-[5px] py-[10px]`}>
      <Text>Order Contact Information</Text>
      <View style={tailwind`mt-[5px]`}>
        <Entry label="Email" text={email} />
        <Entry label="Phone" text={phone} />
      </View>
    </View>
  </Section>
);
