/*
 * Asks whether the answers helped and offers two contact buttons. The answer stays in local state,
 * where it highlights the chosen button, and is logged for the help screen. Both contact buttons
 * call the same `onContact`, so where they lead is up to the parent.
 */
import { AnalyticsScreenNames } from "@analytics/AnalyticsScreenNames";
import { analyticsEvents } from "@analytics/analyticsEvents";
import { Button } from "@components/DesignSystem/Button/Button";
import { pictureIcon } from "@components/DesignSystem/Icon/pictureIcon";
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { Images } from "@themes/Images";
import { useState } from "react";
import { View } from "react-native";

/**
 * Each text is at once the button's title, its key, the value compared with the state and the
 * value logged, so rewording one also changes what analytics receives.
 */
const answers = ["Yes", "Not really"];

/**
 * Made once outside the component, so the buttons get the same icon on every render.
 */
const phone = pictureIcon(Images.ic_phone);
const email = pictureIcon(Images.ic_email);

/** Whether the answers helped, and where to ask for more. */
export function FaqFooter({ onContact }: { onContact: () => void }) {
  const [answer, setAnswer] = useState<string>();
  const tell = (given: string) => {
    // A repeated press on the same answer isn't logged: "Yes", "Yes", "Not really" makes two
    // entries. A change of mind is logged as a new one.
    if (given === answer) return;
    setAnswer(given);
    void analyticsEvents.logInteraction(given, AnalyticsScreenNames.Help);
  };

  return (
    <View>
      <View style={tailwind`column gap-3 p-4`}>
        <Text className="text-center">Was this FAQ's helpful?</Text>
        <View style={tailwind`flex-row gap-4`}>
          {answers.map((title) => (
            <Button
              key={title}
              title={title}
              variant={title === answer ? "primary" : "tertiary"}
              onPress={() => tell(title)}
              containerClassName="h-11 flex-1"
            />
          ))}
        </View>
      </View>
      <View style={tailwind`bg-background`}>
        <View style={tailwind`column gap-3 p-4`}>
          <Text role="heading" fontWeight="medium" className="text-center">
            Contact
          </Text>
          <View style={tailwind`flex-row gap-4`}>
            <Button
              title="Talk to Us"
              variant="tertiary"
              leftIcon={phone}
              onPress={onContact}
              containerClassName="h-11 flex-1 bg-white"
            />
            <Button
              title="Write Email"
              variant="tertiary"
              leftIcon={email}
              onPress={onContact}
              containerClassName="h-11 flex-1 bg-white"
            />
          </View>
        </View>
      </View>
    </View>
  );
}
