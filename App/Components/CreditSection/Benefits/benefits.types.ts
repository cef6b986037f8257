import { listOf, record, type Shaped, tableOf, text, textOrNone } from "@lib/shapes";

/** `title` is a translation key. All other fields travel to the benefit's own screen. */
const navigationItem = record({ title: text, bannerLocation: text });
export type BenefitNavigationItem = Shaped<typeof navigationItem> & { [field: string]: unknown };

/** The texts are translation keys. */
const section = record(
  { advertisement: textOrNone },
  { sectionTitle: text, navigationItems: listOf(navigationItem) },
);
export type BenefitSection = Shaped<typeof section>;

export const benefitsDataList = listOf(record({}, { benefitsNavigationList: tableOf(section) }));
export type BenefitsData = { benefitsNavigationList: { [sectionKey: string]: BenefitSection | undefined } };
