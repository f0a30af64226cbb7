import { afterEach, describe, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { isPHEventDisallowed } from './accessors/analytics';
import { ConfigHelper } from './ConfigHelper';
import { type Configuration, configuration } from './configuration';

afterEach(async () => {
  configuration.use(undefined);
  await LocaleService.setLocale({ country: 'ae', language: 'en' });
});

const failure = (apiError: object) => ({ type: 'TrackAPIError', payload: { apiError } });

test.each<[what: string, settings: Configuration, read: () => unknown, answer: unknown]>([
  // The accepted form of a switch depends on its key.
  [
    'the switch of Monetate must be a text',
    { monetate: { isMonetateEnabled: true, isOfferStripEnabled: true } },
    () => [ConfigHelper.getMonetateConfig().isEnabled, ConfigHelper.getMonetateConfig().isOfferStripEnabled],
    [false, true],
  ],
  ['another switch may be a text', { isMoreEnabled: 'false' }, () => ConfigHelper.isMoreEnabled(), false],
  [
    'digits in a list may be numbers',
    { madaCardBins: [440647] },
    () => ConfigHelper.getMadaCardBins(),
    ['440647'],
  ],
  [
    'names in a list count in any letter case',
    { marketPlaceVendorTypes: ['DROPSHIP'] },
    () => ['DropShip', 'other'].map(ConfigHelper.isMarketPlaceVendor),
    [true, false],
  ],
  [
    'a nested false stays, a missing entry takes its default',
    { apiPerformanceTrackerConfig: { includeNetworkInfo: false } },
    () => ConfigHelper.getAPIPerformanceTrackerConfig(),
    {
      isEnabled: false,
      trackAllTheAPIs: false,
      includeNetworkInfo: false,
      slowRequestThresholdMs: 5000,
      trackingEndpoints: {},
    },
  ],
  [
    "the entry for this phone's system, under the app's names",
    {
      enableOvantiVisibilityFlow: {
        android: { showEnrollWidgetForBasket: true },
        ios: { showLoyaltyState: true },
      },
    },
    () => ConfigHelper.getOvantiVisibilityConfig(),
    {
      shouldEnableFullFlow: false,
      showEnrollWidgetInBasket: true,
      showLoyaltyState: false,
    },
  ],
  [
    'performance tracking needs its main switch',
    { performancePlatformTracking: { android: { gaV4Enabled: true } } },
    () => ConfigHelper.getPerformanceTrackingConfig().gaV4Enabled,
    false,
  ],
  [
    'the tag manager is switched off on this system',
    { gtm: { isEnabled: { ios: true, android: false }, containerId: 'GTM-SHOP' } },
    () => ConfigHelper.getGtmContainerId(),
    '',
  ],
  [
    'the tag manager needs no switch',
    { gtm: { containerId: 'GTM-SHOP' } },
    () => ConfigHelper.getGtmContainerId(),
    'GTM-SHOP',
  ],
  [
    'a design that is off changes nothing',
    { designToken: { isEnabled: false, pdp: { colorVariantMode: 'Square' } } },
    () => ConfigHelper.fetchPDPBehaviour().colorVariantMode,
    'Circle',
  ],
  [
    'a design replaces defaults and may add settings',
    { designToken: { isEnabled: true, pdp: { productBadges: 'Below', swapDeliveryPromotion: true } } },
    () => {
      const { productBadges, colorVariantMode, swapDeliveryPromotion } = ConfigHelper.fetchPDPBehaviour();
      return [productBadges, colorVariantMode, swapDeliveryPromotion];
    },
    ['Below', 'Circle', true],
  ],
  [
    'search suggestions come from the index of the country',
    {
      isSearchQueryOptimisationEnabled: true,
      algolia: { querySuggestionIndex: 'all', territorySearchQuerySuggestionIndex: 'here' },
    },
    () => ConfigHelper.getAlgoliaConfig().querySuggestionIndex,
    'here',
  ],
  [
    'rails before the basket have their own template',
    { strands: { pwStrandsShow: 'true', preBasket1: 'one', templates: { customerTPL: 'usual' } } },
    () => ConfigHelper.getStrandsConfig().templates.customersViewed,
    { pdp: 'usual', preBasket: 'one' },
  ],
  [
    'a rail that is not configured has no title and no tabs',
    { vueConfig: { cart_RecoRails: { YML: { diplayTitle: { en: 'For you' }, displayTabs: true } } } },
    () => [
      ConfigHelper.getConfigVueRecoModelDetailsForSlot('YML', 'cart'),
      ConfigHelper.getConfigVueRecoModelDetailsForSlot('YML', 'pdp'),
      ConfigHelper.getConfigForVueTabs('YML', 'search'),
    ],
    ['For you', '', false],
  ],
  [
    'slots of the page for a search without results',
    { pageSlotOrder: { noSearchResultPage: ['a', 'b'] } },
    () => ConfigHelper.getNoSearchResultSlots(),
    ['zentoae-a', 'zentoae-b'],
  ],
  [
    'an error code that is a built-in of JavaScript has no text',
    { apiErrorMessages: {} },
    () => ConfigHelper.getApiErrorMessagesByError('constructor'),
    '',
  ],
  [
    'the error about an unsupported system names this phone’s',
    { apiErrorMessages: { QRTPlatformException: { en: 'Not for ' } } },
    () => ConfigHelper.getApiErrorMessagesByError('QRTPlatformException'),
    'Not for Android',
  ],
])('%s', (_, settings, read, answer) => {
  configuration.use(settings);
  expect(read()).toEqual(answer);
});

test('Strands is on in India only', async () => {
  expect(ConfigHelper.getStrandsConfig().isEnabled).toBe(false);
  await LocaleService.setLocale({ country: 'in' });
  expect(ConfigHelper.getStrandsConfig().isEnabled).toBe(true);
});

test('a record of texts is cached until the language changes', async () => {
  await I18nService.init();
  configuration.use({ freeShippingBarValues: { congrats: { en: 'Well done', ar: 'أحسنت' } } });
  const texts = ConfigHelper.getFreeShippingBarValues();
  expect(texts.congrats).toBe('Well done');
  expect(ConfigHelper.getFreeShippingBarValues()).toBe(texts);
  await I18nService.changeLanguage();
  expect(ConfigHelper.getFreeShippingBarValues().congrats).toBe('أحسنت');
  await I18nService.changeLanguage();
});

describe('whether a failure is withheld from product analytics', () => {
  test.each<[is: boolean, types: string[], event: object, apiNames?: string[], services?: string[]]>([
    [true, ['TrackAPIError'], failure({ apiName: 'hybris/carts/getCart' })],
    [true, [], { type: 'TrackAPIError' }],
    [false, [], failure({})],
    [true, [], failure({ apiName: 'hybris/getCart' })],
    [true, [], failure({ apiName: 'hybris/carts/v2/getCart' })],
    [true, [], failure({ apiName: 'hybris/carts/getCart' }), ['getCart']],
    [true, [], failure({ apiName: 'hybris/carts/getCart' }), [], ['carts']],
    [false, ['Other'], failure({ apiName: 'hybris/carts/getCart' }), ['carts'], ['getCart']],
    // Waiting for the bank's check of an order is no failure; only the Broadleaf root places orders so.
    [
      !isHybris,
      [],
      failure({
        path: '/checkout/parseSubcriptionResponse',
        failureType: 'PAYMENT_REQUIRES_3DS_VERIFICATION',
      }),
    ],
    [isHybris, ['TrackAPIError'], failure({ path: '/checkout/parseSubcriptionResponse' })],
  ])('%s: %j %j %j %j', (is, types, event, apiNames, services) => {
    expect(isPHEventDisallowed(types, event, apiNames, services)).toBe(is);
  });
});
