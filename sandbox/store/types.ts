/**
 * The one store behind all servers. Each server turns these records into its own answers; a change made
 * through one of them (a line in the bag, a paid balance, a blocked card) shows in all others.
 */

/** Moves with the control page, so that sales, sessions and statements can be seen at another day. */
export type Clock = { now(): Date; shift(milliseconds: number): void; reset(): void };

export type World = {
  clock: Clock;
  /** Where clients reach the sandbox, without a final "/": for addresses inside answers. */
  origin: string;
  catalogue: Catalogue;
  sessions: Sessions;
  people: People;
  baskets: Baskets;
  orders: Orders;
  wishlists: Wishlists;
  cards: Cards;
  places: Places;
  push: Push;
  /** Values of the remote-configuration service that differ from the app's defaults. */
  remoteConfig: Map<string, string | number | boolean>;
  /** Fields of the content server's screens that stand in place of the store's own, by the screen's name. */
  screens: Map<string, Record<string, unknown>>;
};

// --- catalogue -------------------------------------------------------------------------------------

export type Category = {
  id: string;
  name: string;
  /** Absent on the first level. */
  parentId?: string;
  level: 1 | 2 | 3 | 4;
  children: string[];
  image: string;
  showInMenu: boolean;
};

/** Without `hex` the shop has no picture of it. */
export type Colour = { id: string; name: string; hex?: string };
export type Size = { id: string; name: string };

/** As the shop's servers call what there is to choose. */
export type AttributeType = "color" | "size" | "size1" | "size2";

export type StockState = "instock" | "lowstock" | "outofstock" | "preorder" | "backorder";

/** Something that can be put into a bag: a variant of a product, or a product without variants. */
export type Sku = {
  id: string;
  productId: string;
  colour?: string;
  size?: string;
  length?: string;
  cut?: string;
  price: number;
  listPrice: number;
  stock: number;
  state: StockState;
  inStockDate?: string;
};

export type Product = {
  id: string;
  name: string;
  brand: string;
  line: string;
  department: string;
  /** The category that holds it, always a leaf of the tree. */
  categoryId: string;
  kind: "master" | "item" | "set" | "bundle";
  /** The drawing that its pictures show, by its name in the picture set. */
  drawing: string;
  /** What there is to choose, or, when its variants name no colour, the one that its pictures show. */
  colours: Colour[];
  sizes: Size[];
  /** Of trousers and curtains, beside their sizes or alone. */
  lengths: Size[];
  /** Slim or straight, in each size and length. */
  cuts: Size[];
  /** The order in which shoppers choose, where the colour doesn't come first. */
  order?: AttributeType[];
  /** The scale that its sizes belong to: it names the choice and knows other countries' sizes. */
  scale?: string;
  skus: Sku[];
  /** How many pictures its gallery has. */
  pictures: number;
  videoId?: string;
  shortDescription: string;
  longDescription: string;
  model: string;
  specifications: { group: string; rows: { label: string; value: string }[] }[];
  badge?: { text: string; colour: string };
  promotions: string[];
  /** Shows the remaining number of units. */
  showsUnits: boolean;
  /** No longer sold, though bags and lists may still hold it. */
  withdrawn?: boolean;
  /** Nor does the catalogue know it any more. */
  lost?: boolean;
  /** Products of a set. */
  members: string[];
  /** Rank in the default order of lists; smaller is earlier. */
  rank: number;
  createdAt: string;
};

export type Promotion = {
  id: string;
  name: string;
  callout: string;
  details: string;
  class: "BONUS" | "ORDER" | "PRODUCT" | "SHIPPING" | "UNKNOWN";
  rank: number;
  enabled: boolean;
  /** Tied to the store card. */
  storeCard: boolean;
  /** Gifts that a bag with a qualifying product may choose from, and how many. */
  gifts?: { productIds: string[]; count: number };
};

export type SearchRequest = {
  query?: string;
  categoryId?: string;
  /** Chosen values by attribute: "c_brandName", "color", "size", "price", "cgid". */
  refinements: Record<string, string[]>;
  sort?: string;
  offset: number;
  limit: number;
};

export type RefinementValue = {
  value: string;
  label: string;
  hitCount: number;
  presentationId?: string;
  values: RefinementValue[];
};

export type SearchResult = {
  total: number;
  products: Product[];
  sortingOptions: { id: string; label: string }[];
  refinements: { attributeId: string; label: string; values: RefinementValue[] }[];
  suggestedPhrases: string[];
};

export type Catalogue = {
  categories: Map<string, Category>;
  products: Map<string, Product>;
  promotions: Map<string, Promotion>;
  /** The categories of the first level, in menu order. */
  topLevel: string[];
  /** The product of a product id or of the id of one of its variants. */
  find(id: string): { product: Product; sku?: Sku } | undefined;
  search(request: SearchRequest): SearchResult;
  /** Phrases, categories and products for a text being typed. */
  suggest(text: string, limit: number): { phrases: string[]; categories: Category[]; products: Product[] };
  /** Takes units out of stock (a negative count puts them back). False, and no change, when there are too few. */
  takeStock(skuId: string, count: number): boolean;
};

// --- people and sessions ---------------------------------------------------------------------------

export type Session = {
  /** The user id of the session (a guest's is the identifier it came with). */
  id: string;
  customerId: string;
  guest: boolean;
  token: string;
  refreshToken: string;
  expiresAt: number;
  /** After a sign-in: the guest whose session it took over, so that their bags can be merged. */
  guestCustomerId?: string;
};

export type Sessions = {
  openGuest(id: string): Session;
  /** Undefined for a wrong pair. `id` is that of the session that signs in, as a rule a guest's. */
  login(email: string, password: string, id?: string): Session | undefined;
  /** Undefined when the refresh token is unknown, used or expired. */
  refresh(id: string, refreshToken: string): Session | undefined;
  /** The session of a header "Bearer <token>"; undefined when there is none or it has expired. */
  of(authorization: string | null | undefined): Session | undefined;
  /** Signs out: neither of its tokens works any more. */
  close(session: Session): void;
  expireAll(options?: { refreshTokensToo?: boolean }): void;
};

export type Address = {
  address_id: string;
  first_name: string;
  c_firstName2?: string;
  last_name: string;
  c_lastName2?: string;
  phone: string;
  address1: string;
  c_outerNumber?: string;
  c_innerNumber?: string;
  /** The colonia, lower case. */
  state_code: string;
  c_municipality?: string;
  /** The name of the state. */
  city: string;
  postal_code: string;
  country_code: string;
  preferred: boolean;
  c_landmark?: string;
};

export type PaymentInstrument = {
  payment_instrument_id: string;
  payment_method_id: string;
  payment_card?: {
    card_type: string;
    number_last_digits: string;
    masked_number: string;
    holder: string;
    expiration_month: number;
    expiration_year: number;
    credit_card_expired: boolean;
  };
  c_paypalEmail?: string;
  c_paypalPhoneNumber?: number;
};

export type Person = {
  customerId: string;
  customerNo: string;
  email: string;
  password: string;
  firstName: string;
  secondName?: string;
  lastName: string;
  secondLastName?: string;
  phone: string;
  addresses: Address[];
  paymentInstruments: PaymentInstrument[];
  /** Whether the person has a store-card profile. */
  cardholder: boolean;
  createdAt: string;
};

export type People = {
  all: Map<string, Person>;
  byEmail(email: string): Person | undefined;
  /** Undefined when the e-mail is taken. */
  register(person: {
    email: string;
    password: string;
    firstName: string;
    lastName: string;
    phone: string;
  }): Person | undefined;
};

/** The sample customers that the README and `npm start` name. Passwords of this sandbox only. */
export type SampleCustomer = { email: string; password: string; customerId: string; about: string };

// --- bag, orders, wishlist -------------------------------------------------------------------------

export type BasketLine = {
  itemId: string;
  skuId: string;
  quantity: number;
  /** Set on a gift line. */
  bonusDiscountLineItemId?: string;
};

export type Basket = {
  id: string;
  customerId: string;
  lines: BasketLine[];
  coupons: { couponItemId: string; code: string; statusCode: string; addedAt: string }[];
  bonusDiscountLineItems: { id: string; promotionId: string; maxBonusItems: number; productIds: string[] }[];
  shippingAddress?: Partial<Address>;
  billingAddress?: Partial<Address>;
  shippingMethodId: string;
  /** The store where the bag is collected, when it is not sent to an address. */
  storeId?: string;
  paymentInstruments: (PaymentInstrument & { amount?: number; masked_gift_certificate_code?: string })[];
  createdAt: string;
  changedAt: string;
};

export type BasketTotals = {
  /** By item id: before and after discounts, for the whole line. */
  lines: Map<
    string,
    { price: number; unitPrice: number; afterItemDiscount: number; afterOrderDiscount: number }
  >;
  productSubTotal: number;
  productTotal: number;
  orderDiscount: number;
  shipping: number;
  tax: number;
  total: number;
};

/** Every refusal that a server turns into its own error form. */
export type Refusal = {
  refused: "not-found" | "not-available" | "invalid-coupon" | "bad-request";
  message: string;
  /** The product that is refused, and how many of it can be had. */
  productId?: string;
  available?: number;
};

export type Baskets = {
  of(customerId: string): Basket[];
  /** Undefined when unknown or somebody else's. */
  get(id: string, customerId: string): Basket | undefined;
  create(customerId: string): Basket;
  drop(basket: Basket): void;
  addItems(
    basket: Basket,
    items: { productId: string; quantity: number; bonusDiscountLineItemId?: string }[],
  ): Refusal | undefined;
  setQuantity(basket: Basket, itemId: string, quantity: number): Refusal | undefined;
  removeItem(basket: Basket, itemId: string): Refusal | undefined;
  addCoupon(basket: Basket, code: string): Refusal | undefined;
  removeCoupon(basket: Basket, couponItemId: string): Refusal | undefined;
  /** Brings the lines of the guest's basket into the customer's and drops the former. */
  merge(
    fromCustomerId: string,
    toCustomerId: string,
    mode: "sum_quantities" | "saved_quantity" | "separate_item",
  ): Basket;
  totals(basket: Basket): BasketTotals;
};

/** An order document as the commerce shop API gives it. */
export type OrderDocument = Record<string, unknown> & {
  order_no: string;
  status: string;
  creation_date: string;
};

export type Orders = {
  of(customerId: string): OrderDocument[];
  get(orderNo: string): { customerId: string; document: OrderDocument } | undefined;
  /**
   * Takes the stock and drops the basket. `method` is "CREDIT_CARD", "PayPal", "GIFT_CERTIFICATE", or
   * "MARVOSA_CARD", which charges the customer's store card with these last digits.
   */
  place(basket: Basket, payment: { method: string; lastDigits?: string }): OrderDocument | Refusal;
};

export type Wishlist = {
  id: string;
  customerId: string;
  createdAt: string;
  items: { id: string; productId: string }[];
};

export type Wishlists = {
  /** Finds or makes the customer's list; undefined for an id that is unknown or somebody else's. */
  of(customerId: string, wishlistId?: string): Wishlist | undefined;
  add(list: Wishlist, productId: string): { id: string; productId: string };
  remove(list: Wishlist, itemId: string): boolean;
};

// --- store cards -----------------------------------------------------------------------------------

export type CardStatus = "ACTIVE" | "BLOCKED" | "EXPIRED" | "FROZEN" | "INACTIVE";
export type CardType = "ADDITIONAL" | "CORPORATE" | "MAIN" | "PROTECTED";

export type StoreCard = {
  id: string;
  customerId: string;
  number: string;
  description: string;
  status: CardStatus;
  type: CardType;
  parentId?: string;
  limit: number;
  balance: number;
  minimumPayment: number;
  minimumPaymentWithMsi: number;
  noInterestPayment: number;
  paymentDate: string;
  expirationDate: string;
  points: number;
  reimbursement: { amount: number; total: number; expiration: string };
  ownerFirstName: string;
  ownerLastName: string;
  /** Newest first. */
  transactions: CardTransaction[];
  /** Issued again after a loss: the card system then lists it twice. */
  reissued?: boolean;
};

export type CardTransaction = {
  reference: string;
  date: string;
  store: string;
  department: string;
  financing: string;
  amount: number;
  type: "CREDIT" | "DEBIT" | "REIMBURSEMENT";
  status: "COMPLETED" | "IN_PROGRESS";
};

export type DebitCard = {
  token: string;
  number: string;
  brand: "AMEX" | "VISA" | "DISCOVER" | "MASTERCARD";
  month: string;
  year: string;
};

export type Cards = {
  of(customerId: string): StoreCard[];
  get(id: string, customerId: string): StoreCard | undefined;
  debitCardsOf(customerId: string): DebitCard[];
  /** Books a purchase on a card, as a paid order does. */
  charge(card: StoreCard, amount: number, store: string): void;
  /** Lowers the balance and books the payment. */
  pay(card: StoreCard, amount: number): CardTransaction;
  /** The card of that number, whoever holds it: anyone may pay it. */
  byNumber(number: string): StoreCard | undefined;
  /** Adds a card to an account. One that was unlinked before comes back with its history. */
  link(customerId: string, number: string, expirationDate: string): StoreCard;
  /** Takes a card and its additional cards out of the account; the cards themselves live on. */
  unlink(card: StoreCard): void;
  saveDebitCard(customerId: string, card: Omit<DebitCard, "token">): DebitCard;
  removeDebitCard(customerId: string, token: string): boolean;
  /** Cards that wait for the one-time code, by its id. */
  enrolments: Map<string, CardEnrolment>;
  /** Payments that the debit card's bank was asked for, by their token. */
  payments: Map<string, CardPayment>;
};

export type CardEnrolment = { customerId: string; number: string; expirationDate: string; expiresAt: number };

export type CardPayment = {
  token: string;
  customerId: string;
  correlationId: string;
  amount: number;
  /** Of the debit card that pays, as MMyy. */
  expiration: string;
  /** What the bank's page knows the payment by; the token stays between app and server. */
  challengeId: string;
  challenge: "pending" | "approved" | "declined";
};

// --- places and messages ---------------------------------------------------------------------------

/** A physical store as the commerce shop API gives it, without the distance. */
export type Place = {
  id: string;
  name: string;
  image?: string;
  latitude: number;
  longitude: number;
  address1: string;
  postal_code: string;
  city: string;
  state_code: string;
  country_code: string;
  phone: string;
  /** JSON text: {"mon":{"start":1100,"end":2100},…}. */
  store_hours?: string;
};

export type Places = {
  all: Place[];
  near(latitude: number, longitude: number): (Place & { distance: number })[];
};

export type PushMessage = {
  id: string;
  title: string;
  body: string;
  /** An address that opens when the message is tapped. */
  deepLink?: string;
  /** HTML of the message centre's page. */
  html?: string;
  sentAt: string;
};

export type Push = {
  messages: PushMessage[];
  send(message: Omit<PushMessage, "id" | "sentAt">): PushMessage;
  /** Called for every message sent from now on; returns the way to stop. */
  listen(listener: (message: PushMessage) => void): () => void;
};
