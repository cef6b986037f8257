/*
 * Fits a help item to an InfoBlock: the texts go through t, and a press gives back the whole item,
 * so one handler can serve all rows.
 */
import type { BagHelpRow } from "@domain/content/screenReaders";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import type { ClassInput } from "twrnc";
import InfoBlock, { type InfoBlockIcon } from "../DesignSystem/InfoBlock/InfoBlock";

type HelpContentItemProps = {
  item: BagHelpRow;
  onPress?: (item: BagHelpRow) => void;
  containerClassName?: ClassInput;
};

export function HelpContentItem({ item, onPress, containerClassName }: HelpContentItemProps) {
  const { t } = useTranslation();
  // The cast takes the icon's name as it comes, so the content must keep to the names of
  // InfoBlock. The testID is the title before translation and thus the same in each language.
  return (
    <InfoBlock
      title={t(item.title)}
      description={t(item.subtitle)}
      leftIcon={item.iconName as InfoBlockIcon}
      leftIconStyle="text-gold"
      rightArrowIcon
      titleStyleOverride="uppercase"
      containerClassName={tailwind.style("border-b border-border bg-white px-4", containerClassName)}
      onPress={() => onPress?.(item)}
      testID={item.title}
    />
  );
}
