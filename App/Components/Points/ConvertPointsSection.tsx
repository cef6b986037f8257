/*
 * Draws a white card for one kind of points: a header with icon, title and info button, and below
 * it two figures, the points and their worth in MXN, with an arrow between them. The `type` picks
 * the texts and the icon from a table and also goes into the test ids. The text size setting
 * decides whether the figures stand side by side or one above the other, and the arrow turns with
 * them.
 */
import { useLargeText } from "@hooks/useLargeText";
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { InfoButton } from "../DesignSystem/InfoButton/InfoButton";
import { Text } from "../DesignSystem/Text/Text";

/**
 * Amounts may come as texts. "0.00" becomes 0 through Number, so the worth is written with 0
 * decimals; "12.5" asks for 2. Null and undefined ask for 2 as well, since a missing amount
 * doesn't count as 0.
 */
type Amount = number | string | null;

type ConvertPointsSectionProps = {
  type: "purchase" | "bonus";
  points?: Amount;
  convertedPoints?: Amount;
  handleOpenInfo: () => void;
};

/**
 * Keyed by `type`: a new kind needs its entry here, or taking the look apart on render would
 * throw. `title` and `info` are translation keys, not texts.
 */
const looks = {
  purchase: {
    Icon: Icons.PointsPerPurchase,
    title: "points.purchase",
    info: "points.popup.pointsForPurchase.title",
  },
  bonus: { Icon: Icons.PointsWelcomeBonus, title: "points.bonus", info: "points.popup.pointBonuses.title" },
};

/** Points of one kind beside what they are worth. */
export function ConvertPointsSection(props: ConvertPointsSectionProps) {
  const { type, points, convertedPoints, handleOpenInfo } = props;
  const { t } = useTranslation();
  const { Icon, title, info } = looks[type];
  const isLarge = useLargeText();
  // Side by side, a figure is 165 wide and may shrink on a narrow screen. Stacked, it drops that
  // width and gets more height, which leaves room for the badge over the seam.
  const place = isLarge ? "py-6" : "w-[165px] shrink py-1";
  return (
    <View style={tailwind`column mb-1 px-4`}>
      <View style={tailwind`gap-4 bg-white p-4`}>
        <View style={tailwind`flex-row items-center gap-3`}>
          <Icon />
          <View style={tailwind`flex-1`}>
            <Text role="heading">{t(title)}</Text>
            {type === "bonus" && <Text className="text-xs text-gray74">{t("points.welcome")}</Text>}
          </View>
          <InfoButton title={t(info)} onPress={handleOpenInfo} testID={`credit-points-${type}-info-button`} />
        </View>
        <View style={tailwind.style("gap-1", !isLarge && "flex-row justify-center")}>
          <Figure amount={formatCurrency(points, "")} unit={t("credit.resume.points")} className={place} />
          <Figure
            amount={formatCurrency(convertedPoints, "$", isNothing(convertedPoints) ? 0 : 2)}
            unit="MXN"
            className={place}
          />
          <View style={tailwind`absolute inset-0 items-center justify-center`} pointerEvents="none">
            <View
              {...testProperties(`credit-points-${type}-badge`)}
              style={tailwind`h-8 w-8 items-center justify-center rounded-full bg-accent`}
            >
              <Icons.ArrowRight width={16} height={16} style={isLarge && downwards} />
            </View>
          </View>
        </View>
      </View>
    </View>
  );
}

/** A known 0, which the shop writes as a text; an amount that is missing isn't one. */
const isNothing = (amount?: Amount) => amount != null && Number(amount) === 0;

/**
 * Side by side, the arrow points right, from points to worth. Once the figures are stacked, a
 * quarter turn clockwise points it down at the second.
 */
const downwards = { transform: [{ rotate: "90deg" }] };

type FigureProps = { amount?: string; unit: string; className: string };

/** The badge covers its inner edge. */
const Figure = ({ amount, unit, className }: FigureProps) => (
  <View style={tailwind.style("min-h-[51px] items-center justify-center bg-background px-5", className)}>
    <Text className="text-center">
      <Text fontWeight="medium">{amount}</Text>
      <Text className="text-xs"> {unit}</Text>
    </Text>
  </View>
);
