/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * All three ids are required. The wishlist's own id may be null in the answer of
 * GetCustomerWishlist, so it has to be checked before it is passed on as wishlistId.
 */
export type AddProductToWishlistInput = {
  customerId: string;
  productId: string;
  wishlistId: string;
};

/**
 * The last step of a payment by debit card, sent after one of the two authenticating mutations,
 * whose inputs carry a correlationId as well. Every field is required text, so whatever an earlier
 * answer gave as null must be ruled out before this is built.
 */
export type ApplyDebitCardPaymentInput = {
  /**
   * The token in a PaymentAuthentication may be null even when its status isn't, while this one
   * has to be text.
   */
  authenticatedPaymentToken: string;
  cardAcceptor: string;
  correlationId: string;
  currency: string;
  /**
   * Month and year are text: as numbers they would lose a leading zero, and "07" would become 7.
   */
  expirationMonth: string;
  expirationYear: string;
  /**
   * The card's number, where the queries for a card's details and movements take its cardToken.
   */
  marvosaCardNumber: string;
  securityCode: string;
};

/**
 * For a debit card that is already stored. Instead of number and expiry it takes the token that
 * GetDebitCards gives for each of its cards. The rest, from correlationId to the size of the
 * screen, is the same as for a new card.
 */
export type AuthenticatePaymentWithExistingDebitCardInput = {
  cardToken: string;
  correlationId: string;
  /**
   * Text, as the amounts in the answers for cards are: no rounding of binary fractions gets in on
   * the way, as it would with 0.1 + 0.2.
   */
  paymentAmount: string;
  screenHeight: number;
  screenWidth: number;
};

/**
 * For a debit card typed in just now: number and expiry take the place of the stored card's token,
 * and storeCard has to be decided either way, as it isn't optional. The security code isn't part
 * of it; ApplyDebitCardPaymentInput has it.
 */
export type AuthenticatePaymentWithNewDebitCardInput = {
  cardNumber: string;
  correlationId: string;
  /**
   * Text, like the year below, so that "03" keeps its zero.
   */
  expirationMonth: string;
  /** The last two digits. */
  expirationYear: string;
  paymentAmount: string;
  screenHeight: number;
  screenWidth: number;
  /** Keep the card for later payments. */
  storeCard: boolean;
};

/**
 * An object and not a TypeScript enum: it is there at run time, and the plain text 'LOST_STOLEN'
 * fits wherever the type is asked for. Without as const its values would widen to string, and the
 * type made from it would accept any text.
 */
export const BlockCardCodes = {
  Default: 'DEFAULT',
  LostStolen: 'LOST_STOLEN',
  TokenRepeat: 'TOKEN_REPEAT'
} as const;

/**
 * The union of the object's values, not of its keys: 'LOST_STOLEN' fits and 'LostStolen' doesn't.
 * Type and object may share a name because TypeScript keeps types and values apart, so one import
 * brings both.
 */
export type BlockCardCodes = typeof BlockCardCodes[keyof typeof BlockCardCodes];
/**
 * Blocked and Frozen are states of their own, so a check for one of them doesn't cover the other.
 * An answer may also have null in place of a status.
 */
export const CardStatus = {
  Active: 'ACTIVE',
  Blocked: 'BLOCKED',
  Expired: 'EXPIRED',
  Frozen: 'FROZEN',
  Inactive: 'INACTIVE'
} as const;

/**
 * A promise of the schema that nothing checks at run time: judgingLink has no shape for an enum
 * and reads it as text. A status that the server adds later would reach the screens as it is, so a
 * switch over this type needs a branch for the rest.
 */
export type CardStatus = typeof CardStatus[keyof typeof CardStatus];
/**
 * Describes a card of the list that GetMarvosaCards answers with. The type comes with each card
 * and may be null there, so a card of no known type has to be reckoned with.
 */
export const CardType = {
  Additional: 'ADDITIONAL',
  Corporate: 'CORPORATE',
  Main: 'MAIN',
  Protected: 'PROTECTED'
} as const;

/**
 * Made from the object above, so a kind added there is part of the type at once, and every
 * exhaustive switch over it stops compiling until it has a branch for it.
 */
export type CardType = typeof CardType[keyof typeof CardType];
/**
 * The second step of adding a card. It repeats nothing of the card itself: otpId, from the answer
 * to StartAddMarvosaCard, ties it to the first step.
 */
export type CompleteAddMarvosaCardInput = {
  otpCode: string;
  /**
   * Required here but nullable in the first step's answer. Without it the second step can't be
   * asked for, whatever that answer's status says.
   */
  otpId: string;
};

/**
 * The outcome as the answers for cards and payments tell it in their data. It is separate from
 * GraphQL errors: an answer can arrive without an error and still say FAILED, so a promise that
 * resolves isn't proof of success.
 */
export const CreditOperationResultType = {
  Failed: 'FAILED',
  Success: 'SUCCESS'
} as const;

/**
 * Comparing with Success is stricter than comparing with Failed: status may be null in each answer
 * that has it, and null is neither of the two.
 */
export type CreditOperationResultType = typeof CreditOperationResultType[keyof typeof CreditOperationResultType];
/**
 * Whose list is asked for has to be said; which one may be left open.
 */
export type GetCustomerWishlistInput = {
  customerId: string;
  /**
   * May be left out, undefined or null. Undefined disappears when the request is turned into JSON,
   * while null is sent as such, so the server can tell them apart.
   */
  wishlistId?: string | null | undefined;
};

/**
 * The field's name matters to the client: its link for queries looks for cardToken in the input
 * and, when it is there, sends the variables in the body and not in the address. Under another
 * name the token would end up in the address.
 */
export type GetMarvosaCardDetailsInput = {
  cardToken: string;
};

/**
 * Only cardToken tells one entry of the cache from another. Dates and limit choose what is
 * fetched, but the movements of every such question about a card are gathered in one list.
 */
export type GetMarvosaCardTransactionsInput = {
  cardToken: string;
  /**
   * The tests give it in the same form as startDate, such as 2040-01-01 00:00:0.
   */
  endDate: string;
  /**
   * With a limit an answer may hold fewer movements than the dates cover. A later page with a
   * higher limit or other dates adds to those held, and repeats none that has a reference.
   */
  limit?: number | null | undefined;
  /** As yyyy-MM-dd HH:mm:s, in local time; the seconds may have one digit. */
  startDate: string;
};

/**
 * A single id. The cache keeps the answer under this input, but the product itself under its id
 * and alternativeId together.
 */
export type GetProductInput = {
  id: string;
};

/**
 * Shared by three queries, which differ only in how much of each product they ask for. The cache
 * takes the whole input as key, so the same ids in another order are another question, though the
 * products behind them are shared.
 */
export type GetProductsInput = {
  /**
   * The length of the list decides how it travels. With ids of 10 characters the variables take 19
   * + 13 for each id: 152 make 1995 characters and still go into the address, 153 make 2008 and go
   * in the body.
   */
  ids: Array<string>;
};

/**
 * What a new token is asked for with. Both fields are required, and the answer brings a new
 * refreshToken next to the token, so the pair has to be replaced together.
 */
export type GetTokenInput = {
  id: string;
  refreshToken: string;
};

/**
 * The values are in small letters here and in ImageType and VariationAttributeType, while those of
 * the other enums are in capitals. Comparing with a capitalised 'LARGE' doesn't compile, and would
 * never match if it did.
 */
export const ImageSize = {
  Large: 'large',
  Medium: 'medium',
  Small: 'small'
} as const;

/**
 * An image carries its size and its type in two fields, so finding the right one means comparing
 * both; either may be null.
 */
export type ImageSize = typeof ImageSize[keyof typeof ImageSize];
/**
 * The zoom kinds are types of their own and not sizes: whoever looks for MainZoom won't find it by
 * asking for Main with the size Large.
 */
export const ImageType = {
  Color: 'color',
  Editorial: 'editorial',
  EditorialZoom: 'editorialZoom',
  Main: 'main',
  MainZoom: 'mainZoom'
} as const;

/**
 * Editorial and EditorialZoom are two values like any others; that one begins with the other means
 * nothing to the type, and a comparison has to name each that it wants.
 */
export type ImageType = typeof ImageType[keyof typeof ImageType];
/**
 * Goes out whole in the body of a POST, since only queries are named by digest or put into an
 * address. The tests hold the client to that by searching all addresses for the password.
 */
export type LoginInput = {
  id: string;
  password: string;
  userName: string;
};

/**
 * One id and no token: the bearer travels in the authorization header, which the client adds to
 * every operation.
 */
export type LogoutInput = {
  id: string;
};

/**
 * Every field may be left out, so an empty object is a valid search for the compiler. The cache
 * has no rule of its own for productSearch: each different input, a new offset included, gets its
 * own entry, and pages aren't joined as those of movements are.
 */
export type ProductSearchInput = {
  categoryId?: string | null | undefined;
  /**
   * Limit and offset choose the page. The answer repeats both, and its total tells whether another
   * page follows: with offset 40, limit 20 and total 55 this is the last.
   */
  limit?: number | null | undefined;
  offset?: number | null | undefined;
  query?: string | null | undefined;
  /**
   * One entry for each attribute, as several values of the same attribute go into a single text. A
   * long list can carry the variables over 2000 characters, and then they travel in the body.
   */
  refinements?: Array<RefinementInput> | null | undefined;
  /**
   * The id of one of the sortingOptions that a search answers with; those have a label for people
   * next to it.
   */
  sort?: string | null | undefined;
};

/**
 * Unknown is a value that the server sends, not what is put in for a missing one: that is null.
 * Code that treats a promotion of no known class in some way has to check for both.
 */
export const PromotionClass = {
  Bonus: 'BONUS',
  Order: 'ORDER',
  Product: 'PRODUCT',
  Shipping: 'SHIPPING',
  Unknown: 'UNKNOWN'
} as const;

/**
 * What the server may add to the list later comes through as text all the same, so Unknown doesn't
 * catch it either.
 */
export type PromotionClass = typeof PromotionClass[keyof typeof PromotionClass];
/**
 * With "red" and "blue" chosen, value is "red%7Cblue": the two are joined to "red|blue" first and
 * encoded then. Encoded one by one and joined after, the bar would stay bare.
 */
export type RefinementInput = {
  /**
   * The attributeId of a Refinement in the search's answer, where it is never null. Its label is
   * for people and doesn't belong here.
   */
  attributeId: string;
  /** The chosen values, joined with | and URI-encoded as a whole. */
  value: string;
};

/**
 * The token of a DebitCard as GetDebitCards gives it. It has the same shape as
 * RemoveMarvosaCardInput, so the compiler won't notice when the token of one kind of card is
 * handed to the mutation for the other.
 */
export type RemoveDebitCardInput = {
  cardToken: string;
};

/**
 * Takes the id of a card from GetMarvosaCards, which is called cardToken wherever it is sent.
 */
export type RemoveMarvosaCardInput = {
  cardToken: string;
};

/**
 * The counterpart of AddProductToWishlistInput, but it names the entry in the list and not the
 * product.
 */
export type RemoveProductFromWishlistInput = {
  customerId: string;
  /**
   * The id of a WishlistItem. Its productId is text as well and would compile here, but it names
   * something else.
   */
  itemId: string;
  wishlistId: string;
};

/**
 * The first step of adding a card. Three pieces of text; the answer's otpId then leads on to
 * CompleteAddMarvosaCardInput, so none of this has to be kept for the second step.
 */
export type StartAddMarvosaCardInput = {
  /**
   * Text for the sake of its zeros: 012 as a number would be 12.
   */
  cardCvv: string;
  /** As MMyy. */
  cardExpiration: string;
  /**
   * Sent in full this once. Afterwards the card is named by the id it gets, which the inputs call
   * cardToken.
   */
  cardNumber: string;
};

/**
 * What is to be done, not what the card is: the values BLOCK and UNBLOCK are no members of
 * CardStatus, whose counterpart is BLOCKED, and neither type fits where the other is asked for.
 */
export const ToggleCardAction = {
  Block: 'BLOCK',
  Unblock: 'UNBLOCK'
} as const;

/**
 * Whoever offers a switch for a card has to choose between the two from its CardStatus; the
 * mutation doesn't flip whatever the state is now.
 */
export type ToggleCardAction = typeof ToggleCardAction[keyof typeof ToggleCardAction];
/**
 * The compiler doesn't tie blockCode to the action: it lets a block go without a code and an
 * unblock go with one.
 */
export type ToggleCardInput = {
  action: ToggleCardAction;
  /**
   * One of the BlockCardCodes. Default is a value that is sent, which isn't the same as leaving
   * the field out.
   */
  blockCode?: BlockCardCodes | null | undefined;
  cardToken: string;
};

/**
 * Two states and, as in every answer here, null for one that didn't come. A movement still in
 * progress can return later as completed; the cache then puts the newer one in its place if it has
 * a reference.
 */
export const TransactionStatus = {
  Completed: 'COMPLETED',
  InProgress: 'IN_PROGRESS'
} as const;

/**
 * In a movement this stands beside its type, and neither follows from the other, so a debit may be
 * in either state.
 */
export type TransactionStatus = typeof TransactionStatus[keyof typeof TransactionStatus];
/**
 * Tells the kind of a movement. A Reimbursement is a kind of its own, so a sum over Credit alone
 * leaves it out.
 */
export const TransactionType = {
  Credit: 'CREDIT',
  Debit: 'DEBIT',
  Reimbursement: 'REIMBURSEMENT'
} as const;

/**
 * Whether the amount of a debit comes with a minus isn't to be seen from the types: they have
 * amount as a plain number next to this.
 */
export type TransactionType = typeof TransactionType[keyof typeof TransactionType];
/**
 * Size stands beside Size1 and Size2, while VariationValues, which says what a variant is, has
 * color, size1 and size2 and no size. A lookup by this type in those values therefore has to deal
 * with Size first.
 */
export const VariationAttributeType = {
  Color: 'color',
  Size: 'size',
  Size1: 'size1',
  Size2: 'size2'
} as const;

/**
 * Only the attribute itself has this type. The type of each of its values is plain text, so
 * comparing the two is checked less strictly than it looks.
 */
export type VariationAttributeType = typeof VariationAttributeType[keyof typeof VariationAttributeType];
/**
 * Takes no variables: with never for every key, an object with any field in it doesn't compile,
 * and only the empty one does.
 */
export type GetMarvosaCardsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Each card's id is the cardToken that the other inputs ask for. It is also the one field of a
 * card, besides __typename, that can't be null: a card that came without it is dropped from the
 * list. The cache holds the cards inside this answer and not by id, so nothing that is fetched
 * elsewhere brings them up to date. As there are no variables, the entry doesn't show whose cards
 * they are and holds good only for the customer who asked.
 */
export type GetMarvosaCardsQuery = { getMarvosaCards: { __typename: 'MarvosaCardsAnswer', message: string | null, status: CreditOperationResultType | null, cards: Array<{ __typename: 'MarvosaCard', cardDescription: string | null, cardNumber: string | null, cardStatus: CardStatus | null, cardType: CardType | null, creditAvailableAmount: string | null, creditLimitAmount: string | null, expirationDate: string | null, id: string, maskedCardNumber: string | null, minimumPayment: string | null, minimumPaymentWithMsi: string | null, noInterestPaymentAmount: string | null, parentId: string | null, paymentDate: string | null, pointsAmount: string | null, pointsTotal: string | null, reimbursementAmount: string | null, reimbursementExpiration: string | null, reimbursementTotal: string | null, totalBalance: string | null, ownerFirstName: string | null, ownerLastName: string | null }> | null } | null };

/**
 * Exact copies the fields of its argument one by one, so this is the same as an object with an
 * input; the name is there for hooks and documents to refer to.
 */
export type GetMarvosaCardDetailsQueryVariables = Exact<{
  /**
   * The card is named inside input and not beside it, which is where the client looks when it
   * decides between address and body.
   */
  input: GetMarvosaCardDetailsInput;
}>;


/**
 * Balances and points are text although they are numbers to the reader: a balance of "1,234.50"
 * arrives as "1234.50", points sent as 12 as "12", and a "-" as null. They have to be turned into
 * numbers before anyone counts with them. Here even the card's id may be null, so an answer
 * without it still shows its balances; who needs to know the card must remember the one asked for.
 */
export type GetMarvosaCardDetailsQuery = { getMarvosaCardDetails: { __typename: 'MarvosaCardDetailsAnswer', message: string | null, status: CreditOperationResultType | null, cardDetails: { __typename: 'MarvosaCardDetails', balance: string | null, billingDate: string | null, dueBalance: string | null, expiringPoints: string | null, expiringPointsDate: string | null, id: string | null, insuranceBalance: string | null, maskedCardNumber: string | null, ownerFirstName: string | null, ownerLastName: string | null, points: string | null, pointsAmount: string | null, pointsExpired: string | null, pointsFinalBalance: string | null, pointsGenerated: string | null, pointsInitialBalance: string | null, pointsUsed: string | null, previousBillingDate: string | null, principalBalance: string | null, promoBalance: string | null, purchasePoints: string | null, purchasePointsAmount: string | null, purchasePointsExpired: string | null, purchasePointsFinalBalance: string | null, purchasePointsGenerated: string | null, purchasePointsInitialBalance: string | null, purchasePointsUsed: string | null, reimbursementMissing: string | null, reimbursementPercentage: string | null, statements: Array<string> | null, totalBalance: string | null } | null } | null };

/**
 * Two sets of variables that differ only in dates or limit are two questions to the server, but
 * one entry in the cache.
 */
export type GetMarvosaCardTransactionsQueryVariables = Exact<{
  /**
   * All filters go in here; the cache's rule for movements reads cardToken from it by this path.
   */
  input: GetMarvosaCardTransactionsInput;
}>;


/**
 * After a second page this holds more than the server's last answer did: the movements are those
 * gathered for the card, while cardToken, startDate and endDate are of the page that came last.
 * They therefore don't bound the list. A movement whose reference is null can't be recognised when
 * it comes again and is then listed twice. The amount is a number here, unlike in the answers for
 * cards and balances: "4447.5" arrives as 4447.5.
 */
export type GetMarvosaCardTransactionsQuery = { getMarvosaCardTransactions: { __typename: 'MarvosaCardTransactions', cardToken: string | null, startDate: string | null, endDate: string | null, transactions: Array<{ __typename: 'MarvosaCardTransaction', store: string | null, amount: number | null, currency: string | null, date: string | null, status: TransactionStatus | null, type: TransactionType | null, reference: string | null, department: string | null, financing: string | null }> | null } | null };

/**
 * The type for the variables of one mutation. Its input may be shown to the compiler as a literal,
 * with the enum's text in place of the enum's member.
 */
export type ToggleCardMutationVariables = Exact<{
  input: ToggleCardInput;
}>;


/**
 * Tells how it went and nothing about the card. The list from GetMarvosaCards in the cache still
 * has the old cardStatus after this, until it is fetched again or changed by hand.
 */
export type ToggleCardMutation = { toggleCard: { __typename: 'CreditAnswer', status: CreditOperationResultType | null, message: string | null } | null };

/**
 * As a mutation this is never cut down to a digest, so the card's data goes straight into the
 * body, in a single request.
 */
export type StartAddMarvosaCardMutationVariables = Exact<{
  input: StartAddMarvosaCardInput;
}>;


/**
 * Success of this step isn't an added card: it opens the second one. Besides status, otpId has to
 * be looked at, as it may be null and CompleteAddMarvosaCard can't do without it. The phone may be
 * null on its own, which stops nothing.
 */
export type StartAddMarvosaCardMutation = { startAddMarvosaCard: { __typename: 'StartAddMarvosaCardAnswer', message: string | null, otpId: string | null, status: CreditOperationResultType | null, phone: string | null } | null };

/**
 * Nothing links these variables to those of the first step but the otpId in them; two cards being
 * added at once are told apart by it.
 */
export type CompleteAddMarvosaCardMutationVariables = Exact<{
  input: CompleteAddMarvosaCardInput;
}>;


/**
 * The new card comes with fewer fields than in GetMarvosaCards: the minimum payments, the one
 * without interest, the payment date and the owner's names are missing. It can't simply be put
 * into that cached list, where a reader of the full query would find these fields absent. Fetching
 * the list again gives the whole card.
 */
export type CompleteAddMarvosaCardMutation = { completeAddMarvosaCard: { __typename: 'CompleteAddMarvosaCardAnswer', message: string | null, status: CreditOperationResultType | null, card: { __typename: 'MarvosaCard', cardDescription: string | null, cardNumber: string | null, cardStatus: CardStatus | null, cardType: CardType | null, creditAvailableAmount: string | null, creditLimitAmount: string | null, expirationDate: string | null, id: string, maskedCardNumber: string | null, parentId: string | null, pointsAmount: string | null, pointsTotal: string | null, reimbursementAmount: string | null, reimbursementExpiration: string | null, reimbursementTotal: string | null, totalBalance: string | null } | null } | null };

/**
 * Structurally the same as the variables of RemoveDebitCard, so only the mutation that they are
 * passed to decides which kind of card goes.
 */
export type RemoveMarvosaCardMutationVariables = Exact<{
  input: RemoveMarvosaCardInput;
}>;


/**
 * The removed card isn't named in the answer. Whoever wants to take it out of a list has to keep
 * the token that was sent, and should look at status first.
 */
export type RemoveMarvosaCardMutation = { removeMarvosaCard: { __typename: 'CreditAnswer', message: string | null, status: CreditOperationResultType | null } | null };

/**
 * No variables, as for the customer's own cards: the bearer in the header tells the server who
 * asks.
 */
export type GetDebitCardsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A card is known by its token here, not by an id, and it is the field that can't be null. All
 * that is there to show it with may be: number, brand and both parts of the expiry, so a line for
 * a card needs something to fall back on. Null for the whole list isn't the same as an empty one,
 * which says that there are no cards.
 */
export type GetDebitCardsQuery = { getDebitCards: { __typename: 'DebitCardsAnswer', status: CreditOperationResultType | null, message: string | null, cards: Array<{ __typename: 'DebitCard', maskedCardNumber: string | null, brand: string | null, token: string, expirationMonth: string | null, expirationYear: string | null }> | null } | null };

/**
 * The input's cardToken is the token of a card from the query above.
 */
export type RemoveDebitCardMutationVariables = Exact<{
  input: RemoveDebitCardInput;
}>;


/**
 * Has the same shape as the answer for removing the other kind of card, so one function can judge
 * both. The list of debit cards in the cache stays as it was.
 */
export type RemoveDebitCardMutation = { removeDebitCard: { __typename: 'CreditAnswer', message: string | null, status: CreditOperationResultType | null } | null };

/**
 * Sent as it is, once, with the whole document: a payment's mutation has no first try by digest
 * whose loss would leave open what happened.
 */
export type AuthenticatePaymentWithNewDebitCardMutationVariables = Exact<{
  input: AuthenticatePaymentWithNewDebitCardInput;
}>;


/**
 * The word Payment in the operation's name gives it 150 seconds before the client gives up,
 * instead of 60. Renamed without it, it would lose that time. In the answer token, html and
 * skip3ds may each be null, whatever status says, so each has to be checked before it is used.
 */
export type AuthenticatePaymentWithNewDebitCardMutation = { authenticatePaymentWithNewDebitCard: { __typename: 'PaymentAuthentication', status: CreditOperationResultType | null, message: string | null, token: string | null, html: string | null, skip3ds: boolean | null } | null };

/**
 * Same path as for a new card, with a smaller input, since the stored card already has number and
 * expiry.
 */
export type AuthenticatePaymentWithExistingDebitCardMutationVariables = Exact<{
  input: AuthenticatePaymentWithExistingDebitCardInput;
}>;


/**
 * The payload is the same type as that of the mutation for a new card. What follows the
 * authentication can therefore be written once for both, provided that it takes the payload and
 * not the answer around it, whose field has another name.
 */
export type AuthenticatePaymentWithExistingDebitCardMutation = { authenticatePaymentWithExistingDebitCard: { __typename: 'PaymentAuthentication', status: CreditOperationResultType | null, message: string | null, token: string | null, html: string | null, skip3ds: boolean | null } | null };

/**
 * All eight fields have to be there, from two sources: what the customer typed and what the
 * authentication gave.
 */
export type ApplyDebitCardPaymentMutationVariables = Exact<{
  input: ApplyDebitCardPaymentInput;
}>;


/**
 * This one moves the money, and it too has 150 seconds for the word Payment in its name. Only a
 * status of SUCCESS says that it worked; transaction may be null even then, so a receipt can't
 * count on having one. An answer that never comes says neither yes nor no.
 */
export type ApplyDebitCardPaymentMutation = { applyDebitCardPayment: { __typename: 'PaymentAnswer', message: string | null, status: CreditOperationResultType | null, transaction: string | null } | null };

/**
 * The same price in several forms, each of which may be missing alone. Count with value and show
 * formatted; decimalPrice is text, so adding two of them with + would join them.
 */
export type AllPriceFieldsFragment = { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null };

/**
 * Four prices that may each be null, so a product can have a list price and no sales price. The
 * two with Max are the upper ends: where one is there and differs from its partner, the price is a
 * range.
 */
export type AllPricesFieldsFragment = { __typename: 'ProductPrices', productPriceDiscount: number | null, sales: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, salesMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, list: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, listMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null };

/**
 * Used for a product and for each of its variants, which can differ: one size may be gone while
 * the product is still available. The three amounts are plain numbers without a currency; that
 * stands in the prices and on the product.
 */
export type AllAvailabilityFieldsFragment = { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null };

/**
 * Overlaps with the availability in ats and inStockDate, and nothing here keeps the two equal.
 * Whoever shows one of these should take it from the same place throughout. The three flags are
 * independent and may be null, which is neither yes nor no.
 */
export type AllInventoryFieldsFragment = { __typename: 'Inventory', id: string | null, backorderable: boolean | null, orderable: boolean | null, preorderable: boolean | null, inStockDate: string | null, stockLevel: number | null, ats: number | null };

/**
 * Product, colour and attribute value all use this one, so a function that picks an image by type
 * and size works for each. A missing link leaves an image with nothing to load, and the type
 * allows it.
 */
export type ImageFieldsFragment = { __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null };

/**
 * One attribute, such as the colour, with its values. Each value may list the variants that have
 * it by their ids, so choosing a colour and a size means finding an id that is in both lists: with
 * ["1", "2"] and ["2", "3"] it is "2". The image is a single one or null, and sizeGuide is a table
 * with a row for each size and a hint for each country.
 */
export type VariationAttributeFieldsFragment = { __typename: 'VariationAttribute', id: string | null, type: VariationAttributeType | null, name: string | null, isSwatchable: boolean | null, values: Array<{ __typename: 'VariationAttributeValue', id: string | null, type: string | null, description: string | null, imageSwatch: string | null, name: string | null, orderable: boolean | null, isSelected: boolean | null, value: string | null, isLowStock: boolean | null, variants: Array<string> | null, image: { __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null } | null }> | null, sizeGuide: Array<{ __typename: 'SizeGuideRow', name: string | null, hints: Array<{ __typename: 'SizeHint', country: string | null, size: string | null }> | null }> | null };

/**
 * Enabled may be null, so a test for true and a test for not false differ. The name is for people,
 * as is calloutMsg, while details is read as ordinary text unless the table of field types says
 * otherwise.
 */
export type PromotionFieldsFragment = { __typename: 'Promotion', id: string | null, calloutMsg: string | null, details: string | null, enabled: boolean | null, name: string | null, promotionClass: PromotionClass | null, isMarvosaCreditOptionEnabled: boolean | null, rank: number | null };

/**
 * Flags rather than one value: the type itself doesn't forbid two of them being true, or all being
 * null. Code that picks a layout by them depends on the order in which it asks.
 */
export type ProductTypeFieldsFragment = { __typename: 'ProductType', bundle: boolean | null, master: boolean | null, option: boolean | null, set: boolean | null, variant: boolean | null, variationGroup: boolean | null, item: boolean | null };

/**
 * A colour without its images; the fragments for products add those. Its id is shared by many
 * products, which is why the cache keeps colours inside their product and not by id.
 */
export type ColorFieldsFragment = { __typename: 'ProductColor', id: string | null, value: string | null, url: string | null, description: string | null, displayValue: string | null, selectable: boolean | null, isSelected: boolean | null, isLowStock: boolean | null };

/**
 * All of a product but its own availability and inventory, which is enough where stock is asked
 * for later. The products of a set do carry both, even here. They go one level deep: a product in
 * a set has no setProducts of its own, and it lacks lineName, department and division as well. The
 * type is written out whole, with no trace of the smaller fragments in it, so data from any query
 * that has these fields fits without a cast.
 */
export type EssentialProductFieldsFragment = { __typename: 'Product', id: string, alternativeId: string | null, name: string | null, shortDescription: string | null, longDescription: string | null, brandName: string | null, lineName: string | null, department: string | null, division: string | null, upc: string | null, price: number | null, priceMax: number | null, currency: string | null, pricePerUnit: number | null, minOrderQuantity: number | null, stepQuantity: number | null, unit: string | null, url: string | null, badge: string | null, badgeColor: string | null, sku: string | null, model: string | null, available: boolean | null, isProductSet: boolean | null, videoURL: string | null, variants: Array<{ __typename: 'Variant', productId: string, orderable: boolean | null, price: number | null, values: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null }> | null, variationAttributes: Array<{ __typename: 'VariationAttribute', id: string | null, type: VariationAttributeType | null, name: string | null, isSwatchable: boolean | null, values: Array<{ __typename: 'VariationAttributeValue', id: string | null, type: string | null, description: string | null, imageSwatch: string | null, name: string | null, orderable: boolean | null, isSelected: boolean | null, value: string | null, isLowStock: boolean | null, variants: Array<string> | null, image: { __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null } | null }> | null, sizeGuide: Array<{ __typename: 'SizeGuideRow', name: string | null, hints: Array<{ __typename: 'SizeHint', country: string | null, size: string | null }> | null }> | null }> | null, variationValues: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null, colors: Array<{ __typename: 'ProductColor', id: string | null, value: string | null, url: string | null, description: string | null, displayValue: string | null, selectable: boolean | null, isSelected: boolean | null, isLowStock: boolean | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null }> | null, promotions: Array<{ __typename: 'Promotion', id: string | null, calloutMsg: string | null, details: string | null, enabled: boolean | null, name: string | null, promotionClass: PromotionClass | null, isMarvosaCreditOptionEnabled: boolean | null, rank: number | null }> | null, prices: { __typename: 'ProductPrices', productPriceDiscount: number | null, sales: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, salesMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, list: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, listMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null } | null, additionalSpecificationsGroup: Array<{ __typename: 'SpecificationGroup', group: string | null, specAttributes: Array<{ __typename: 'SpecificationAttribute', label: string | null, value: string | null }> | null }> | null, master: { __typename: 'ProductMaster', masterId: string | null, price: number | null, isOrderable: boolean | null } | null, averageDeliveryTime: Array<{ __typename: 'DeliveryTime', type: string | null, text: string | null }> | null, productType: { __typename: 'ProductType', bundle: boolean | null, master: boolean | null, option: boolean | null, set: boolean | null, variant: boolean | null, variationGroup: boolean | null, item: boolean | null } | null, setProducts: Array<{ __typename: 'Product', alternativeId: string | null, id: string, name: string | null, shortDescription: string | null, longDescription: string | null, brandName: string | null, upc: string | null, url: string | null, price: number | null, priceMax: number | null, currency: string | null, pricePerUnit: number | null, minOrderQuantity: number | null, stepQuantity: number | null, unit: string | null, badge: string | null, badgeColor: string | null, sku: string | null, model: string | null, available: boolean | null, isProductSet: boolean | null, videoURL: string | null, variants: Array<{ __typename: 'Variant', productId: string, orderable: boolean | null, price: number | null, values: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null }> | null, variationAttributes: Array<{ __typename: 'VariationAttribute', id: string | null, type: VariationAttributeType | null, name: string | null, isSwatchable: boolean | null, values: Array<{ __typename: 'VariationAttributeValue', id: string | null, type: string | null, description: string | null, imageSwatch: string | null, name: string | null, orderable: boolean | null, isSelected: boolean | null, value: string | null, isLowStock: boolean | null, variants: Array<string> | null, image: { __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null } | null }> | null, sizeGuide: Array<{ __typename: 'SizeGuideRow', name: string | null, hints: Array<{ __typename: 'SizeHint', country: string | null, size: string | null }> | null }> | null }> | null, variationValues: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null, colors: Array<{ __typename: 'ProductColor', id: string | null, value: string | null, url: string | null, description: string | null, displayValue: string | null, selectable: boolean | null, isSelected: boolean | null, isLowStock: boolean | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null }> | null, promotions: Array<{ __typename: 'Promotion', id: string | null, calloutMsg: string | null, details: string | null, enabled: boolean | null, name: string | null, promotionClass: PromotionClass | null, isMarvosaCreditOptionEnabled: boolean | null, rank: number | null }> | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null, prices: { __typename: 'ProductPrices', productPriceDiscount: number | null, sales: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, salesMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, list: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, listMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null } | null, inventory: { __typename: 'Inventory', id: string | null, backorderable: boolean | null, orderable: boolean | null, preorderable: boolean | null, inStockDate: string | null, stockLevel: number | null, ats: number | null } | null, additionalSpecificationsGroup: Array<{ __typename: 'SpecificationGroup', group: string | null, specAttributes: Array<{ __typename: 'SpecificationAttribute', label: string | null, value: string | null }> | null }> | null, master: { __typename: 'ProductMaster', masterId: string | null, price: number | null, isOrderable: boolean | null } | null, averageDeliveryTime: Array<{ __typename: 'DeliveryTime', type: string | null, text: string | null }> | null, productType: { __typename: 'ProductType', bundle: boolean | null, master: boolean | null, option: boolean | null, set: boolean | null, variant: boolean | null, variationGroup: boolean | null, item: boolean | null } | null }> | null };

/**
 * The essential fields with availability and inventory added. A component typed by the essential
 * fragment takes this as well, while the other way round doesn't compile. In the variants of a
 * set's products the availability has no isVSE, though it is there in those of the product itself,
 * so one function for both has to treat it as optional.
 */
export type AllProductFieldsFragment = { __typename: 'Product', id: string, alternativeId: string | null, name: string | null, shortDescription: string | null, longDescription: string | null, brandName: string | null, lineName: string | null, department: string | null, division: string | null, upc: string | null, price: number | null, priceMax: number | null, currency: string | null, pricePerUnit: number | null, minOrderQuantity: number | null, stepQuantity: number | null, unit: string | null, url: string | null, badge: string | null, badgeColor: string | null, sku: string | null, model: string | null, available: boolean | null, isProductSet: boolean | null, videoURL: string | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null, inventory: { __typename: 'Inventory', id: string | null, backorderable: boolean | null, orderable: boolean | null, preorderable: boolean | null, inStockDate: string | null, stockLevel: number | null, ats: number | null } | null, variants: Array<{ __typename: 'Variant', productId: string, orderable: boolean | null, price: number | null, values: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null }> | null, variationAttributes: Array<{ __typename: 'VariationAttribute', id: string | null, type: VariationAttributeType | null, name: string | null, isSwatchable: boolean | null, values: Array<{ __typename: 'VariationAttributeValue', id: string | null, type: string | null, description: string | null, imageSwatch: string | null, name: string | null, orderable: boolean | null, isSelected: boolean | null, value: string | null, isLowStock: boolean | null, variants: Array<string> | null, image: { __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null } | null }> | null, sizeGuide: Array<{ __typename: 'SizeGuideRow', name: string | null, hints: Array<{ __typename: 'SizeHint', country: string | null, size: string | null }> | null }> | null }> | null, variationValues: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null, colors: Array<{ __typename: 'ProductColor', id: string | null, value: string | null, url: string | null, description: string | null, displayValue: string | null, selectable: boolean | null, isSelected: boolean | null, isLowStock: boolean | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null }> | null, promotions: Array<{ __typename: 'Promotion', id: string | null, calloutMsg: string | null, details: string | null, enabled: boolean | null, name: string | null, promotionClass: PromotionClass | null, isMarvosaCreditOptionEnabled: boolean | null, rank: number | null }> | null, prices: { __typename: 'ProductPrices', productPriceDiscount: number | null, sales: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, salesMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, list: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, listMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null } | null, additionalSpecificationsGroup: Array<{ __typename: 'SpecificationGroup', group: string | null, specAttributes: Array<{ __typename: 'SpecificationAttribute', label: string | null, value: string | null }> | null }> | null, master: { __typename: 'ProductMaster', masterId: string | null, price: number | null, isOrderable: boolean | null } | null, averageDeliveryTime: Array<{ __typename: 'DeliveryTime', type: string | null, text: string | null }> | null, productType: { __typename: 'ProductType', bundle: boolean | null, master: boolean | null, option: boolean | null, set: boolean | null, variant: boolean | null, variationGroup: boolean | null, item: boolean | null } | null, setProducts: Array<{ __typename: 'Product', alternativeId: string | null, id: string, name: string | null, shortDescription: string | null, longDescription: string | null, brandName: string | null, upc: string | null, url: string | null, price: number | null, priceMax: number | null, currency: string | null, pricePerUnit: number | null, minOrderQuantity: number | null, stepQuantity: number | null, unit: string | null, badge: string | null, badgeColor: string | null, sku: string | null, model: string | null, available: boolean | null, isProductSet: boolean | null, videoURL: string | null, variants: Array<{ __typename: 'Variant', productId: string, orderable: boolean | null, price: number | null, values: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null }> | null, variationAttributes: Array<{ __typename: 'VariationAttribute', id: string | null, type: VariationAttributeType | null, name: string | null, isSwatchable: boolean | null, values: Array<{ __typename: 'VariationAttributeValue', id: string | null, type: string | null, description: string | null, imageSwatch: string | null, name: string | null, orderable: boolean | null, isSelected: boolean | null, value: string | null, isLowStock: boolean | null, variants: Array<string> | null, image: { __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null } | null }> | null, sizeGuide: Array<{ __typename: 'SizeGuideRow', name: string | null, hints: Array<{ __typename: 'SizeHint', country: string | null, size: string | null }> | null }> | null }> | null, variationValues: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null, colors: Array<{ __typename: 'ProductColor', id: string | null, value: string | null, url: string | null, description: string | null, displayValue: string | null, selectable: boolean | null, isSelected: boolean | null, isLowStock: boolean | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null }> | null, promotions: Array<{ __typename: 'Promotion', id: string | null, calloutMsg: string | null, details: string | null, enabled: boolean | null, name: string | null, promotionClass: PromotionClass | null, isMarvosaCreditOptionEnabled: boolean | null, rank: number | null }> | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null, prices: { __typename: 'ProductPrices', productPriceDiscount: number | null, sales: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, salesMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, list: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, listMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null } | null, inventory: { __typename: 'Inventory', id: string | null, backorderable: boolean | null, orderable: boolean | null, preorderable: boolean | null, inStockDate: string | null, stockLevel: number | null, ats: number | null } | null, additionalSpecificationsGroup: Array<{ __typename: 'SpecificationGroup', group: string | null, specAttributes: Array<{ __typename: 'SpecificationAttribute', label: string | null, value: string | null }> | null }> | null, master: { __typename: 'ProductMaster', masterId: string | null, price: number | null, isOrderable: boolean | null } | null, averageDeliveryTime: Array<{ __typename: 'DeliveryTime', type: string | null, text: string | null }> | null, productType: { __typename: 'ProductType', bundle: boolean | null, master: boolean | null, option: boolean | null, set: boolean | null, variant: boolean | null, variationGroup: boolean | null, item: boolean | null } | null }> | null };

/**
 * Hooks take these by name. A new id makes a new question; until its answer is there, a screen may
 * have no data.
 */
export type GetProductQueryVariables = Exact<{
  input: GetProductInput;
}>;


/**
 * Null means that there is no product to show; for an unknown id the tests expect an error with
 * the code NOT_FOUND along with it. The product has exactly the fields of AllProductFields. Its id
 * and alternativeId form the key under which the cache shares it with lists, so both must stay in
 * every selection of a product: Apollo can't store one that lacks a field of its key. Products of
 * a set are kept by the same key, each on its own.
 */
export type GetProductQuery = { getProduct: { __typename: 'Product', id: string, alternativeId: string | null, name: string | null, shortDescription: string | null, longDescription: string | null, brandName: string | null, lineName: string | null, department: string | null, division: string | null, upc: string | null, price: number | null, priceMax: number | null, currency: string | null, pricePerUnit: number | null, minOrderQuantity: number | null, stepQuantity: number | null, unit: string | null, url: string | null, badge: string | null, badgeColor: string | null, sku: string | null, model: string | null, available: boolean | null, isProductSet: boolean | null, videoURL: string | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null, inventory: { __typename: 'Inventory', id: string | null, backorderable: boolean | null, orderable: boolean | null, preorderable: boolean | null, inStockDate: string | null, stockLevel: number | null, ats: number | null } | null, variants: Array<{ __typename: 'Variant', productId: string, orderable: boolean | null, price: number | null, values: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null }> | null, variationAttributes: Array<{ __typename: 'VariationAttribute', id: string | null, type: VariationAttributeType | null, name: string | null, isSwatchable: boolean | null, values: Array<{ __typename: 'VariationAttributeValue', id: string | null, type: string | null, description: string | null, imageSwatch: string | null, name: string | null, orderable: boolean | null, isSelected: boolean | null, value: string | null, isLowStock: boolean | null, variants: Array<string> | null, image: { __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null } | null }> | null, sizeGuide: Array<{ __typename: 'SizeGuideRow', name: string | null, hints: Array<{ __typename: 'SizeHint', country: string | null, size: string | null }> | null }> | null }> | null, variationValues: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null, colors: Array<{ __typename: 'ProductColor', id: string | null, value: string | null, url: string | null, description: string | null, displayValue: string | null, selectable: boolean | null, isSelected: boolean | null, isLowStock: boolean | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null }> | null, promotions: Array<{ __typename: 'Promotion', id: string | null, calloutMsg: string | null, details: string | null, enabled: boolean | null, name: string | null, promotionClass: PromotionClass | null, isMarvosaCreditOptionEnabled: boolean | null, rank: number | null }> | null, prices: { __typename: 'ProductPrices', productPriceDiscount: number | null, sales: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, salesMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, list: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, listMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null } | null, additionalSpecificationsGroup: Array<{ __typename: 'SpecificationGroup', group: string | null, specAttributes: Array<{ __typename: 'SpecificationAttribute', label: string | null, value: string | null }> | null }> | null, master: { __typename: 'ProductMaster', masterId: string | null, price: number | null, isOrderable: boolean | null } | null, averageDeliveryTime: Array<{ __typename: 'DeliveryTime', type: string | null, text: string | null }> | null, productType: { __typename: 'ProductType', bundle: boolean | null, master: boolean | null, option: boolean | null, set: boolean | null, variant: boolean | null, variationGroup: boolean | null, item: boolean | null } | null, setProducts: Array<{ __typename: 'Product', alternativeId: string | null, id: string, name: string | null, shortDescription: string | null, longDescription: string | null, brandName: string | null, upc: string | null, url: string | null, price: number | null, priceMax: number | null, currency: string | null, pricePerUnit: number | null, minOrderQuantity: number | null, stepQuantity: number | null, unit: string | null, badge: string | null, badgeColor: string | null, sku: string | null, model: string | null, available: boolean | null, isProductSet: boolean | null, videoURL: string | null, variants: Array<{ __typename: 'Variant', productId: string, orderable: boolean | null, price: number | null, values: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null }> | null, variationAttributes: Array<{ __typename: 'VariationAttribute', id: string | null, type: VariationAttributeType | null, name: string | null, isSwatchable: boolean | null, values: Array<{ __typename: 'VariationAttributeValue', id: string | null, type: string | null, description: string | null, imageSwatch: string | null, name: string | null, orderable: boolean | null, isSelected: boolean | null, value: string | null, isLowStock: boolean | null, variants: Array<string> | null, image: { __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null } | null }> | null, sizeGuide: Array<{ __typename: 'SizeGuideRow', name: string | null, hints: Array<{ __typename: 'SizeHint', country: string | null, size: string | null }> | null }> | null }> | null, variationValues: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null, colors: Array<{ __typename: 'ProductColor', id: string | null, value: string | null, url: string | null, description: string | null, displayValue: string | null, selectable: boolean | null, isSelected: boolean | null, isLowStock: boolean | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null }> | null, promotions: Array<{ __typename: 'Promotion', id: string | null, calloutMsg: string | null, details: string | null, enabled: boolean | null, name: string | null, promotionClass: PromotionClass | null, isMarvosaCreditOptionEnabled: boolean | null, rank: number | null }> | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null, prices: { __typename: 'ProductPrices', productPriceDiscount: number | null, sales: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, salesMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, list: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, listMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null } | null, inventory: { __typename: 'Inventory', id: string | null, backorderable: boolean | null, orderable: boolean | null, preorderable: boolean | null, inStockDate: string | null, stockLevel: number | null, ats: number | null } | null, additionalSpecificationsGroup: Array<{ __typename: 'SpecificationGroup', group: string | null, specAttributes: Array<{ __typename: 'SpecificationAttribute', label: string | null, value: string | null }> | null }> | null, master: { __typename: 'ProductMaster', masterId: string | null, price: number | null, isOrderable: boolean | null } | null, averageDeliveryTime: Array<{ __typename: 'DeliveryTime', type: string | null, text: string | null }> | null, productType: { __typename: 'ProductType', bundle: boolean | null, master: boolean | null, option: boolean | null, set: boolean | null, variant: boolean | null, variationGroup: boolean | null, item: boolean | null } | null }> | null } | null };

/**
 * The same variables serve the three queries for several products; the operations differ, but all
 * of them write to the same products in the cache.
 */
export type GetProductsQueryVariables = Exact<{
  input: GetProductsInput;
}>;


/**
 * The list in data can't be null: were it missing, getProducts as a whole would be null. Total may
 * be, and an answer without it is still good. A product without an id is left out, so the list can
 * be shorter than what was asked for, and an answer has to be matched with its question by id and
 * not by position.
 */
export type GetProductsQuery = { getProducts: { __typename: 'ProductList', total: number | null, data: Array<{ __typename: 'Product', id: string, alternativeId: string | null, name: string | null, shortDescription: string | null, longDescription: string | null, brandName: string | null, lineName: string | null, department: string | null, division: string | null, upc: string | null, price: number | null, priceMax: number | null, currency: string | null, pricePerUnit: number | null, minOrderQuantity: number | null, stepQuantity: number | null, unit: string | null, url: string | null, badge: string | null, badgeColor: string | null, sku: string | null, model: string | null, available: boolean | null, isProductSet: boolean | null, videoURL: string | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null, inventory: { __typename: 'Inventory', id: string | null, backorderable: boolean | null, orderable: boolean | null, preorderable: boolean | null, inStockDate: string | null, stockLevel: number | null, ats: number | null } | null, variants: Array<{ __typename: 'Variant', productId: string, orderable: boolean | null, price: number | null, values: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null }> | null, variationAttributes: Array<{ __typename: 'VariationAttribute', id: string | null, type: VariationAttributeType | null, name: string | null, isSwatchable: boolean | null, values: Array<{ __typename: 'VariationAttributeValue', id: string | null, type: string | null, description: string | null, imageSwatch: string | null, name: string | null, orderable: boolean | null, isSelected: boolean | null, value: string | null, isLowStock: boolean | null, variants: Array<string> | null, image: { __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null } | null }> | null, sizeGuide: Array<{ __typename: 'SizeGuideRow', name: string | null, hints: Array<{ __typename: 'SizeHint', country: string | null, size: string | null }> | null }> | null }> | null, variationValues: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null, colors: Array<{ __typename: 'ProductColor', id: string | null, value: string | null, url: string | null, description: string | null, displayValue: string | null, selectable: boolean | null, isSelected: boolean | null, isLowStock: boolean | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null }> | null, promotions: Array<{ __typename: 'Promotion', id: string | null, calloutMsg: string | null, details: string | null, enabled: boolean | null, name: string | null, promotionClass: PromotionClass | null, isMarvosaCreditOptionEnabled: boolean | null, rank: number | null }> | null, prices: { __typename: 'ProductPrices', productPriceDiscount: number | null, sales: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, salesMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, list: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, listMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null } | null, additionalSpecificationsGroup: Array<{ __typename: 'SpecificationGroup', group: string | null, specAttributes: Array<{ __typename: 'SpecificationAttribute', label: string | null, value: string | null }> | null }> | null, master: { __typename: 'ProductMaster', masterId: string | null, price: number | null, isOrderable: boolean | null } | null, averageDeliveryTime: Array<{ __typename: 'DeliveryTime', type: string | null, text: string | null }> | null, productType: { __typename: 'ProductType', bundle: boolean | null, master: boolean | null, option: boolean | null, set: boolean | null, variant: boolean | null, variationGroup: boolean | null, item: boolean | null } | null, setProducts: Array<{ __typename: 'Product', alternativeId: string | null, id: string, name: string | null, shortDescription: string | null, longDescription: string | null, brandName: string | null, upc: string | null, url: string | null, price: number | null, priceMax: number | null, currency: string | null, pricePerUnit: number | null, minOrderQuantity: number | null, stepQuantity: number | null, unit: string | null, badge: string | null, badgeColor: string | null, sku: string | null, model: string | null, available: boolean | null, isProductSet: boolean | null, videoURL: string | null, variants: Array<{ __typename: 'Variant', productId: string, orderable: boolean | null, price: number | null, values: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null }> | null, variationAttributes: Array<{ __typename: 'VariationAttribute', id: string | null, type: VariationAttributeType | null, name: string | null, isSwatchable: boolean | null, values: Array<{ __typename: 'VariationAttributeValue', id: string | null, type: string | null, description: string | null, imageSwatch: string | null, name: string | null, orderable: boolean | null, isSelected: boolean | null, value: string | null, isLowStock: boolean | null, variants: Array<string> | null, image: { __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null } | null }> | null, sizeGuide: Array<{ __typename: 'SizeGuideRow', name: string | null, hints: Array<{ __typename: 'SizeHint', country: string | null, size: string | null }> | null }> | null }> | null, variationValues: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null, colors: Array<{ __typename: 'ProductColor', id: string | null, value: string | null, url: string | null, description: string | null, displayValue: string | null, selectable: boolean | null, isSelected: boolean | null, isLowStock: boolean | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null }> | null, promotions: Array<{ __typename: 'Promotion', id: string | null, calloutMsg: string | null, details: string | null, enabled: boolean | null, name: string | null, promotionClass: PromotionClass | null, isMarvosaCreditOptionEnabled: boolean | null, rank: number | null }> | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null, prices: { __typename: 'ProductPrices', productPriceDiscount: number | null, sales: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, salesMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, list: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, listMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null } | null, inventory: { __typename: 'Inventory', id: string | null, backorderable: boolean | null, orderable: boolean | null, preorderable: boolean | null, inStockDate: string | null, stockLevel: number | null, ats: number | null } | null, additionalSpecificationsGroup: Array<{ __typename: 'SpecificationGroup', group: string | null, specAttributes: Array<{ __typename: 'SpecificationAttribute', label: string | null, value: string | null }> | null }> | null, master: { __typename: 'ProductMaster', masterId: string | null, price: number | null, isOrderable: boolean | null } | null, averageDeliveryTime: Array<{ __typename: 'DeliveryTime', type: string | null, text: string | null }> | null, productType: { __typename: 'ProductType', bundle: boolean | null, master: boolean | null, option: boolean | null, set: boolean | null, variant: boolean | null, variationGroup: boolean | null, item: boolean | null } | null }> | null }> } | null };

/**
 * Takes a list of ids like the full query. What is fetched with it doesn't empty the stock fields
 * that an earlier query put on the same cached product; it leaves them as they were.
 */
export type GetProductsEssentialsQueryVariables = Exact<{
  input: GetProductsInput;
}>;


/**
 * Goes with GetProductsInventory: this one brings what seldom changes and the other brings stock
 * for the same ids, and the cache joins both on the products. The answer's own type shows nothing
 * of that: availability and inventory aren't on it, so they have to be read from the other query's
 * answer. Inside setProducts they are present.
 */
export type GetProductsEssentialsQuery = { getProducts: { __typename: 'ProductList', total: number | null, data: Array<{ __typename: 'Product', id: string, alternativeId: string | null, name: string | null, shortDescription: string | null, longDescription: string | null, brandName: string | null, lineName: string | null, department: string | null, division: string | null, upc: string | null, price: number | null, priceMax: number | null, currency: string | null, pricePerUnit: number | null, minOrderQuantity: number | null, stepQuantity: number | null, unit: string | null, url: string | null, badge: string | null, badgeColor: string | null, sku: string | null, model: string | null, available: boolean | null, isProductSet: boolean | null, videoURL: string | null, variants: Array<{ __typename: 'Variant', productId: string, orderable: boolean | null, price: number | null, values: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null }> | null, variationAttributes: Array<{ __typename: 'VariationAttribute', id: string | null, type: VariationAttributeType | null, name: string | null, isSwatchable: boolean | null, values: Array<{ __typename: 'VariationAttributeValue', id: string | null, type: string | null, description: string | null, imageSwatch: string | null, name: string | null, orderable: boolean | null, isSelected: boolean | null, value: string | null, isLowStock: boolean | null, variants: Array<string> | null, image: { __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null } | null }> | null, sizeGuide: Array<{ __typename: 'SizeGuideRow', name: string | null, hints: Array<{ __typename: 'SizeHint', country: string | null, size: string | null }> | null }> | null }> | null, variationValues: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null, colors: Array<{ __typename: 'ProductColor', id: string | null, value: string | null, url: string | null, description: string | null, displayValue: string | null, selectable: boolean | null, isSelected: boolean | null, isLowStock: boolean | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null }> | null, promotions: Array<{ __typename: 'Promotion', id: string | null, calloutMsg: string | null, details: string | null, enabled: boolean | null, name: string | null, promotionClass: PromotionClass | null, isMarvosaCreditOptionEnabled: boolean | null, rank: number | null }> | null, prices: { __typename: 'ProductPrices', productPriceDiscount: number | null, sales: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, salesMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, list: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, listMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null } | null, additionalSpecificationsGroup: Array<{ __typename: 'SpecificationGroup', group: string | null, specAttributes: Array<{ __typename: 'SpecificationAttribute', label: string | null, value: string | null }> | null }> | null, master: { __typename: 'ProductMaster', masterId: string | null, price: number | null, isOrderable: boolean | null } | null, averageDeliveryTime: Array<{ __typename: 'DeliveryTime', type: string | null, text: string | null }> | null, productType: { __typename: 'ProductType', bundle: boolean | null, master: boolean | null, option: boolean | null, set: boolean | null, variant: boolean | null, variationGroup: boolean | null, item: boolean | null } | null, setProducts: Array<{ __typename: 'Product', alternativeId: string | null, id: string, name: string | null, shortDescription: string | null, longDescription: string | null, brandName: string | null, upc: string | null, url: string | null, price: number | null, priceMax: number | null, currency: string | null, pricePerUnit: number | null, minOrderQuantity: number | null, stepQuantity: number | null, unit: string | null, badge: string | null, badgeColor: string | null, sku: string | null, model: string | null, available: boolean | null, isProductSet: boolean | null, videoURL: string | null, variants: Array<{ __typename: 'Variant', productId: string, orderable: boolean | null, price: number | null, values: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null }> | null, variationAttributes: Array<{ __typename: 'VariationAttribute', id: string | null, type: VariationAttributeType | null, name: string | null, isSwatchable: boolean | null, values: Array<{ __typename: 'VariationAttributeValue', id: string | null, type: string | null, description: string | null, imageSwatch: string | null, name: string | null, orderable: boolean | null, isSelected: boolean | null, value: string | null, isLowStock: boolean | null, variants: Array<string> | null, image: { __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null } | null }> | null, sizeGuide: Array<{ __typename: 'SizeGuideRow', name: string | null, hints: Array<{ __typename: 'SizeHint', country: string | null, size: string | null }> | null }> | null }> | null, variationValues: { __typename: 'VariationValues', color: string | null, size1: string | null, size2: string | null } | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null, colors: Array<{ __typename: 'ProductColor', id: string | null, value: string | null, url: string | null, description: string | null, displayValue: string | null, selectable: boolean | null, isSelected: boolean | null, isLowStock: boolean | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null }> | null, promotions: Array<{ __typename: 'Promotion', id: string | null, calloutMsg: string | null, details: string | null, enabled: boolean | null, name: string | null, promotionClass: PromotionClass | null, isMarvosaCreditOptionEnabled: boolean | null, rank: number | null }> | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null, prices: { __typename: 'ProductPrices', productPriceDiscount: number | null, sales: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, salesMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, list: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, listMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null } | null, inventory: { __typename: 'Inventory', id: string | null, backorderable: boolean | null, orderable: boolean | null, preorderable: boolean | null, inStockDate: string | null, stockLevel: number | null, ats: number | null } | null, additionalSpecificationsGroup: Array<{ __typename: 'SpecificationGroup', group: string | null, specAttributes: Array<{ __typename: 'SpecificationAttribute', label: string | null, value: string | null }> | null }> | null, master: { __typename: 'ProductMaster', masterId: string | null, price: number | null, isOrderable: boolean | null } | null, averageDeliveryTime: Array<{ __typename: 'DeliveryTime', type: string | null, text: string | null }> | null, productType: { __typename: 'ProductType', bundle: boolean | null, master: boolean | null, option: boolean | null, set: boolean | null, variant: boolean | null, variationGroup: boolean | null, item: boolean | null } | null }> | null }> } | null };

/**
 * With a long list of favourites these variables outgrow an address; the tests send a thousand ids
 * this way.
 */
export type GetProductsInventoryQueryVariables = Exact<{
  input: GetProductsInput;
}>;


/**
 * Only stock, and the two fields of the cache's key, which look superfluous here but have to stay:
 * through them the fresh inventory reaches the product that a full query has stored, and screens
 * that watch that product show it. In the tests a thousand ids bring back only the products that
 * exist, so an id that is missing from data isn't the same as one that is out of stock.
 */
export type GetProductsInventoryQuery = { getProducts: { __typename: 'ProductList', total: number | null, data: Array<{ __typename: 'Product', id: string, alternativeId: string | null, inventory: { __typename: 'Inventory', id: string | null, backorderable: boolean | null, orderable: boolean | null, preorderable: boolean | null, inStockDate: string | null, stockLevel: number | null, ats: number | null } | null, availability: { __typename: 'ProductAvailability', type: string | null, isPerpetual: boolean | null, ats: number | null, inStockDate: string | null, productPrice: number | null, productSales: number | null, productDiscount: number | null, isVSE: boolean | null, messages: Array<{ __typename: 'AvailabilityMessage', status: string | null, message: string | null }> | null } | null }> } | null };

/**
 * One choice of a filter without the choices below it. Value is what goes back to the server in a
 * RefinementInput, and label is what people read. HitCount may be null, which isn't a zero: a
 * filter that hides empty choices has to tell them apart.
 */
export type RefinementValueFieldsFragment = { __typename: 'RefinementValue', description: string | null, hitCount: number | null, label: string | null, presentationId: string | null, value: string | null };

/**
 * Three levels, written out one by one, because a GraphQL fragment can't contain itself. The third
 * has no values field at all, so a function that goes down the tree by itself must take values as
 * optional. This fragment holds the levels below a value; the value's own fields are in the one
 * above.
 */
export type RefinementValueRecursiveFragment = { __typename: 'RefinementValue', values: Array<{ __typename: 'RefinementValue', description: string | null, hitCount: number | null, label: string | null, presentationId: string | null, value: string | null, values: Array<{ __typename: 'RefinementValue', description: string | null, hitCount: number | null, label: string | null, presentationId: string | null, value: string | null, values: Array<{ __typename: 'RefinementValue', description: string | null, hitCount: number | null, label: string | null, presentationId: string | null, value: string | null }> | null }> | null }> | null };

/**
 * Typing in a search field changes the input with each letter, and each version is an entry of its
 * own in the cache.
 */
export type ProductSearchQueryVariables = Exact<{
  input: ProductSearchInput;
}>;


/**
 * Hits aren't products: they are named by productId, have their own type and stay inside this
 * answer in the cache, so a price fetched later with GetProduct doesn't change them. They have no
 * variants or stock, and their colours come without images. Values of a refinement go four levels
 * deep, the value itself and three below it. A hit without a productId, a refinement without an
 * attributeId or a sorting option without an id is left out; for nearly everything else null has
 * to be expected.
 */
export type ProductSearchQuery = { productSearch: { __typename: 'ProductSearchResult', limit: number | null, query: string | null, offset: number | null, total: number | null, categoryId: string | null, sortingOptions: Array<{ __typename: 'SortingOption', id: string, label: string | null }> | null, refinements: Array<{ __typename: 'Refinement', attributeId: string, label: string | null, values: Array<{ __typename: 'RefinementValue', description: string | null, hitCount: number | null, label: string | null, presentationId: string | null, value: string | null, values: Array<{ __typename: 'RefinementValue', description: string | null, hitCount: number | null, label: string | null, presentationId: string | null, value: string | null, values: Array<{ __typename: 'RefinementValue', description: string | null, hitCount: number | null, label: string | null, presentationId: string | null, value: string | null, values: Array<{ __typename: 'RefinementValue', description: string | null, hitCount: number | null, label: string | null, presentationId: string | null, value: string | null }> | null }> | null }> | null }> | null }> | null, searchPhraseSuggestions: { __typename: 'SearchPhraseSuggestions', suggestedTerms: Array<{ __typename: 'SuggestedTerms', originalTerm: string | null, terms: Array<{ __typename: 'SuggestedTerm', completed: boolean | null, corrected: boolean | null, exactMatch: boolean | null, value: string | null }> | null }> | null, suggestedPhrases: Array<{ __typename: 'SuggestedPhrase', exactMatch: boolean | null, phrase: string | null }> | null } | null, hits: Array<{ __typename: 'ProductSearchHit', orderedNumber: number | null, currency: string | null, hitType: string | null, orderable: boolean | null, price: number | null, pricePerUnit: number | null, productId: string, productName: string | null, brandName: string | null, lineName: string | null, department: string | null, division: string | null, badge: string | null, badgeColor: string | null, videoURL: string | null, representedProducts: Array<{ __typename: 'RepresentedProduct', id: string | null }> | null, representedProduct: { __typename: 'RepresentedProduct', id: string | null } | null, productType: { __typename: 'ProductType', bundle: boolean | null, master: boolean | null, option: boolean | null, set: boolean | null, variant: boolean | null, variationGroup: boolean | null, item: boolean | null } | null, images: Array<{ __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null }> | null, colors: Array<{ __typename: 'ProductColor', id: string | null, value: string | null, url: string | null, description: string | null, displayValue: string | null, selectable: boolean | null, isSelected: boolean | null, isLowStock: boolean | null }> | null, variationAttributes: Array<{ __typename: 'VariationAttribute', id: string | null, type: VariationAttributeType | null, name: string | null, isSwatchable: boolean | null, values: Array<{ __typename: 'VariationAttributeValue', id: string | null, type: string | null, description: string | null, imageSwatch: string | null, name: string | null, orderable: boolean | null, isSelected: boolean | null, value: string | null, isLowStock: boolean | null, variants: Array<string> | null, image: { __typename: 'Image', imageType: ImageType | null, imageSize: ImageSize | null, alt: string | null, link: string | null, title: string | null } | null }> | null, sizeGuide: Array<{ __typename: 'SizeGuideRow', name: string | null, hints: Array<{ __typename: 'SizeHint', country: string | null, size: string | null }> | null }> | null }> | null, promotions: Array<{ __typename: 'Promotion', id: string | null, calloutMsg: string | null, details: string | null, enabled: boolean | null, name: string | null, promotionClass: PromotionClass | null, isMarvosaCreditOptionEnabled: boolean | null, rank: number | null }> | null, prices: { __typename: 'ProductPrices', productPriceDiscount: number | null, sales: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, salesMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, list: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null, listMax: { __typename: 'Price', value: number | null, currency: string | null, formatted: string | null, decimalPrice: string | null } | null } | null }> | null } | null };

/**
 * Carries the old refreshToken in its input. As with every mutation the document goes along whole,
 * in the body.
 */
export type GetTokenMutationVariables = Exact<{
  input: GetTokenInput;
}>;


/**
 * Fields that mustn't be null hang together: if token, refreshToken, id or customerId is missing,
 * getToken is null as a whole, so half a set of credentials never gets through. The two that may
 * be null, encUserId and expiresIn, are found only here and not in the answer to Login. Without
 * expiresIn the caller has to learn in another way how long the token lasts.
 */
export type GetTokenMutation = { getToken: { __typename: 'RefreshedCredentials', id: string, token: string, refreshToken: string, encUserId: string | null, expiresIn: number | null, customerId: string } | null };

/**
 * The one mutation here whose variable isn't wrapped in an input. Code that reaches for
 * variables.input finds nothing and has to allow for that, as the client's link for queries does.
 */
export type Guest_LoginMutationVariables = Exact<{
  guestLoginId: string;
}>;


/**
 * The same Credentials as from Login, so both can be stored by the same code. For the client it
 * isn't the same operation, though: it compares the name with Login as a whole, and Guest_Login
 * takes the way of all others to its bearer.
 */
export type Guest_LoginMutation = { guestLogin: { __typename: 'Credentials', id: string, token: string, refreshToken: string, customerId: string } | null };

/**
 * The password is in here, so these variables shouldn't be part of anything that is logged or
 * kept.
 */
export type LoginMutationVariables = Exact<{
  input: LoginInput;
}>;


/**
 * The operation's name counts: for exactly Login the client takes the stored bearer, where others
 * wait for one that has been opened. A new name would change that without any error from the
 * compiler. The answer is all or nothing, as all four fields are required; null means that nobody
 * is signed in by it.
 */
export type LoginMutation = { login: { __typename: 'Credentials', id: string, token: string, refreshToken: string, customerId: string } | null };

/**
 * Only the id goes in; what is stored on the device isn't touched by this mutation.
 */
export type LogoutMutationVariables = Exact<{
  input: LogoutInput;
}>;


/**
 * A bare yes or no without an object around it, so there is no __typename and no message. Null
 * counts as false in a condition, but it means that no answer was given.
 */
export type LogoutMutation = { logout: boolean | null };

/**
 * Nothing to pass in: the customer is the one whose bearer goes along.
 */
export type GetUserInfoQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Every field may be null, even customerId and email, so a greeting needs a fallback. As the
 * question has no variables, the cache keeps one answer whoever asked; it must be emptied before
 * another customer signs in, or the next one would be greeted by the wrong name.
 */
export type GetUserInfoQuery = { getUserInfo: { __typename: 'UserInfo', customerId: string | null, email: string | null, familyName: string | null, givenName: string | null, name: string | null, sub: string | null, validated: boolean | null } | null };

/**
 * Empty for the same reason as for the user's own data: there is no way to ask for the profile of
 * somebody else.
 */
export type GetCreditProfileQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Two layers may be null: the answer, and the profile within it. A FAILED status comes with an
 * answer that is there, so a check of getCreditProfile alone doesn't show that there is a profile.
 * Its names are firstName and lastName, while UserInfo has givenName and familyName.
 */
export type GetCreditProfileQuery = { getCreditProfile: { __typename: 'CreditProfileAnswer', message: string | null, status: CreditOperationResultType | null, creditProfile: { __typename: 'CreditProfile', cellPhone: string | null, email: string | null, firstName: string | null, lastName: string | null } | null } | null };

/**
 * Asking with and without a wishlistId makes two entries in the cache, even if the server answers
 * both with the same list.
 */
export type GetCustomerWishlistQueryVariables = Exact<{
  input: GetCustomerWishlistInput;
}>;


/**
 * Each entry needs its own id and a productId: in the tests { id: "3" } without a product goes,
 * and { id: "1", productId: 2 } stays, with "2" as text. The list's own id may be null, and then
 * its entries can be shown, but none can be added or removed, since both inputs need it. The
 * products themselves aren't in here; their ids have to be asked for separately.
 */
export type GetCustomerWishlistQuery = { getCustomerWishlist: { __typename: 'Wishlist', id: string | null, creationDate: string | null, public: boolean | null, type: string | null, customerProductListItems: Array<{ __typename: 'WishlistItem', id: string, productId: string }> | null } | null };

/**
 * Needs the list's id as well as the customer's, so the list has to be known before the first
 * product can be added.
 */
export type AddProductToWishlistMutationVariables = Exact<{
  input: AddProductToWishlistInput;
}>;


/**
 * The id in the answer is the one that removing asks for as itemId, so a heart that was just
 * filled can be emptied again without reading the list. The cached list doesn't gain the entry by
 * itself: entries aren't kept by id, and a new one wouldn't be in the list anyway.
 */
export type AddProductToWishlistMutation = { addProductToWishlist: { __typename: 'WishlistItem', id: string, productId: string } | null };

/**
 * For a heart on a product's page the entry has to be looked up first, by comparing productId in
 * the list, as only its id is accepted here.
 */
export type RemoveProductFromWishlistMutationVariables = Exact<{
  input: RemoveProductFromWishlistInput;
}>;


/**
 * Doesn't say which entry went; the caller knows it from the itemId that was sent. Anything but
 * true, null included, leaves open whether the entry is still there.
 */
export type RemoveProductFromWishlistMutation = { removeProductFromWishlist: boolean | null };

/**
 * Built like the enums further up, with the literal values kept by as const.
 */
export const CacheControlScope = { Private: "PRIVATE", Public: "PUBLIC" } as const;
/**
 * Takes the two values in capitals; the keys Private and Public are for use in code only.
 */
export type CacheControlScope = (typeof CacheControlScope)[keyof typeof CacheControlScope];
export const CommercialOperationResultType = { Failed: "FAILED", Success: "SUCCESS" } as const;
/**
 * The same two values as in CreditOperationResultType. TypeScript compares such unions by their
 * members, so either type is accepted where the other is expected, and a mix-up of the two doesn't
 * show until one of them gains a value.
 */
export type CommercialOperationResultType = (typeof CommercialOperationResultType)[keyof typeof CommercialOperationResultType];
