/*
 * Fills the place of an empty list with a picture, a heading, a message and a link to the hotline.
 * Whatever the caller nests comes between the message and the link. It grows and centres itself,
 * which shows only if the container around it leaves room to grow into.
 */
import { useOpenHotlinePhone } from "@hooks/useOpenWhatsappByPhoneNumber";
import { tailwind } from "@lib/pure/tailwind";
import { Images } from "@themes/Images";
import type { PropsWithChildren } from "react";
import { useTranslation } from "react-i18next";
import { Image, View } from "react-native";
import { Icon } from "../../DesignSystem/Icon/Icon";
import { Link } from "../../DesignSystem/Link/Link";
import { Text } from "../../DesignSystem/Text/Text";

type CardsNoticeProps = PropsWithChildren<{ title: string; message: string }>;

/** In place of a list of cards: why there is none, and who can help. */
export function CardsNotice({ title, message, children }: CardsNoticeProps) {
  // The hotline hook further down is called during render, and what it returns is the press
  // handler. Wrapping that call in an arrow function would run a hook on press, which React
  // forbids.
  const { t } = useTranslation();
  return (
    <View style={tailwind`grow items-center justify-center gap-4 p-4`}>
      <Image source={Images.credit_cards} resizeMode="contain" style={tailwind`h-20 w-32`} />
      <Text role="heading" className="text-center uppercase">
        {title}
      </Text>
      <Text className="text-center">{message}</Text>
      {children}
      <Link
        title={t("credit.resume.hotLine")}
        leftIcon={({ color, width, height }) => (
          <Icon iconName="MobilePhone" color={color} width={width} height={height} />
        )}
        onPress={useOpenHotlinePhone()}
        containerClassName="self-center"
        testID="resume-customer-service-hot-line"
      />
    </View>
  );
}
