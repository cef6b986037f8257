/*
 * Shows the customer's personal details in a form, and the email and a masked password below it.
 * The container loads the user, then the customer's record, and mounts the form only once that
 * record has been fetched afresh or the attempt has ended with a copy at hand. On saving, the
 * latest record is read again and merged with what was typed, so that untouched fields don't
 * overwrite changes made elsewhere. The values of the last successful save are kept as the base
 * for the next comparison.
 */
import { AnalyticsScreenNames } from "@analytics";
import { type PersonalInfoValues, personalInfoFields } from "@components/Account/PersonalInfo/personalInfo";
import { UpdatePersonalInfoForm } from "@components/Account/PersonalInfo/UpdatePersonalInfoForm";
import { Button } from "@components/DesignSystem/Button/Button";
import { KeyboardAwareFloatingBottomView } from "@components/DesignSystem/KeyboardAwareFloatingBottomView/KeyboardAwareFloatingBottomView";
import KeyboardAwareScrollView from "@components/DesignSystem/KeyboardAwareScrollView/KeyboardAwareScrollView";
import { Link } from "@components/DesignSystem/Link/Link";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { forAsker } from "@domain/clients/forAsker";
import { ocapi } from "@domain/clients/ocapi";
import type { ShopCustomer } from "@domain/clients/ocapi.types";
import { tellFault } from "@domain/clients/tellFault";
import { useCustomer, useUpdateUserMutation, useUserInfo } from "@domain/session";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { useOnItsSide } from "@hooks/useOnItsSide";
import { useReanimatedLayout } from "@hooks/useReanimatedLayout";
import { retryPromise } from "@lib/pure/promises";
import { tailwind } from "@lib/pure/tailwind";
import { ToastHelper } from "@lib/ToastHelper";
import { testProperties } from "@lib/testProperties";
import { leaveScreen } from "@routes/leaveScreen";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import type { FormikProps } from "formik";
import { type PropsWithChildren, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

/**
 * Shared by the panels and the bottom bar, so that their contents line up.
 */
const COLUMN = "column px-4";

/** What the shop's record calls them. */
const recordFields = {
  firstName: "first_name",
  secondName: "c_firstName2",
  lastName: "last_name",
  mothersName: "c_lastName2",
  phoneHome: "phone_home",
} as const;

/** What the shop knows of the customer, and the way to another password. */
export function PersonalDetailContainer({ navigation, route }: ScreenProps<"PersonalDetail">) {
  // Two loads follow each other: the customer's record can be asked for only when the user's id is
  // known.
  const { t } = useTranslation();
  const { user, isLoading, refetch } = useUserInfo();
  // With a stale time of 0 a cached record counts as old at once, so opening the screen fetches it
  // again instead of trusting the copy.
  const customer = useCustomer(user?.customerId, { staleTime: 0 });
  // The form starts from the record as it is now; then it keeps what is typed.
  const [isOpen, setOpen] = useState(false);
  // Set during rendering, which React allows for a component's own state as long as a condition
  // stops the loop; here `!isOpen` does. The flag is not set back, so a later fetch can't unmount
  // the form and lose what was typed. If the fresh fetch fails but a cached record exists, the
  // form opens with that.
  if (!isOpen && customer.data && !customer.isFetching) setOpen(true);
  useLogScreenAnalytics(AnalyticsScreenNames.PersonalDetails);

  // The open form comes first, so fetching in the background doesn't swap it for the loader. Retry
  // repeats the step that failed: the customer's record if the user is known, otherwise the user.
  return (
    <ScreenView containerClassName="bg-background" safeEdges={["bottom"]}>
      {isOpen && customer.data ? (
        <Details customer={customer.data} navigation={navigation} params={route.params} />
      ) : isLoading || customer.isFetching ? (
        <View style={tailwind`grow items-center justify-center`}>
          <Loader />
        </View>
      ) : (
        <LoadFailure title={t("generic_error")} onRetry={user ? customer.refetch : refetch} />
      )}
    </ScreenView>
  );
}

type DetailsProps = {
  customer: ShopCustomer;
  navigation: ScreenProps<"PersonalDetail">["navigation"];
  /**
   * Passed on unchanged to the password screen.
   */
  params: ScreenProps<"PersonalDetail">["route"]["params"];
};

function Details({ customer, navigation, params }: DetailsProps) {
  const { t } = useTranslation();
  // Lets the save button, which stands outside the form, submit it, and gives `save` the form's
  // initial values.
  const form = useRef<FormikProps<PersonalInfoValues>>(null);
  // Values of the last successful save; undefined until there has been one. A ref is enough, as
  // nothing on screen depends on it.
  const saved = useRef<PersonalInfoValues>(undefined);
  const [isSaving, setSaving] = useState(false);
  const { mutateAsync } = useUpdateUserMutation();
  const { onLayout, layout, reanimatedLayout } = useReanimatedLayout();
  const isOnItsSide = useOnItsSide();

  // Reads the latest record, merges the fields, then sends them. The steps must keep this order: a
  // record read any earlier could miss a change made on another device.
  const save = useOneAtATime(async (values: PersonalInfoValues) => {
    // The base that tells typed fields from untouched ones. Say the form began with "Ana" and
    // "Anita" was saved: going back to "Ana" differs from the saved "Anita", so it is sent.
    // Measured against the initial "Ana" it would pass for untouched, and "Anita" would be kept.
    const former = saved.current ?? form.current?.initialValues;
    setSaving(true);
    try {
      // Every field is sent, and another device may have changed those that the customer left alone here.
      const latest = await forAsker(() =>
        retryPromise(() => ocapi.getCustomer(customer.customer_id), 1, 500),
      );
      // Builds pairs of record name and value. If the form opened with phone A, another device has
      // since stored B and only the first name was edited here, B is sent along with the new name.
      // A field edited in both places takes the value typed here.
      const fields = personalInfoFields.map((field) => {
        const name = recordFields[field];
        return [name, values[field] === former?.[field] ? latest[name] : values[field]];
      });
      await mutateAsync({ customer_id: customer.customer_id, ...Object.fromEntries(fields) });
    } catch (error) {
      // Leaves before `saved` is updated, so the next try compares with the same base and still
      // sees the refused edits as typed.
      setSaving(false);
      return tellFault(error);
    }
    setSaving(false);
    // Must wait for the update to succeed; set earlier, a failed save would mark the edits as
    // untouched, and the next try would replace them with the old record's values.
    saved.current = values;
    ToastHelper.success(t("message.profileUpdated"));
  });

  // The bottom bar floats over the scroll view. Its measured height becomes the padding under the
  // content, so the last panel can be scrolled clear of it, and also the offset used with the
  // keyboard. When `isOnItsSide` holds, the two actions share a row to save height.
  return (
    <>
      <KeyboardAwareScrollView
        bottomOffset={reanimatedLayout.height}
        contentContainerStyle={{ paddingBottom: layout.height }}
      >
        <Panel title={t("myAccount.profileDetails.topTitle")}>
          <UpdatePersonalInfoForm
            formRef={form}
            user={{
              firstName: customer.first_name,
              secondName: customer.c_firstName2,
              lastName: customer.last_name,
              mothersName: customer.c_lastName2,
              phoneHome: customer.phone_home,
            }}
            onSubmit={save}
          />
        </Panel>
        <Panel title={t("myAccount.profileDetails.bottomTitle")}>
          <Text className="text-xs text-gray15">{t("_email")}</Text>
          <Text {...testProperties("email")} className="mb-6 mt-1">
            {customer.email}
          </Text>
          <Text className="text-xs text-gray15">{t("_password")}</Text>
          <View style={tailwind`mt-1 flex-row flex-wrap items-center justify-between gap-x-4`}>
            <Text {...testProperties("password")}>•••••••••</Text>
            <Link
              title={t("_changePassword")}
              onPress={() => navigation.navigate(Routes.ChangePasswordWebView, params)}
              testID="change_password_link"
            />
          </View>
        </Panel>
      </KeyboardAwareScrollView>
      <KeyboardAwareFloatingBottomView onLayout={onLayout} className="bg-white">
        <View style={tailwind.style(COLUMN, "items-center gap-4", isOnItsSide ? "flex-row py-2" : "py-4")}>
          <Button
            title={t("_saveChanges")}
            onPress={() => form.current?.submitForm()}
            loading={isSaving}
            containerClassName={isOnItsSide ? "grow" : "self-stretch"}
            testID="save_button"
          />
          <Link
            title={t("cancel")}
            onPress={() => leaveScreen(navigation)}
            containerClassName="self-center"
            testID="cancel_button"
          />
        </View>
      </KeyboardAwareFloatingBottomView>
    </>
  );
}

const Panel = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <>
    <Text role="heading" className={[COLUMN, "pb-2 pt-6 text-xs uppercase"]}>
      {title}
    </Text>
    <View style={tailwind`bg-white py-4`}>
      <View style={tailwind.style(COLUMN)}>{children}</View>
    </View>
  </>
);
