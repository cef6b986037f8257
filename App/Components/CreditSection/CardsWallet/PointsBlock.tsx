import { BannersContainer } from "@components/Contents/Banners/BannersContainer";
import { Text } from "@components/DesignSystem/Text/Text";
import { useGetBannersQuery } from "@domain/content";
import { formatCurrency } from "@lib/amounts/formatCurrency";
import { tailwind } from "@lib/tailwind";
import { regionalLocale } from "@locales/regionalLocale";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

type PointsBlockProps = { pointsTotal: number; pointsAmount: number };

const BANNERS = "credit-card-point";
const MOST_LARGE_DIGITS = 8;

/** The points and what they are worth. */
export function PointsBlock({ pointsTotal, pointsAmount }: PointsBlockProps) {
  const { t, i18n } = useTranslation();
  const { data: banners } = useGetBannersQuery([BANNERS]);
  return (
    <View>
      <View style={tailwind`flex-row gap-1`}>
        <Tile
          figure={pointsTotal.toLocaleString(regionalLocale(i18n.language))}
          isLong={String(pointsTotal).length > MOST_LARGE_DIGITS}
          unit={t("credit.resume.points")}
        />
        <Tile
          figure={formatCurrency(pointsAmount)}
          isLong={String(pointsAmount).length > MOST_LARGE_DIGITS}
          unit={t("credit.resume.mxn").toUpperCase()}
        />
        <View pointerEvents="none" style={tailwind`absolute inset-x-0 top-3 items-center`}>
          <Icons.ArrowRightAccentSolid width={32} />
        </View>
      </View>
      {!!banners?.length && (
        <View style={tailwind`-mx-4 mt-8`}>
          <BannersContainer banners={banners} keyPrefix={BANNERS} disableVirtualization />
        </View>
      )}
    </View>
  );
}

type TileProps = { figure?: string; isLong: boolean; unit: string };

const Tile = ({ figure, isLong, unit }: TileProps) => (
  <View style={tailwind`min-h-14 flex-1 items-center justify-center bg-white px-5 py-1`}>
    <Text className="text-center">
      <Text fontWeight="medium" className={!isLong && "text-xl"}>
        {figure}
      </Text>
      <Text className="text-xs"> {unit}</Text>
    </Text>
  </View>
);
