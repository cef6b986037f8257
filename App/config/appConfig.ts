/*
 * Gathers the app's settings: those that depend on the active environment, and a fixed set that is
 * the same everywhere. getEnvironmentValues asks for the active environment, lets blockOf choose
 * the matching servers and keys, and builds the page and service addresses from them. Nothing is
 * cached, so a change of environment or of the mock flag shows at the next call, and a result kept
 * from before goes stale. The fixed set is built once, when the module loads.
 */
import {
  ConfigurationStorageKeys,
  getActiveEnvironment,
  getBooleanConfigurationItem,
} from "@storage/configuration";
import { getRemoteConfig } from "./remoteConfig";
import { settings } from "./settings";

/**
 * Each key equals its value, because EnvironmentId is taken from the keys while the code compares
 * the values.
 */
export const CMSAppEnvironments = {
  staging_development: "staging_development",
  staging_marvosastage: "staging_marvosastage",
  staging_marvosa: "staging_marvosa",
  production_marvosa: "production_marvosa",
} as const;

export type EnvironmentId = keyof typeof CMSAppEnvironments;

/** Their storefront is open to everyone: no basic authentication. */
export const ProductionEnvironments: string[] = [
  CMSAppEnvironments.production_marvosa,
  CMSAppEnvironments.staging_marvosa,
];

/**
 * "staging", "_" and "marvosastage" give "staging_marvosastage". A combination that isn't in the
 * table below, such as one beginning with "development_", gives undefined.
 */
export const CmsServer = {
  staging: "staging",
  development: "development",
  production: "production",
} as const;

/** The environment of a content server's name, "_" and a content app's id. */
export const AppIdToEnvironments: Record<string, EnvironmentId | undefined> = { ...CMSAppEnvironments };

/**
 * Component paths with a version label for each. This table and the next are handed out unchanged
 * in every environment.
 */
const components = {
  "Components/Home/BottomContentSlot": "v2",
  "Components/CreditPayments/CVVInfoSheet": "v1",
  "Components/Account/DashboardsContentSlot": "v1",
  "Components/CreditSection/Benefits/CreditBenefitsHeaderContent": "v1",
  "Components/CreditSection/Benefits/CardListSection": "v1",
  "Components/CreditSection/Benefits/CreditBenefitsNavigationContent": "v1",
  "Components/PDP/ProductContentRemote": "v1",
  "Components/Points/PointCardSection": "v1",
  "Components/Account/CustomerServiceSection": "v2",
  "Components/ActionSheet": "v2",
  "Components/DesignSystem/Toast": "v1",
  "Components/MaintenanceContainer": "v1",
  "Components/CreditSection/CardLost": "v4",
};

const screens = {
  ImageSearchOverlay: "v1",
  Localization: "v2",
  CreditDashboard: "v2",
  Promotions: "v1",
  ShopCategories: "v1",
  ShoppingCart: "v1",
  Config: "v1",
  Templates: "v1",
  UpdateNotification: "v2",
};

/**
 * The part of the settings that differs between servers. Paths are appended directly, so origin
 * must not end in a slash and functions must: origin is followed by "/resetpasswordapp", functions
 * by "statement/v1".
 */
type Block = {
  /** The storefront's origin. */
  origin: string;
  /**
   * Kept apart from origin because the stage servers send users to the production site for
   * insurance, while development uses its own.
   */
  insuranceOrigin: string;
  functions: string;
  organization: string;
  content: { key: string; appId: string };
  storefront: { username: string; password: string };
};

/**
 * Also used outside the production block: terms, privacy, bank promotions and card acceptance
 * pages open the production site in every environment.
 */
const production = settings.storefrontProduction;

/**
 * Serves production_marvosa and staging_marvosa alike; the API address that sets them apart is
 * chosen in getEnvironmentValues.
 */
function productionBlock(): Block {
  return {
    origin: production,
    insuranceOrigin: production,
    functions: settings.functionsProduction,
    organization: settings.shopperOrganizationProduction,
    content: { key: settings.contentKeyProduction, appId: "marvosa" },
    storefront: { username: "", password: "" },
  };
}

function stageBlock(): Block {
  // Read inside the function and not at load time, so each call gets the credentials that the
  // remote configuration holds at that moment.
  const { STOREFRONT_STG_AUTH_USERNAME: username, STOREFRONT_STG_AUTH_PASSWORD: password } =
    getRemoteConfig();
  return {
    origin: settings.storefrontStageHost,
    insuranceOrigin: production,
    functions: settings.functionsStaging,
    organization: settings.shopperOrganizationStaging,
    content: { key: settings.contentKeyStage, appId: "marvosastage" },
    storefront: { username, password },
  };
}

function developmentBlock(): Block {
  const { STOREFRONT_DEV_AUTH_USERNAME: username, STOREFRONT_DEV_AUTH_PASSWORD: password } =
    getRemoteConfig();
  return {
    origin: settings.storefrontDevelopment,
    insuranceOrigin: settings.storefrontDevelopment,
    functions: settings.functionsDevelopment,
    organization: settings.shopperOrganizationDevelopment,
    content: { key: settings.contentKeyDevelopment, appId: "development" },
    storefront: { username, password },
  };
}

/**
 * The order puts staging_marvosa with production despite its name. An unknown name doesn't fail
 * but ends up with the development block, just as staging_development does.
 */
function blockOf(environment: string) {
  if (ProductionEnvironments.includes(environment)) return productionBlock();
  if (environment === CMSAppEnvironments.staging_marvosastage) return stageBlock();
  return developmentBlock();
}

/** The settings of the environment that is active at this moment. */
export function getEnvironmentValues() {
  const env = getActiveEnvironment();
  // The rest object holds only functions. Left there, it doesn't clash with the constant of that
  // name declared below.
  const { origin, insuranceOrigin, content, organization, storefront, ...block } = blockOf(env);
  const isMocked = getBooleanConfigurationItem(ConfigurationStorageKeys.IsMockedGraphqlUrl);
  // The flag replaces the functions server alone, which moves the GraphQL and statement addresses.
  // Storefront, API and content settings stay with the environment.
  const functions = isMocked ? settings.functionsMock : block.functions;
  // Compared with production_marvosa itself, not with the list of production environments:
  // staging_marvosa pairs the production storefront with the staging API.
  const api = env === CMSAppEnvironments.production_marvosa ? settings.apiProduction : settings.apiStaging;
  const controllers = `${origin}/on/demandware.store/Zurad-eruzuza-DE-Duva/es_MX`;

  // The content key and appId are spread into remote, next to the component and screen tables.
  return {
    urls: {
      storefrontUrl: `${origin}/`,
      checkoutWeb: `${controllers}/Checkout-Begin`,
      checkoutAddressServices: `${controllers}/CheckoutAddressServices-GetAddressByZipCode`,
      productVariation: `${controllers}/Product-Variation`,
      forgotPasswordWeb: `${origin}/resetpasswordapp`,
      termsOfServiceWeb: `${production}/terminos-condiciones.html`,
      bankPromotionsWeb: `${production}/promociones-bancarias.html`,
      privacyPolicyWeb: `${production}/aviso-privacidad.html`,
      webCookiesDomain: origin,
      changePasswordWeb: `${origin}/editprofileapp`,
      subscriptionPreferencesWeb: `${origin}/preferencesapp`,
      paymentMethodsWeb: `${origin}/walletapp`,
      addressBookWeb: `${origin}/direccionesapp`,
      ordersWeb: `${origin}/ordenesapp`,
      insuranceWeb: `${insuranceOrigin}/seguros-marvosa.html`,
      cardAcceptanceLocationsWeb: `${production}/tarjetamarvosa/boutiques.html`,
      contractPdfUrl: settings.cardContractPdf,
      statementsPdfUrl: `${functions}statement/v1`,
      requestCard: settings.cardRequest,
      statusRequestCard: settings.cardRequestStatus,
      ocapiDomain: ProductionEnvironments.includes(env) ? `${api}/` : api,
    },
    appCheck: { enforced: false },
    remote: { baseUrl: `${api}/`, ...content, components, screens },
    apolloUrl: `${functions}apolloServer/graphql`,
    scapi: { siteId: "marvosa-MX", shortCode: settings.shopperShortCode, organization },
    storefront,
    env,
  };
}

/**
 * Follows the returned object, so a setting added there needs no second declaration.
 */
export type EnvironmentValues = ReturnType<typeof getEnvironmentValues>;

/**
 * Offered on its own and also as part of linkingProtocols, so an address added here reaches both.
 */
const universalLinksProtocols = [
  settings.storefrontProduction,
  settings.storefrontProductionBare,
  settings.storefrontDevelopment,
  settings.storefrontStaging,
];

/**
 * getEnvironmentValues is passed as a function and has to be called for current values; the other
 * entries are fixed from the moment the module loads. Equal bounds in phoneLength mean exactly ten
 * digits.
 */
const AppConfig = {
  getEnvironmentValues,
  defaultProductListSort: "Featured",
  defaultProductListCount: 50,
  appetizePreferenceName: "prefs.db",
  bannerMode: { remote: "remote", appetize: "appetizeio" },
  linkingProtocols: ["com.qzv.plenora://", "com.qzv.plenora:", ...universalLinksProtocols],
  universalLinksProtocols,
  googleMapKey: settings.googleMapKey,
  map: { latitudeDelta: 0.017058775266278303, longitudeDelta: 0.00888347754954566 },
  phoneLength: { min: 10, max: 10 },
  accountId: settings.visualSearchAccount,
  signature: settings.visualSearchSignature,
  accentedStringRegex: /^[à-üÀ-Ü\w\s-]+$/,
  /** Talks to a GraphQL server under development, with the documents in full. */
  useLocalGraphQL: false,
  /** Texts come from the app's own tables alone. */
  useLocalTranslation: false,
};

export default AppConfig;
