/** Up to five pesos stand for "no price": such a product is shown, and not sold. */
const NO_PRICE = 5;

export const hasShownPrice = ({ price }: { price?: number | null }) => Number(price) > NO_PRICE;
