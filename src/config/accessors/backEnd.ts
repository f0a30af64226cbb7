import { byName, flagSetting, join, recordSetting, textSetting, values, withPaths } from '../accessor';
import { isDeveloperOptionEnabled } from '../DeveloperConfig';
import { toChosenHost } from '../developerEnvironment';
import { errorTable, errorText } from '../errorTexts';

type TimeOuts = Partial<Record<string, number>>;

const getRequestTimeOutConfiguration = recordSetting('requestTimeOutConfiguration', {
  monetate: 0,
  blc: {
    isEnabled: false,
    /** Milliseconds by Broadleaf service. */
    blcRequestTimeoutConfigs: {} as TimeOuts,
    /** Milliseconds by call. */
    blcApiLevelTimeoutConfigs: {} as TimeOuts,
  },
});

const broadleafAddress = textSetting('baseUrlBL');

/** Addresses of the back ends, the app's identities there, and how it talks to them. */
export const backEndAccessors = join(
  {
    /** The shop's web host, before country and language. */
    getApiBaseURL: textSetting('hostName'),
    getBaseBLURL: withPaths('baseUrlBL', () =>
      isDeveloperOptionEnabled ? toChosenHost(broadleafAddress()) : broadleafAddress(),
    ),
    getEnvSpecificAppHostName: textSetting('appHostName'),
    getBasicAuthURL: textSetting('basicAuthUrl'),
    getApplicationId: textSetting('applicationId'),
    getTenantId: textSetting('tenantId'),
    getCustomerContextId: textSetting('customerContextId'),
    getBroadleafClientID: textSetting('broadleafClientId'),
    getBlcAppId: textSetting('blcAppId'),
    getCatalogURL: textSetting('catalogUrl'),
    getMagentoOrderHistoryURL: textSetting('magentoOrderHistoryUrl'),
    /** Products may name a path of their own under it. */
    getStockServiceURL: textSetting('stockServiceUrl'),
    getHtmlDomainName: textSetting('htmlDomainName'),
    /** The page behind a slot of the app's own that shows web content. */
    getStaticWebURL: byName('staticWebUrls', ''),
    getProductBaseURL: textSetting('productBaseUrl'),
    getProductShareBaseUrl: textSetting('productShareBaseUrl'),
    enableRNCachedUrl: flagSetting('enableRNCachedUrl'),

    getRequestTimeOutConfiguration,
    getAPILevelTimeoutConfiguration: withPaths(
      'requestTimeOutConfiguration.blc.blcApiLevelTimeoutConfigs',
      () => getRequestTimeOutConfiguration().blc.blcApiLevelTimeoutConfigs,
    ),

    getApiErrorMessages: errorTable,
    getApiErrorMessagesByError: errorText,
    getPaymentErrorMessages: byName('paymentErrorMessages', { title: '', description: '' }),

    getCartOptimizationConfig: recordSetting('cartOptimizationConfig', { isCartOptimizationEnabled: false }),
    isAddToCartOptimized: flagSetting('isAddToCartOptimized'),
    isGetCartOptimized: flagSetting('isGetCartOptimized'),
    isBasketOptimisationEnabled: flagSetting('isBasketOptimisationEnabled'),
    isPaymentApiOptimize: flagSetting('isPaymentApiOptimize'),
    isAppLaunchAsyncEnabled: flagSetting('isAppLaunchAsyncEnabled'),
    isPLPPDPParallelEnabled: flagSetting('isPLPPDPParallelEnabled'),
    isHomeAmplienceParallelEnabled: flagSetting('isHomeAmplienceParallelEnabled'),
    isParallelDeptCallEnabled: flagSetting('isParallelDeptCallEnabled'),
    getPageLoadOptimizationsConfig: recordSetting(
      'pageLoadOptimizations',
      {
        isPDPAPISplitUsageEnabled: false,
        isInlineLoaderForVariantsEnabled: false,
      },
      { isPDPAPISplitUsageEnabled: 'iPDPAPISplitEnabled' },
    ),
    isSSEEnabled: flagSetting('isSSEEnabled'),
  },
  values({
    /** Names the app to the back end. */
    apiIdentifierKey: textSetting('apiIdentifierKey'),
  }),
);
