import { byName, flag, join, record, text, values, withPaths } from '../accessor';
import { isDeveloperOptionEnabled } from '../DeveloperConfig';
import { toChosenHost } from '../developerEnvironment';
import { errorTable, errorText } from '../errorTexts';

type TimeOuts = Partial<Record<string, number>>;

const getRequestTimeOutConfiguration = record('requestTimeOutConfiguration', {
  monetate: 0,
  blc: {
    isEnabled: false,
    /** Milliseconds by Broadleaf service. */
    blcRequestTimeoutConfigs: {} as TimeOuts,
    /** Milliseconds by call. */
    blcApiLevelTimeoutConfigs: {} as TimeOuts,
  },
});

const broadleafAddress = text('baseUrlBL');

/** Addresses of the back ends, the app's identities there, and how it talks to them. */
export const backEndAccessors = join(
  {
    /** The shop's web host, before country and language. */
    getApiBaseURL: text('hostName'),
    getBaseBLURL: withPaths('baseUrlBL', () =>
      isDeveloperOptionEnabled ? toChosenHost(broadleafAddress()) : broadleafAddress(),
    ),
    getEnvSpecificAppHostName: text('appHostName'),
    getBasicAuthURL: text('basicAuthUrl'),
    getApplicationId: text('applicationId'),
    getTenantId: text('tenantId'),
    getCustomerContextId: text('customerContextId'),
    getBroadleafClientID: text('broadleafClientId'),
    getBlcAppId: text('blcAppId'),
    getCatalogURL: text('catalogUrl'),
    getMagentoOrderHistoryURL: text('magentoOrderHistoryUrl'),
    /** Products may name a path of their own under it. */
    getStockServiceURL: text('stockServiceUrl'),
    getHtmlDomainName: text('htmlDomainName'),
    /** The page behind a slot of the app's own that shows web content. */
    getStaticWebURL: byName('staticWebUrls', ''),
    getProductBaseURL: text('productBaseUrl'),
    getProductShareBaseUrl: text('productShareBaseUrl'),
    enableRNCachedUrl: flag('enableRNCachedUrl'),

    getRequestTimeOutConfiguration,
    getAPILevelTimeoutConfiguration: withPaths(
      'requestTimeOutConfiguration.blc.blcApiLevelTimeoutConfigs',
      () => getRequestTimeOutConfiguration().blc.blcApiLevelTimeoutConfigs,
    ),

    getApiErrorMessages: errorTable,
    getApiErrorMessagesByError: errorText,
    getPaymentErrorMessages: byName('paymentErrorMessages', { title: '', description: '' }),

    getCartOptimizationConfig: record('cartOptimizationConfig', { isCartOptimizationEnabled: false }),
    isAddToCartOptimized: flag('isAddToCartOptimized'),
    isGetCartOptimized: flag('isGetCartOptimized'),
    isBasketOptimisationEnabled: flag('isBasketOptimisationEnabled'),
    isPaymentApiOptimize: flag('isPaymentApiOptimize'),
    isAppLaunchAsyncEnabled: flag('isAppLaunchAsyncEnabled'),
    isPLPPDPParallelEnabled: flag('isPLPPDPParallelEnabled'),
    isHomeAmplienceParallelEnabled: flag('isHomeAmplienceParallelEnabled'),
    isParallelDeptCallEnabled: flag('isParallelDeptCallEnabled'),
    getPageLoadOptimizationsConfig: record(
      'pageLoadOptimizations',
      {
        isPDPAPISplitUsageEnabled: false,
        isInlineLoaderForVariantsEnabled: false,
      },
      { isPDPAPISplitUsageEnabled: 'iPDPAPISplitEnabled' },
    ),
    isSSEEnabled: flag('isSSEEnabled'),
  },
  values({
    /** Names the app to the back end. */
    apiIdentifierKey: text('apiIdentifierKey'),
  }),
);
