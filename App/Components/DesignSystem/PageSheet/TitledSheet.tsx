/*
 * Puts a heading and a cross in the sheet's header and the children in its body, padded for the
 * bottom safe area. The title is also the sheet's accessible name. The cross only reports the
 * press; the owner closes through `ref`.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { ComponentProps, PropsWithChildren } from "react";
import { type ColorValue, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import type { ClassInput } from "twrnc";
import { CloseButton } from "../HeaderButton/CloseButton";
import { Text } from "../Text/Text";
import PageSheet from "./PageSheet";

/**
 * The only sheet props a caller may set; height, header and label are fixed here.
 */
type SheetProps = Pick<
  ComponentProps<typeof PageSheet>,
  "ref" | "withHandle" | "closeOnOverlayTap" | "panGestureComponentEnabled"
>;

type TitledSheetProps = PropsWithChildren<SheetProps> & {
  title: string;
  /** The cross was pressed: the sheet's owner closes it. */
  onCrossPress: () => void;
  crossColor?: ColorValue;
  crossTestID?: string;
  /** Of the content. */
  className?: ClassInput;
};

/** A sheet as high as its content, under a title and a cross. */
export function TitledSheet(props: TitledSheetProps) {
  // `sheet` is spread after `withHandle={false}`, so a caller can bring the handle back, but
  // before the fixed props, which therefore win.
  const { title, onCrossPress, crossColor, crossTestID, className, children, ...sheet } = props;
  return (
    <PageSheet
      withHandle={false}
      {...sheet}
      adjustToContentHeight
      aria-label={title}
      HeaderComponent={
        <View style={tailwind`flex-row items-center gap-4 px-4 pb-4 pt-6`}>
          <Text role="heading" className="flex-1 text-lg uppercase">
            {title}
          </Text>
          <CloseButton onPress={onCrossPress} disableSpaceRight tintColor={crossColor} testId={crossTestID} />
        </View>
      }
    >
      <SafeAreaView edges={["bottom"]} style={tailwind.style("px-4", className)}>
        {children}
      </SafeAreaView>
    </PageSheet>
  );
}
