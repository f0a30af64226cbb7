import { type World, worldState } from '../../world';

type Settings = Record<string, unknown>;

/** Settings published while the sandbox runs. */
export const changesOf = worldState('published settings', (): Settings => ({}));

/** Few settings, as the app brings its own: what editors have changed since the last build. */
export const configurationDocument = (world: World, environment: string, country: string): Settings => ({
  lastChangedOn: '14-03-2025',
  searchPlaceholder: { en: 'Search products and brands', ar: 'ابحث عن المنتجات والعلامات' },
  globalMessages: {
    basket_usp: { en: 'Split your payment into 4, without interest', ar: 'قسّم دفعتك على 4 بدون فوائد' },
  },
  apiErrorMessages: {
    'voucher.not.found': { en: "We don't know this code. Please check it and try again." },
  },
  freeShippingMidThreshold: country === 'sa' ? 25 : 15,
  DeveloperOptions: { isSessionPerfTrackingEnabled: environment === 'uat' },
  ...changesOf(world),
});
