/*
 * Checks what components delivered from outside may import, and that one which is tampered with,
 * loses its modules or freezes doesn't take the app down with it. Each test publishes a script in
 * the toast's place through the prepare hook, in a world of its own. The text "Entregado" then
 * shows that the delivered component was drawn, while alert-info after a tap on Favoritos shows
 * that the app's own toast works instead. Where a test must know more, the script leaves it on
 * globalThis, which page.evaluate can read.
 */
import assert from "node:assert/strict";
import { describe, test } from "node:test";
import { setTimeout } from "node:timers/promises";
import { publishComponent } from "../sandbox/servers/content/components.ts";
import { contentFaults } from "../sandbox/servers/content/signedCode.ts";
import { openApp } from "./openApp.ts";

/**
 * Only as much of the page's record as is read here. It is optional because the wait below may
 * look before the app has put it there.
 */
type Records = { __marvosa?: { errors: Error[] } };

/**
 * All the scripts here are published under this name. The component is drawn at the start without
 * a tap, so a test can wait for its text straight after openApp, and an endless loop in it strikes
 * the start itself.
 */
const TOAST = "Components/DesignSystem/Toast";

/**
 * What delivered code may import from the app. It is out there already: none of these names may change or go. A new one
 * belongs here only when delivered code is meant to use it, for it stays for good; else the hub doesn't export it.
 */
const promised = {
  "@analytics": `
    analyticsEvents AnalyticsProvider AnalyticsScreenNames formatProductItemForAnalytics useAnalytics`,
  "@components": `
    BenefitsListSection Button CardListSection CarouselBanner CenteredTextBoxWithCTA ChanelText
    Contents.CategoryHorizontalList Contents.FullHeightWithCta Contents.GifWithCta Contents.HeroCarousel
    Contents.HeroImage Contents.MediumHeightCarousel Contents.MediumHeightTextCtaBelowImage
    Contents.MediumHeightTitleOnImageWithCta Contents.ShortCarouselTextBelowImage
    Contents.ShortCarouselTextOnBackground Contents.ShortCarouselTextOnImage Contents.ShortTextWithLink
    Contents.SquareWithCta Contents.SquareWithGifBackground Contents.SquareWithoutCta
    Contents.TextBoxCentered Contents.TextBoxWithDynamicCTA Contents.TextBoxWithIcon Contents.ThreeColumns
    Contents.TwoColumnsGrid Contents.TwoColumnsLogoGrid Contents.TwoColumnsSideBySide
    Contents.VideoWithoutCta Counter CreditBenefitsHeaderContent CreditBenefitsNavigationContent CreditCard
    Droplist FavoriteButton FitImage FocusAwareStatusBar HandlerState HeaderButton HorizontalGridLayout
    HTMLRenderer Icon ItemSeparatorComponent LeftAlignedTextBoxWithCTA Link MediumHeightImageBanner
    PageSheet Pagination PickerInput ProductsList QuantityField RecentlyViewedProducts
    RecommendationsCarousel RemoteComponent SearchInput ShortBannerCarousel ShortHeightImageBanner
    SimpleProductItem SPRING_CONFIG StatementDatePicker Tag Text TextBoxListWithIcon TextInput Toast Toggle
    TouchableLabel Underline Vertical2ColumnsGridLayout VideoPlayer`,
  "@domain": `
    addFilter AddProductToWishlistDocument AllAvailabilityFieldsFragmentDoc AllInventoryFieldsFragmentDoc
    AllPriceFieldsFragmentDoc AllPricesFieldsFragmentDoc AllProductFieldsFragmentDoc apolloCache
    apolloClient ApplyDebitCardPaymentDocument applyFilters AuthenticatePaymentWithExistingDebitCardDocument
    AuthenticatePaymentWithNewDebitCardDocument BlockCardCodes CacheControlScope CardStatus CardType
    clearAllOverrideRemoteConfigKeys clearOverrideRemoteConfigKey ColorFieldsFragmentDoc
    CommercialOperationResultType CompleteAddMarvosaCardDocument contentQueryKeys creditKeys
    CreditOperationResultType development DomainProvider EssentialProductFieldsFragmentDoc FiltersLocations
    filtersState getComponent GetCreditProfileDocument GetCustomerWishlistDocument GetDebitCardsDocument
    GetMarvosaCardDetailsDocument GetMarvosaCardsDocument GetMarvosaCardTransactionsDocument
    GetProductDocument GetProductsDocument GetProductsEssentialsDocument GetProductsInventoryDocument
    getRedirects GetTokenDocument GetUserInfoDocument getValueFromRemoteScreen getVersionDetails googleMap
    Guest_LoginDocument hasTexts ImageFieldsFragmentDoc ImageSize ImageType LoginDocument LogoutDocument
    ocapi ocapiConnectorOption oldWishlistState ProductSearchDocument ProductTypeFieldsFragmentDoc
    PromotionClass PromotionFieldsFragmentDoc queryClient RefinementValueFieldsFragmentDoc
    RefinementValueRecursiveFragmentDoc remote remoteComponentsQueryKeys remoteConnectorOption
    remoteScreenQuery RemoveDebitCardDocument removeFilter removeItemFromOldWishList
    RemoveMarvosaCardDocument RemoveProductFromWishlistDocument resetFilters screenQueryKeys setFiltersSort
    setNumberRemoteConfigKey setStringRemoteConfigKey setupDeveloperMenuButtons sfccClient
    StartAddMarvosaCardDocument syte toggleBooleanRemoteConfigKey ToggleCardAction ToggleCardDocument
    toggleGlobalOverrideRemoteConfig toggleKeyboardAwareScrollViewBottomOffsetOverlay
    toggleNavigationBarOverlay toggleOverrideRemoteConfigKey toggleProductListItemOverlay
    toggleProductListVitalsOverlay toggleScreenSafeAreaOverlay toggleStatusBarOverlay
    toggleUpdateNotificationOverlay TransactionStatus TransactionType undoDraftFilterRefinement
    undoDraftFilters updateRemoteLocales useAddProductToWishlistMutation useApplyDebitCardPaymentMutation
    useAuthenticatePaymentWithExistingDebitCardMutation useAuthenticatePaymentWithNewDebitCardMutation
    useCompleteAddMarvosaCardMutation useConfigScreenRemote useCreditCardDetails
    useCreditCardDetailsLazyQuery useCreditCards useCreditDashboardScreenRemote useCreditLoginScreenRemote
    useGetBannersQuery useGetCreditProfileLazyQuery useGetCreditProfileQuery useGetCustomerWishlistLazyQuery
    useGetCustomerWishlistQuery useGetDebitCardsLazyQuery useGetDebitCardsQuery
    useGetMarvosaCardDetailsLazyQuery useGetMarvosaCardDetailsQuery useGetMarvosaCardsLazyQuery
    useGetMarvosaCardsQuery useGetMarvosaCardTransactionsLazyQuery useGetMarvosaCardTransactionsQuery
    useGetProductLazyQuery useGetProductQuery useGetProductsEssentialsLazyQuery
    useGetProductsEssentialsQuery useGetProductsInventoryLazyQuery useGetProductsInventoryQuery
    useGetProductsLazyQuery useGetProductsQuery useGetRemoteComponentQuery useGetRemoteContentQuery
    useGetRemoteScreenMutation useGetRemoteScreenQuery useGetRemoteScreenWithoutReduxQuery
    useGetTokenMutation useGetUserInfoLazyQuery useGetUserInfoQuery useGuest_LoginMutation
    useHelpScreenRemote useLoginMutation useLogoutMutation useMigrateWishList useMoreOptionsScreenRemote
    useMutation useNukeWishlistMutation usePayMarvosaCard useProductSearchLazyQuery useProductSearchQuery
    usePromotionsScreenRemote useQueries useQuery useQueryClient useRedirectsScreenRemote
    useRemoveDebitCardMutation useRemoveMarvosaCard useRemoveMarvosaCardMutation
    useRemoveProductFromWishlistMutation useShoppingCartScreenRemote useStartAddMarvosaCardMutation
    useStartupQuery useTemplatesScreenRemote useToggleCard useToggleCardMutation
    useToggleWishlistItemMutation useUpdateNotificationScreenRemote useVoucherScreenRemote useWishlist
    VariationAttributeFieldsFragmentDoc VariationAttributeType wishlistKeys`,
  "@domain/product": `
    getColors productsKeys useGetProductsQuery useProductDetailQuery useProductSearchQuery`,
  "@domain/recentlyViewedProducts": "recentlyViewedState useRecentlyViewedProductsQuery",
  "@domain/wishlist": `
    oldWishlistState removeItemFromOldWishList useAddProductToWishlistMutation useMigrateWishList
    useNukeWishlistMutation useRemoveProductFromWishlistMutation useToggleWishlistItemMutation useWishlist
    useWishlistIds wishlistKeys`,
  "@hooks": `
    hasLocationPermission hasPermissionIOS useCodePush useCodePushManualSync useCollapsableView
    useContinueShopping useCreditActions useCurrencyFormatter useDebounceCallback useECommenceS1Whatsapp
    useExternalMapApplications useFilterSort useGetRecommendationProducts useHasCLPBanners
    useHideHeaderWebviewCookie useInboxS1CreditWhatsapp useLayout useLightbox useLogScreenAnalytics
    useMainMenuWhatsapp useOpenHotlinePhone useOpenHotlineProtectionWhatsapp useOpenHotlineWhatsapp
    useOpenPhoneNumber useOpenWhatsappByPhoneNumber useOTAVersion useProductDetails useProductSelection
    useReanimatedLayout useRefreshOnFocus useSmoothKeyboardHandler useTabBarVisibility useUserLocation
    useViewCartAnalytics useViewItemAnalytics useWebCookies`,
  "@hooks/useOpenWhatsappByPhoneNumber": `
    useECommenceS1Whatsapp useInboxS1CreditWhatsapp useMainMenuWhatsapp useOpenHotlinePhone
    useOpenHotlineProtectionWhatsapp useOpenHotlineWhatsapp useOpenPhoneNumber useOpenWhatsappByPhoneNumber`,
  "@lib/Util": `
    camelize delay delayRejectPromise formatCurrency formatPriceRangeCurrency GetCardType
    getPickerModalCountries getPickerModalStates getPlacesAddress getSelectedRefinement isValidUrl log noop
    retryPromise testProperties toFixed`,
  "../../Lib/utils/utils": `
    capitalizeFirstLetterInLine createCurrencyFormatter downloadAndSharePDF downloadPDF formatPrice
    generateAppCheckHeader generatePDFStatementFileName generateUUID getAllListProductPrices
    getAllSalesProductPrices getCallByPhoneNumber getFilePathFromBlob getPath getProductListPrices
    getProductMainImage getProductSalesPrices getScreenNameFromPDFStatementFileName getVariantFromValues
    getVariationAttributeTypeKeyByValue getVariationAvailability isEmptyObject isPartialObjectExist isTablet
    normalizeAddressByZipCode normalizeResponseAddress openPhoneNumber openUrl requestPermissionsForPDFView
    ucFirst validateAddressFormSubmitValue`,
  "@lib/utils/platformOS": "platformOS",
  "@lib/utils/AlertCustom": "AlertConfirm AlertDefault AlertOptionConfirm",
  "@navigation/HeaderElements": `
    AddButton BackButton BagIcon CancelButton CloseButton FavouriteButton ImageSearchIcon largeTitleWidth
    LogoTitle SearchIcon SettingIcon ShareIcon shortTitleWidth TextAction TextTitle`,
  "@navigation/RootNavigation": "HIDDEN_TAB_SCREENS navigationRef Routes",
  "@storage": `
    AsyncStorageKeys clearAsyncStorage clearSecureStorage clientPersister configurationStorage
    ConfigurationStorageKeys creditOptions getActiveEnvironment getAsyncStorageItem
    getAsyncStorageItemBoolean getAsyncStorageNumber getBooleanConfigurationItem getRememberUserCredentials
    getRemoteConfig getRemoteConfigValue getSecureItem getStringConfigurationItem getToken isFirstStart
    persistStorageEngine reduxStorage REMOTE_CONFIG_DEFAULT_VALUES RemoteConfigKeys RemoteConfigTimeoutKeys
    removeAsyncStorageItem removeSecureItem removeToken SecureStorageKeys secureStorageOptions
    setAsyncStorageItem setConfigurationItem setRememberUserCredentials setSecureItem setToken storage
    TimeoutKeys useActiveEnvironment useAppetize useAsyncStorageBoolean useAsyncStorageObject
    useAsyncStorageString useCardsTurnedOffTimestamps useConfigurationBoolean useConfigurationObject
    useConfigurationString useLoadRemoteConfig useRecentSearches useSupportedLanguages`,
  "../Themes": "AppStyles Colors Fonts Icons Images Metrics R TailwindColors TailwindConfig",
  "@themes/R": "appStyles colors moderateScale sizes verticalScale",
  "@platform/MapView": "MapView",
  "@platform/PagerView": "PagerView",
};

test("a delivered component finds all that it may import, and nothing else", async (t) => {
  const modules = Object.keys(promised);
  const { page } = await openApp(t, {
    // The script lists what it was really given. A name whose value is undefined is left out and
    // so counts as missing later. Contents is opened up one level: its HeroImage is reported as
    // "Contents.HeroImage", the way the list above writes it, and Contents itself isn't reported.
    prepare: ({ world }) =>
      publishComponent(
        world,
        TOAST,
        `define(${JSON.stringify(["exports", "react", "react-native", "@expo/vector-icons/Feather", ...modules])},
          (exports, React, { Text, View }, Feather, ...modules) => {
            const namesOf = (module) => Object.keys(module).filter((name) => module[name] !== undefined);
            globalThis.found = modules.map((module) => namesOf(module).flatMap((name) =>
              name === "Contents" ? namesOf(module.Contents).map((inner) => "Contents." + inner) : name));
            exports.default = () => React.createElement(View, null,
              React.createElement(Text, null, "Entregado"),
              React.createElement(Feather, { name: "gift", size: 32 }));
          })`,
      ),
  });
  // The script fills globalThis.found before it sets exports.default, so once this text is drawn
  // the names are there to be read.
  await page.getByText("Entregado").waitFor();
  const found = await page.evaluate(() => (globalThis as unknown as { found: string[][] }).found);
  const differences = Object.entries(promised).map(([module, text], index) => {
    // The longer lists begin with a line break. Without trim, split would yield an empty name
    // first, and that would be reported as missing from the module.
    const names = new Set(text.trim().split(/\s+/));
    const exported = new Set(found[index]);
    return { module, missing: [...names.difference(exported)], notPromised: [...exported.difference(names)] };
  });
  // Modules that match are dropped first, so a failure prints only the modules that differ, with
  // the names concerned.
  assert.deepEqual(
    differences.filter(({ missing, notPromised }) => missing.length || notPromised.length),
    [],
  );
});

test("a changed component doesn't run, and the app's own stands in", async (t) => {
  const { page } = await openApp(t, {
    prepare: ({ world }) => {
      // Were this script run, it would leave a mark that outlasts it, whatever became of the
      // component afterwards.
      publishComponent(world, TOAST, 'define(["exports"], () => { globalThis.hasRun = true; })');
      // Set within prepare, along with the publishing, so that the fault belongs to this test's
      // world alone and is there from the first start.
      contentFaults(world).tamperedComponents = true;
    },
  });
  // The refusal has to be on record before anything else is checked. Until then a missing mark
  // could just mean that the script hadn't arrived yet.
  await page.waitForFunction(() =>
    (globalThis as unknown as Records).__marvosa?.errors.some(({ message }) => /was refused/.test(message)),
  );
  await page.getByRole("tab", { name: "Favoritos" }).click();
  await page.getByTestId("alert-info").waitFor();
  // Comes last, when the code has been refused and the app's own toast has been drawn, for only
  // then does the absence of the mark prove anything.
  assert.equal(await page.evaluate(() => "hasRun" in globalThis), false);
});

test("modules that get lost on the way are asked for again, and those that the host no longer has not for ever", async (t) => {
  // The browser logs the 404 answers given below as errors, so they are announced here as
  // expected.
  const { page, origin } = await openApp(t, {
    expectedErrors: /status of 404/,
    prepare: ({ world }) =>
      publishComponent(
        world,
        TOAST,
        `define(["exports", "react", "@components"], (exports, React, { Text }) => {
          exports.default = () => React.createElement(Text, null, "Entregado");
        })`,
      ),
  });
  await page.getByText("Entregado").waitFor(); // the next start has a component to draw
  // From here on the test can push the page's timers forward. The clock belongs to the browser
  // context, so it also governs the pages that lose loads anew.
  await page.clock.install();
  let requests = 0;
  // Starts the app anew while its dependenciesMap file is answered with 404. With times set to 1
  // only the first request is lost and the next goes through; without it, every request is. It
  // returns when the first loss has reached the page, not when the app is ready.
  const lose = async (times?: number) => {
    await page.route(
      /\/dependenciesMap-\w+\.js$/,
      (route) => {
        // Counts just the requests that are lost here. One that is let through once times is used
        // up doesn't pass this handler.
        requests++;
        return route.fulfill({ status: 404 });
      },
      { times },
    );
    // The wait is set up before the page loads, because the answer may arrive while goto is still
    // waiting and would then be missed.
    const lost = page.waitForResponse(/\/dependenciesMap-/);
    await page.goto(origin);
    await lost;
  };
  // Lets the page live through whole minutes in small steps: pass(1) takes ten steps of 6000 ms,
  // which makes 60,000 ms for the page but only about two seconds of pauses here.
  const pass = async (minutes: number) => {
    for (let step = 0; step < minutes * 10; step++) {
      await page.clock.runFor(6000);
      // This is Node's timer, which the page's clock doesn't touch. Answers to requests take real
      // time, and a further attempt can be planned only once the last has failed. A single leap of
      // a minute would be over before that chain could unfold.
      await setTimeout(200);
    }
  };

  // One loss is made good: after six more seconds of the page's time the file is asked for again,
  // arrives, and the delivered component is drawn.
  await lose(1);
  await page.clock.runFor(6000);
  await page.getByText("Entregado").waitFor();

  // The single loss above has been counted too, so the counter goes back to zero before the next
  // start makes its first request.
  requests = 0;
  await lose();
  await pass(1);
  // The first request and three repeats. As a whole minute has gone by for the page, an app that
  // kept asking at such a pace would have come further than four.
  assert.equal(requests, 4);
  // Having given up on the modules, the app must still be able to show a toast, now its own.
  await page.getByRole("tab", { name: "Favoritos" }).click();
  await page.getByTestId("alert-info").waitFor();
});

/**
 * Sources of two components, by the moment they freeze. The first loops as soon as React calls it.
 * The second draws nothing and loops 500 ms after it is mounted, when the drawing itself has
 * already gone well. Its void keeps the timer's number from being returned to React, which expects
 * an effect to return a function or nothing.
 */
const freezing = {
  "while it is drawn": "() => { for (;;); }",
  "later on": "() => { React.useEffect(() => void setTimeout(() => { for (;;); }, 500), []); return null; }",
};

// Each case has an app of its own and spends ten seconds in fixed waits, so the two run side by
// side.
describe("a component that freezes the app doesn't do so at the next start", { concurrency: true }, () => {
  for (const [when, component] of Object.entries(freezing)) {
    test(when, async (t) => {
      const { page, openTab } = await openApp(t, {
        // The component is pasted in as source, not as a value, and therefore becomes code of the
        // module. It needs the parameter to be called React, since the second one calls
        // React.useEffect.
        prepare: ({ world }) =>
          publishComponent(
            world,
            TOAST,
            `define(["exports", "react"], (exports, React) => { exports.default = ${component}; })`,
          ),
      });
      await setTimeout(8000); // nobody waits for less before they give up
      // A page stuck in its loop runs no more of its own script, so it can't put anything in order
      // while it closes. The next start has to cope without that.
      await page.close();
      // Nothing withdraws the component in between: the new tab starts with the freezing script
      // still published.
      const next = await openTab();
      const favourites = next.getByRole("tab", { name: "Favoritos" });
      await favourites.waitFor();
      // Well beyond the 500 ms after which the second component freezes. If it were run again, the
      // page would be stuck before the tap and the toast would never come.
      await setTimeout(2000);
      await favourites.click();
      await next.getByTestId("alert-info").waitFor();
    });
  }
});
