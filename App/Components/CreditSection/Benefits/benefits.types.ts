import { listOf, record, type Shape, type Shaped, tableOf, text, textOrNone } from "@lib/pure/shapes";

/** A translation key: a number is none. */
const title: Shape<string> = (value) => (typeof value === "string" ? value : undefined);

/** Without a title there is nothing to press. All other fields travel to the benefit's own screen. */
const navigationItem = record({ title, bannerLocation: textOrNone });
export type BenefitNavigationItem = Shaped<typeof navigationItem> & { [field: string]: unknown };

/** The texts are translation keys. */
const section = record(
  { advertisement: textOrNone },
  { sectionTitle: text, navigationItems: listOf(navigationItem) },
);
export type BenefitSection = Shaped<typeof section>;

export const benefitsDataList = listOf(record({}, { benefitsNavigationList: tableOf(section) }));
export type BenefitsData = { benefitsNavigationList: { [sectionKey: string]: BenefitSection | undefined } };
