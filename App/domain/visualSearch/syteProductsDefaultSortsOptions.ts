import i18n from "@locales/i18n";

const option = (id: string, label: string) => ({
  id,
  /** Read when it is shown: it follows the language. */
  get label() {
    return i18n.t(`imageSearch.sorts.${label}`);
  },
});

export const syteProductsDefaultSortsOptions = [
  option("relevant", "relevant"),
  option("asc", "priceLowToHigh"),
  option("desc", "priceHighToLow"),
];
