/*
 * Shows the previewed moment on a button, with a cross beside it that calls onClose. Pressing the
 * button mounts DateTimeDialog; its answer goes to the owner through onSelectDate and is seen here
 * only once it comes back as a new selectedDate. The zone is read from the stored preview and
 * serves both the label and the dialog, so that the two agree.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { AppConstants } from "@lib/AppConstants";
import { inTimeZone } from "@lib/pure/inTimeZone";
import { tailwind } from "@lib/pure/tailwind";
import { HomeScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useAppetize } from "@storage";
import { Icons } from "@themes/Icons";
import { Images } from "@themes/Images";
import { format } from "date-fns/format";
import { Image } from "expo-image";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, View } from "react-native";
import { DateTimeDialog } from "./DateTimeDialog";

type PreviewDatePickerProps = {
  /** In seconds since 1970. */
  selectedDate: number;
  /**
   * In milliseconds, unlike selectedDate: the moment that comes in as 1651384320 goes out as
   * 1651384320000.
   */
  onSelectDate: (milliseconds: number) => void;
  onClose: () => void;
};

/** The bar of a preview session: the moment whose content is shown. */
export function PreviewDatePicker({ selectedDate, onSelectDate, onClose }: PreviewDatePickerProps) {
  const { t } = useTranslation();
  const [preview] = useAppetize();
  const [isOpen, setOpen] = useState(false);
  // Date counts in milliseconds, hence the factor.
  const moment = new Date(selectedDate * 1000);

  return (
    <View style={tailwind`w-full flex-row items-center bg-background pl-4`}>
      <Text className="mr-3 flex-1 text-xs">Preview</Text>
      <Pressable
        {...testProperties(HomeScreenIds.previewButton)}
        role="button"
        onPress={() => setOpen(true)}
        style={tailwind`my-1 h-11 flex-row items-center rounded-full bg-white px-3`}
      >
        <Image source={Images.ic_clock} style={tailwind`h-4 w-4`} />
        <Text className="mx-2 text-xs">
          {format(inTimeZone(moment, preview?.timezone), AppConstants.DATE_FORMATS.DAY_MONTH_TIME)}
        </Text>
        <Icons.ChevronDown color="#181818" />
      </Pressable>
      <Pressable
        {...testProperties(HomeScreenIds.previewClose)}
        role="button"
        aria-label={t("_close")}
        onPress={onClose}
        style={tailwind`h-11 w-11 items-center justify-center`}
      >
        <Icons.CloseSmall color="#181818" />
      </Pressable>
      {isOpen && (
        <DateTimeDialog
          date={moment}
          timeZone={preview?.timezone}
          testID={HomeScreenIds.previewCalendar}
          onCancel={() => setOpen(false)}
          onConfirm={(date) => {
            // Unmounts the dialog and its draft with it, so that the next opening starts from the
            // selectedDate of that time.
            setOpen(false);
            onSelectDate(date.getTime());
          }}
        />
      )}
    </View>
  );
}
