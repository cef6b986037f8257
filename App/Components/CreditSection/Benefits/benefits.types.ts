/** `title` is a translation key. All other fields travel to the benefit's own screen. */
export type BenefitNavigationItem = { title: string; bannerLocation: string; [field: string]: unknown };

/** The texts are translation keys. */
export type BenefitSection = {
  sectionTitle?: string;
  navigationItems?: BenefitNavigationItem[];
  advertisement: string;
};

export type BenefitsData = { benefitsNavigationList: { [sectionKey: string]: BenefitSection | undefined } };
