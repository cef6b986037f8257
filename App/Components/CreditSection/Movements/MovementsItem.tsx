/*
 * Draws one movement as a white block of three lines: title, state and amount; department and
 * date; financing and a link. The link flips the only state kept here, which adds or removes a box
 * with the hour, the kind of operation and the number. Each item holds that state itself, so
 * several can be open at once. Dates pass through one helper that tolerates invalid ones, and in
 * large type the lines may wrap.
 */
import type { Movement } from "@domain/credit/movements";
import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
import { format, isValid } from "date-fns";
import { es } from "date-fns/locale/es";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useWindowDimensions, View } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";
import { TouchableOpacityUnderline } from "../../DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";

/** By their last words in the keys of texts. All others are refunds. */
const operations: Partial<Record<string, string>> = { CREDIT: "payment", DEBIT: "purchase" };

/** A purchase, a payment or a refund, with more about it on demand. */
export function MovementsItem({ item }: { item: Movement }) {
  const { t } = useTranslation();
  const [isExpanded, setIsExpanded] = useState(false);
  const { store, summary, department, financing, status, transactionType } = item;
  // Only CREDIT is drawn in green; a refund is black, as a purchase is.
  const isPayment = transactionType === "CREDIT";
  const ink = isPayment ? "text-green2" : "text-black";
  // In large type both ends of a line don't fit: the second goes below the first.
  const isLarge = useLargeText();
  // Below 360 a title gets two lines before it is cut, from 360 on one: at 359 two, at 360 one.
  // Large type lifts the limit, as the title may then take a line of its own.
  const isNarrow = useWindowDimensions().width < 360;
  const line = tailwind.style("mt-2 flex-row items-center justify-between gap-2", isLarge && "flex-wrap");

  // A store "Centro" gives "Marvosa Centro"; a missing one leaves the first word alone rather than
  // "null".
  const title =
    transactionType === "REIMBURSEMENT" ? t("credit.cardMovements.reimbursement") : `Marvosa ${store ?? ""}`;
  // Names what the next tap does, not the present state. The link's aria-label adds title and
  // amount to it, since the same words stand on every item.
  const toggle = t(isExpanded ? "credit.cardMovements.seeLess" : "credit.cardMovements.seeMore");

  return (
    <View style={tailwind`column bg-background px-4 pb-0.5`}>
      <View style={tailwind`bg-white p-4`}>
        <View style={tailwind.style("flex-row items-center gap-x-2", isLarge && "flex-wrap gap-y-1")}>
          <Text
            fontWeight="medium"
            numberOfLines={isLarge ? undefined : isNarrow ? 2 : 1}
            className={["shrink text-sm", ink]}
          >
            {title}
          </Text>
          {status === "IN_PROGRESS" && (
            <Text className="shrink-0 bg-background px-1.5 py-0.5 text-xxxs text-progressText">
              {t("credit.cardMovements.inProgress")}
            </Text>
          )}
          <Text fontWeight="medium" className={["ml-auto shrink-0 text-sm", ink]}>
            {summary}
          </Text>
        </View>
        <View style={line}>
          <Text className="shrink text-sm">{department}</Text>
          <Text className="text-xs text-gray74">{write(item.date, "d MMMM, yyyy")}</Text>
        </View>
        <View style={line}>
          <Text className="shrink text-xs text-gray74">{financing}</Text>
          <TouchableOpacityUnderline
            title={toggle}
            aria-label={`${toggle}, ${title}, ${summary}`}
            aria-expanded={isExpanded}
            onPress={() => setIsExpanded(!isExpanded)}
          />
        </View>
        {isExpanded && (
          <View style={tailwind`mt-2 bg-white5 px-3`}>
            <Fact name={t("credit.cardMovements.hourOfOperation")} value={write(item.date, "HH:mm")} />
            <Fact
              name={t("credit.cardMovements.operationType")}
              value={t(`credit.cardMovements.${operations[transactionType ?? ""] ?? "reimbursement"}`)}
            />
            <Fact name={t("credit.cardMovements.authorizationNumber")} value={item.id} />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * A value too long to stand beside its name wraps below it, and the automatic margin still keeps
 * it on the right.
 */
const Fact = ({ name, value }: { name: string; value?: string | null }) => (
  <View style={tailwind`flex-row flex-wrap justify-between gap-x-2 border-b border-gray9 py-2`}>
    <Text className="shrink text-sm text-gray15">{name}</Text>
    <Text className="ml-auto text-sm text-gray15">{value}</Text>
  </View>
);

/**
 * The format of date-fns throws a RangeError on an invalid date, which would take the whole list
 * down while rendering; here it becomes an empty text. With the Spanish locale, 5 March 2024 at
 * 14:07 gives "5 marzo, 2024" and "14:07".
 */
const write = (date: Date, pattern: string) => (isValid(date) ? format(date, pattern, { locale: es }) : "");
