/*
 * Sets the points and their value in money side by side with an arrow between them, and adds
 * banners below when the query returns some. With large text the tiles stand one above the other
 * and the arrow turns to point down. Both tiles share one component, which gets its figure already
 * formatted.
 */
import { BannersContainer } from "@components/Contents/Banners/BannersContainer";
import { Text } from "@components/DesignSystem/Text/Text";
import { useGetBannersQuery } from "@domain/content";
import { useLargeText } from "@hooks/useLargeText";
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { tailwind } from "@lib/pure/tailwind";
import { regionalLocale } from "@locales/regionalLocale";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

type PointsBlockProps = { pointsTotal: number; pointsAmount: number };

/**
 * Names both the banners to ask for and the prefix of their keys in the list.
 */
const BANNERS = "credit-card-point";
/**
 * Counts the characters of the plain number, decimal point included but separators and currency
 * sign not. So 12345678 and 12345.67 stay large with 8, while 123456.78 has 9 and is set smaller.
 */
const MOST_LARGE_DIGITS = 8;

/** The points and what they are worth. */
export function PointsBlock({ pointsTotal, pointsAmount }: PointsBlockProps) {
  const { t, i18n } = useTranslation();
  const { data: banners } = useGetBannersQuery([BANNERS]);
  const isLarge = useLargeText();
  // Side by side the tiles share the width equally through flex-1; stacked, they take their height
  // from their content and more padding.
  const place = isLarge ? "py-6" : "flex-1 py-1";
  // The arrow lies in a layer over both tiles, so it takes no room from them and stays centred in
  // either layout. That layer lets touches through.
  return (
    <>
      <View style={tailwind`column px-4`}>
        <View style={tailwind.style("gap-1", !isLarge && "flex-row")}>
          <Tile
            figure={pointsTotal.toLocaleString(regionalLocale(i18n.language))}
            isLong={String(pointsTotal).length > MOST_LARGE_DIGITS}
            unit={t("credit.resume.points")}
            className={place}
          />
          <Tile
            figure={formatCurrency(pointsAmount)}
            isLong={String(pointsAmount).length > MOST_LARGE_DIGITS}
            unit={t("credit.resume.mxn").toUpperCase()}
            className={place}
          />
          <View pointerEvents="none" style={tailwind`absolute inset-0 items-center justify-center`}>
            <Icons.ArrowRightAccentSolid width={32} style={isLarge && downwards} />
          </View>
        </View>
      </View>
      {!!banners?.length && (
        <View style={tailwind`mt-8`}>
          <BannersContainer banners={banners} keyPrefix={BANNERS} disableVirtualization />
        </View>
      )}
    </>
  );
}

/**
 * A quarter turn clockwise makes the arrow that points right point down.
 */
const downwards = { transform: [{ rotate: "90deg" }] };

/**
 * isLong comes from the caller because the figure already holds separators or a currency sign and
 * its length would mislead.
 */
type TileProps = { figure?: string; isLong: boolean; unit: string; className: string };

const Tile = ({ figure, isLong, unit, className }: TileProps) => (
  <View style={tailwind.style("min-h-14 items-center justify-center bg-white px-5", className)}>
    <Text className="text-center">
      <Text fontWeight="medium" className={!isLong && "text-xl"}>
        {figure}
      </Text>
      <Text className="text-xs"> {unit}</Text>
    </Text>
  </View>
);
