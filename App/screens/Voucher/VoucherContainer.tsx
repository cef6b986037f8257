/*
 * Shows the vouchers from the remote content and takes codes that the shopper types in. The
 * header's button opens a sheet, and the code from it goes to the basket, with the outcome told in
 * a toast. While the first content is loading, a loader takes the place of both list and sheet.
 */
import { couponNotice } from "@components/Bag/PromoCodeItem";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { AddButton } from "@components/Headers/HeaderElements";
import OverlayLoader from "@components/Loader/Loader";
import { EmptyVoucher } from "@components/Voucher/EmptyVoucher";
import { NewVoucherSheet } from "@components/Voucher/NewVoucherSheet";
import { VoucherCard } from "@components/Voucher/VoucherCard";
import { useAddCouponToBasket } from "@domain/bag";
import { useVoucherScreenRemote } from "@domain/content/screenReaders";
import { useOpenLink } from "@hooks/useOpenLink";
import { tailwind } from "@lib/pure/tailwind";
import { ToastHelper } from "@lib/ToastHelper";
import type { ScreenProps } from "@routes/routeParams";
import { Colors } from "@themes/Colors";
import { useLayoutEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView } from "react-native";

/** The shop's vouchers, the same for everyone, and a way to use a code from elsewhere. */
export function VoucherContainer({ navigation }: ScreenProps<"Voucher">) {
  const { t } = useTranslation();
  // Null while the loader is shown, as the sheet isn't mounted then; a press on the header's
  // button does nothing until it is.
  const sheet = useRef<PageSheetHandle>(null);
  const { vouchers, isFetching, data, refetch } = useVoucherScreenRemote();
  const openLink = useOpenLink(navigation);
  const addCoupon = useAddCouponToBasket();

  // A layout effect, so that the button is set before the screen is painted.
  useLayoutEffect(() => {
    const openSheet = () => sheet.current?.open();
    navigation.setOptions({ headerRight: () => <AddButton tintColor={Colors.pink} onClick={openSheet} /> });
  }, [navigation]);

  const addCode = ({ code }: { code: string }) =>
    addCoupon.mutate(
      { code },
      {
        onSuccess: (basket) => {
          // The last item is taken for the coupon just added. Without one there is no toast, but
          // the sheet closes all the same.
          const coupon = basket?.couponItems?.at(-1);
          if (coupon) ToastHelper.success(couponNotice(coupon, t));
          sheet.current?.close();
        },
        // The sheet stays open, so the code can be changed and sent again.
        onError: ({ title }) => ToastHelper.error(title),
      },
    );

  const content = () => {
    // Content of another shape, such as a text in place of the list, counts as no vouchers.
    if (Array.isArray(vouchers) && vouchers.length > 0) {
      return (
        <ScrollView contentContainerStyle={tailwind`column pt-4`}>
          <VoucherCard items={vouchers} onPressVoucher={openLink} />
        </ScrollView>
      );
    }
    // Content that arrived without vouchers is told apart from content that never arrived, which
    // gets another try.
    return data ? <EmptyVoucher /> : <LoadFailure onRetry={() => void refetch()} />;
  };

  return (
    <ScreenView containerClassName="bg-white">
      {!data && isFetching ? (
        <OverlayLoader />
      ) : (
        <>
          {content()}
          <NewVoucherSheet ref={sheet} onSubmit={addCode} />
        </>
      )}
    </ScreenView>
  );
}
