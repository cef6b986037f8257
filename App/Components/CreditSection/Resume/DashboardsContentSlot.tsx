import { RemoteComponent } from "@components/RemoteComponent/RemoteComponent";
import { CardShortcuts } from "../CardShortcuts";

type DashboardsContentSlotProps = Record<
  "onPressBenefits" | "onPressPromotions" | "onPressInsurance",
  () => void
>;

/** Shortcuts to what a card brings. The content server may put others here. */
export const DashboardsContentSlot = (props: DashboardsContentSlotProps) => (
  <RemoteComponent
    path="Components/Account/DashboardsContentSlot"
    {...props}
    fallback={<CardShortcuts {...props} testIdPrefix="resume" className="column mb-8 mt-6 px-4" />}
  />
);
