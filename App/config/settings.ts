/** Every build-time setting by its name in .env. Written out one by one: the bundler puts the values in. */
const values = {
  activeEnv: process.env.EXPO_PUBLIC_ACTIVE_ENV,

  storefrontProduction: process.env.EXPO_PUBLIC_STOREFRONT_PRODUCTION,
  storefrontProductionBare: process.env.EXPO_PUBLIC_STOREFRONT_PRODUCTION_BARE,
  storefrontStaging: process.env.EXPO_PUBLIC_STOREFRONT_STAGING,
  storefrontDevelopment: process.env.EXPO_PUBLIC_STOREFRONT_DEVELOPMENT,
  storefrontStageHost: process.env.EXPO_PUBLIC_STOREFRONT_STAGE_HOST,
  deleteAccountUrl: process.env.EXPO_PUBLIC_DELETE_ACCOUNT_URL,

  apiProduction: process.env.EXPO_PUBLIC_API_PRODUCTION,
  apiStaging: process.env.EXPO_PUBLIC_API_STAGING,

  functionsProduction: process.env.EXPO_PUBLIC_FUNCTIONS_PRODUCTION,
  functionsStaging: process.env.EXPO_PUBLIC_FUNCTIONS_STAGING,
  functionsDevelopment: process.env.EXPO_PUBLIC_FUNCTIONS_DEVELOPMENT,
  functionsMock: process.env.EXPO_PUBLIC_FUNCTIONS_MOCK,
  localGraphql: process.env.EXPO_PUBLIC_LOCAL_GRAPHQL,

  contentKeyProduction: process.env.EXPO_PUBLIC_CONTENT_KEY_PRODUCTION,
  contentKeyStage: process.env.EXPO_PUBLIC_CONTENT_KEY_STAGE,
  contentKeyDevelopment: process.env.EXPO_PUBLIC_CONTENT_KEY_DEVELOPMENT,
  componentPublicKey: process.env.EXPO_PUBLIC_COMPONENT_PUBLIC_KEY,

  shopperApi: process.env.EXPO_PUBLIC_SHOPPER_API?.replace(
    "{shortCode}",
    process.env.EXPO_PUBLIC_SHOPPER_SHORT_CODE ?? "",
  ),
  shopperShortCode: process.env.EXPO_PUBLIC_SHOPPER_SHORT_CODE,
  shopperOrganizationProduction: process.env.EXPO_PUBLIC_SHOPPER_ORGANIZATION_PRODUCTION,
  shopperOrganizationStaging: process.env.EXPO_PUBLIC_SHOPPER_ORGANIZATION_STAGING,
  shopperOrganizationDevelopment: process.env.EXPO_PUBLIC_SHOPPER_ORGANIZATION_DEVELOPMENT,
  legacyCommerceApi: process.env.EXPO_PUBLIC_LEGACY_COMMERCE_API,
  legacyCommerceClientId: process.env.EXPO_PUBLIC_LEGACY_COMMERCE_CLIENT_ID,

  cardContractPdf: process.env.EXPO_PUBLIC_CARD_CONTRACT_PDF,
  cardRequest: process.env.EXPO_PUBLIC_CARD_REQUEST,
  cardRequestStatus: process.env.EXPO_PUBLIC_CARD_REQUEST_STATUS,

  visualSearch: process.env.EXPO_PUBLIC_VISUAL_SEARCH,
  visualSearchAccount: process.env.EXPO_PUBLIC_VISUAL_SEARCH_ACCOUNT,
  visualSearchSignature: process.env.EXPO_PUBLIC_VISUAL_SEARCH_SIGNATURE,
  /** The promotion whose callout the recommendations show. */
  promotionProductId: process.env.EXPO_PUBLIC_PROMOTION_PRODUCT_ID,
  geocoding: process.env.EXPO_PUBLIC_GEOCODING,
  googleMapKey: process.env.EXPO_PUBLIC_GOOGLE_MAP_KEY,

  paypalApi: process.env.EXPO_PUBLIC_PAYPAL_API,
  paypalClientId: process.env.EXPO_PUBLIC_PAYPAL_CLIENT_ID,
  paypalClientSecret: process.env.EXPO_PUBLIC_PAYPAL_CLIENT_SECRET,
  paypalReturnUrl: process.env.EXPO_PUBLIC_PAYPAL_RETURN_URL,
  paypalCancelUrl: process.env.EXPO_PUBLIC_PAYPAL_CANCEL_URL,

  isAutomationTest: process.env.EXPO_PUBLIC_IS_AUTOMATION_TEST,

  supportPhone: process.env.EXPO_PUBLIC_SUPPORT_PHONE,
  customerServiceBanner: process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_BANNER,
  samplePoster: process.env.EXPO_PUBLIC_SAMPLE_POSTER,
  sampleAnimation: process.env.EXPO_PUBLIC_SAMPLE_ANIMATION,
  sampleMediumBanner: process.env.EXPO_PUBLIC_SAMPLE_MEDIUM_BANNER,
  sampleShortBanner: process.env.EXPO_PUBLIC_SAMPLE_SHORT_BANNER,
  noStoreImageUrl: process.env.EXPO_PUBLIC_NO_STORE_IMAGE_URL,
  personalShopperWhatsappPhone: process.env.EXPO_PUBLIC_PERSONAL_SHOPPER_WHATSAPP_PHONE,
  personalShopperWhatsappText: process.env.EXPO_PUBLIC_PERSONAL_SHOPPER_WHATSAPP_TEXT,
  whatsappChat: process.env.EXPO_PUBLIC_WHATSAPP_CHAT,
  whatsappSend: process.env.EXPO_PUBLIC_WHATSAPP_SEND,
  googleMapsWebDirectionsUrl: process.env.EXPO_PUBLIC_GOOGLE_MAPS_WEB_DIRECTIONS_URL,
  postalService: process.env.EXPO_PUBLIC_POSTAL_SERVICE,
  videoService: process.env.EXPO_PUBLIC_VIDEO_SERVICE,
};

/**
 * Turns each unset setting into an empty string, so readers get text and need no check for
 * undefined. A missing setting therefore raises no error here; it shows only where it is used. All
 * values stay text: "false" for isAutomationTest would be truthy, so compare it rather than test
 * it. For shopperApi, a template "{shortCode}/x" with the code "ab" gives "ab/x"; without a
 * template the result is empty, whatever the code. The cast keeps the names of `values`, so a
 * misspelt setting fails to compile.
 */
export const settings = Object.fromEntries(
  Object.entries(values).map(([name, value]) => [name, value ?? ""]),
) as Record<keyof typeof values, string>;
