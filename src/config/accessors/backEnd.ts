import { join, setting, values, withPaths } from '../accessor';
import { isDeveloperOptionEnabled } from '../DeveloperConfig';
import { toChosenHost } from '../developerEnvironment';
import { errorTable, errorText } from '../errorTexts';

type TimeOuts = Partial<Record<string, number>>;

const getRequestTimeOutConfiguration = setting.record('requestTimeOutConfiguration', {
  monetate: 0,
  blc: {
    isEnabled: false,
    /** Milliseconds by Broadleaf service. */
    blcRequestTimeoutConfigs: {} as TimeOuts,
    /** Milliseconds by call. */
    blcApiLevelTimeoutConfigs: {} as TimeOuts,
  },
});

const broadleafAddress = setting.text('baseUrlBL');

/** Addresses of the back ends, the app's identities there, and how it talks to them. */
export const backEndAccessors = join(
  {
    /** The shop's web host, before country and language. */
    getApiBaseURL: setting.text('hostName'),
    getBaseBLURL: withPaths('baseUrlBL', () =>
      isDeveloperOptionEnabled ? toChosenHost(broadleafAddress()) : broadleafAddress(),
    ),
    getEnvSpecificAppHostName: setting.text('appHostName'),
    getBasicAuthURL: setting.text('basicAuthUrl'),
    getApplicationId: setting.text('applicationId'),
    getTenantId: setting.text('tenantId'),
    getCustomerContextId: setting.text('customerContextId'),
    getBroadleafClientID: setting.text('broadleafClientId'),
    getBlcAppId: setting.text('blcAppId'),
    getCatalogURL: setting.text('catalogUrl'),
    getMagentoOrderHistoryURL: setting.text('magentoOrderHistoryUrl'),
    /** Products may name a path of their own under it. */
    getStockServiceURL: setting.text('stockServiceUrl'),
    getHtmlDomainName: setting.text('htmlDomainName'),
    /** The page behind a slot of the app's own that shows web content. */
    getStaticWebURL: setting.byName('staticWebUrls', ''),
    getProductBaseURL: setting.text('productBaseUrl'),
    getProductShareBaseUrl: setting.text('productShareBaseUrl'),
    enableRNCachedUrl: setting.flag('enableRNCachedUrl'),

    getRequestTimeOutConfiguration,
    getAPILevelTimeoutConfiguration: withPaths(
      'requestTimeOutConfiguration.blc.blcApiLevelTimeoutConfigs',
      () => getRequestTimeOutConfiguration().blc.blcApiLevelTimeoutConfigs,
    ),

    getApiErrorMessages: errorTable,
    getApiErrorMessagesByError: errorText,
    getPaymentErrorMessages: setting.byName('paymentErrorMessages', { title: '', description: '' }),

    getCartOptimizationConfig: setting.record('cartOptimizationConfig', { isCartOptimizationEnabled: false }),
    isAddToCartOptimized: setting.flag('isAddToCartOptimized'),
    isGetCartOptimized: setting.flag('isGetCartOptimized'),
    isBasketOptimisationEnabled: setting.flag('isBasketOptimisationEnabled'),
    isPaymentApiOptimize: setting.flag('isPaymentApiOptimize'),
    isAppLaunchAsyncEnabled: setting.flag('isAppLaunchAsyncEnabled'),
    isPLPPDPParallelEnabled: setting.flag('isPLPPDPParallelEnabled'),
    isHomeAmplienceParallelEnabled: setting.flag('isHomeAmplienceParallelEnabled'),
    isParallelDeptCallEnabled: setting.flag('isParallelDeptCallEnabled'),
    getPageLoadOptimizationsConfig: setting.record(
      'pageLoadOptimizations',
      {
        isPDPAPISplitUsageEnabled: false,
        isInlineLoaderForVariantsEnabled: false,
      },
      { isPDPAPISplitUsageEnabled: 'iPDPAPISplitEnabled' },
    ),
    isSSEEnabled: setting.flag('isSSEEnabled'),
  },
  values({
    /** Names the app to the back end. */
    apiIdentifierKey: setting.text('apiIdentifierKey'),
  }),
);
