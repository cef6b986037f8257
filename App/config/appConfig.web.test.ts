/** Every address of its own, so that a mix-up shows. */
Object.assign(process.env, {
  EXPO_PUBLIC_ACTIVE_ENV: "production_marvosa",
  EXPO_PUBLIC_STOREFRONT_PRODUCTION: "https://www.shop",
  EXPO_PUBLIC_STOREFRONT_STAGE_HOST: "https://stage.shop",
  EXPO_PUBLIC_STOREFRONT_DEVELOPMENT: "https://dev.shop",
  EXPO_PUBLIC_API_PRODUCTION: "https://api",
  EXPO_PUBLIC_API_STAGING: "https://staging.api",
  EXPO_PUBLIC_FUNCTIONS_PRODUCTION: "https://functions/",
  EXPO_PUBLIC_FUNCTIONS_STAGING: "https://staging.functions/",
  EXPO_PUBLIC_FUNCTIONS_DEVELOPMENT: "https://dev.functions/",
  EXPO_PUBLIC_FUNCTIONS_MOCK: "https://mock/",
});

/**
 * Loaded with require because import statements are hoisted and would run before the addresses
 * above are set, while appConfig copies some settings as it loads. The typeof import annotation
 * keeps the types without loading anything.
 */
const { getEnvironmentValues }: typeof import("./appConfig") = require("./appConfig");
const { ConfigurationStorageKeys, setConfigurationItem }: typeof import("@storage/configuration") =
  require("@storage/configuration");

/**
 * Reads the settings afresh on each call and groups them by server, so one comparison shows which
 * address went astray.
 */
const summary = () => {
  const { urls, remote, apolloUrl, env } = getEnvironmentValues();
  const { storefrontUrl, insuranceWeb, termsOfServiceWeb, webCookiesDomain, ocapiDomain } = urls;
  const page = (url: string) => url.replace(/\/[^/]*$/, "");
  return {
    env,
    shop: [storefrontUrl, webCookiesDomain, page(insuranceWeb), page(termsOfServiceWeb)],
    api: [ocapiDomain, remote.baseUrl, remote.appId],
    apolloUrl,
  };
};

const P = "https://www.shop";

// The undefined row chooses nothing and expects the environment named in EXPO_PUBLIC_ACTIVE_ENV.
// The staging_marvosa row mixes production pages and functions with the staging API, and
// "unheard_of" keeps its own name but gets the development servers.
test.each([
  [
    undefined,
    {
      env: "production_marvosa",
      shop: [`${P}/`, P, P, P],
      api: ["https://api/", "https://api/", "marvosa"],
      apolloUrl: "https://functions/apolloServer/graphql",
    },
  ],
  [
    "staging_marvosa",
    {
      env: "staging_marvosa",
      shop: [`${P}/`, P, P, P],
      api: ["https://staging.api/", "https://staging.api/", "marvosa"],
      apolloUrl: "https://functions/apolloServer/graphql",
    },
  ],
  [
    "staging_marvosastage",
    {
      env: "staging_marvosastage",
      shop: ["https://stage.shop/", "https://stage.shop", P, P],
      api: ["https://staging.api", "https://staging.api/", "marvosastage"],
      apolloUrl: "https://staging.functions/apolloServer/graphql",
    },
  ],
  [
    "staging_development",
    {
      env: "staging_development",
      shop: ["https://dev.shop/", "https://dev.shop", "https://dev.shop", P],
      api: ["https://staging.api", "https://staging.api/", "development"],
      apolloUrl: "https://dev.functions/apolloServer/graphql",
    },
  ],
  [
    "unheard_of",
    {
      env: "unheard_of",
      shop: ["https://dev.shop/", "https://dev.shop", "https://dev.shop", P],
      api: ["https://staging.api", "https://staging.api/", "development"],
      apolloUrl: "https://dev.functions/apolloServer/graphql",
    },
  ],
])("the environment %s has its own servers, the mock flag moves the functions alone", (chosen, expected) => {
  if (chosen) setConfigurationItem(ConfigurationStorageKeys.ActiveEnvironment, chosen);
  expect(summary()).toEqual(expected);

  // Set only after the first comparison, so the next one shows the effect of the flag alone on the
  // same environment.
  setConfigurationItem(ConfigurationStorageKeys.IsMockedGraphqlUrl, true);
  // Overriding a single key of the expected object also proves that the shop and API addresses
  // didn't move.
  expect(summary()).toEqual({ ...expected, apolloUrl: "https://mock/apolloServer/graphql" });
  expect(getEnvironmentValues().urls.statementsPdfUrl).toBe("https://mock/statement/v1");
});
