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
    'Monetate counts as on by the text alone',
    { monetate: { isMonetateEnabled: true, isOfferStripEnabled: true } },
    () => [ConfigHelper.getMonetateConfig().isEnabled, ConfigHelper.getMonetateConfig().isOfferStripEnabled],
    [false, true],
  ],
  ['a switch written as a text', { isMoreEnabled: 'false' }, () => ConfigHelper.isMoreEnabled(), false],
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
    "the phone's own entry, with stored names",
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
    'performance figures are off as a whole',
    { performancePlatformTracking: { android: { gaV4Enabled: true } } },
    () => ConfigHelper.getPerformanceTrackingConfig().gaV4Enabled,
    false,
  ],
  [
    'a design that is off changes nothing',
    { designToken: { isEnabled: false, pdp: { colorVariantMode: 'Square' } } },
    () => ConfigHelper.fetchPDPBehaviour().colorVariantMode,
    'Circle',
  ],
  [
    'a design lies over the defaults and may add to them',
    { designToken: { isEnabled: true, pdp: { productBadges: 'Below', PDPNavBarTransparentBg: 'plane' } } },
    () => {
      const { productBadges, colorVariantMode, PDPNavBarTransparentBg } = ConfigHelper.fetchPDPBehaviour();
      return [productBadges, colorVariantMode, PDPNavBarTransparentBg];
    },
    ['Below', 'Circle', 'plane'],
  ],
  [
    'search suggestions of the territory',
    {
      isSearchQueryOptimisationEnabled: true,
      algolia: { querySuggestionIndex: 'all', territorySearchQuerySuggestionIndex: 'here' },
    },
    () => ConfigHelper.getAlgoliaConfig().querySuggestionIndex,
    'here',
  ],
  [
    'templates before the basket',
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
    'slots of the page without results',
    { pageSlotOrder: { noSearchResultPage: ['a', 'b'] } },
    () => ConfigHelper.getNoSearchResultSlots(),
    ['zentoae-a', 'zentoae-b'],
  ],
  [
    'a code that names a part of every object has no text',
    { apiErrorMessages: {} },
    () => ConfigHelper.getApiErrorMessagesByError('constructor'),
    '',
  ],
  [
    'a code that another system takes names the one of this phone',
    { apiErrorMessages: { QRTPlatformException: { en: 'Not for ' } } },
    () => ConfigHelper.getApiErrorMessagesByError('QRTPlatformException'),
    'Not for Android',
  ],
])('%s', (_, settings, read, answer) => {
  configuration.use(settings);
  expect(read()).toEqual(answer);
});

test('Strands serves India alone', async () => {
  expect(ConfigHelper.getStrandsConfig().isEnabled).toBe(false);
  await LocaleService.setLocale({ country: 'in' });
  expect(ConfigHelper.getStrandsConfig().isEnabled).toBe(true);
});

test('a record is made once, and anew in the other language', async () => {
  await I18nService.init();
  configuration.use({ freeShippingBarValues: { congrats: { en: 'Well done', ar: 'أحسنت' } } });
  const texts = ConfigHelper.getFreeShippingBarValues();
  expect(texts.congrats).toBe('Well done');
  expect(ConfigHelper.getFreeShippingBarValues()).toBe(texts);
  await I18nService.changeLanguage();
  expect(ConfigHelper.getFreeShippingBarValues().congrats).toBe('أحسنت');
  await I18nService.changeLanguage();
});

describe('a failure is withheld from product analytics', () => {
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
