import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CommerceClient } from '@/api/CommerceClient';
import { apiReports } from '@/api/reportApiFailure';
import { configuration } from '@/config/configuration';
import { ConceptActions } from '@/features/concept/state/ConceptActions';
import { ConceptSelectors } from '@/features/concept/state/ConceptSelectors';
import { ProductDetail } from '@/models/ProductDetail';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { AnalyticsServiceHelper } from './services/AnalyticsServiceHelper';
import { reportApiCalls } from './services/reportApiCalls';
import { ga4 } from './trackers/ga4';

const eventsOfKind = (kind?: string) =>
  sandbox.shared.events.filter((event) => (kind ? event.kind === kind : event.kind !== 'performance'));
const payloads = (kind?: string) => eventsOfKind(kind).map(({ payload }) => payload);

/** Events arrive in their order: once a last one is there, so are all before it. */
async function arrival(): Promise<void> {
  AnalyticsServiceHelper.trackBannerViewed({ id: 'last' });
  const last = await vi.waitUntil(() => eventsOfKind('BannerViewed')[0], {
    interval: 5,
    timeout: 20_000,
  });
  sandbox.shared.events.splice(sandbox.shared.events.indexOf(last), 1);
}

let store: ReturnType<typeof startStore>;
beforeEach(() => {
  store = startStore();
  reportApiCalls();
});
afterEach(() => vi.restoreAllMocks());

test('a dead analytics service delays and breaks nothing', async () => {
  const service = sandbox.shared.settingsOf('events');
  Object.assign(service, { failure: 'error', delay: 2000 });
  AnalyticsServiceHelper.trackEvent({ event: 'lost' });
  AnalyticsServiceHelper.trackScreenName({ ga: 'lost' });
  const begin = Date.now();
  store.dispatch(ConceptActions.getDeliveryAndReturn());
  await vi.waitFor(() => expect(ConceptSelectors.getDeliveryAndReturn(store.getState())).not.toBeNull());
  expect(Date.now() - begin).toBeLessThan(2000);
  Object.assign(service, { failure: 'none', delay: 0 });
  await arrival();
});

const picture = 'https://pictures.example/1.jpg';
const product = { galleryImages: [{ images: [{ url: picture }] }] };
const line = { imageAsset: { contentUrl: 'of the line' }, primaryAsset: { contentUrl: 'of the product' } };

test.each([
  ['a search with results', () => AnalyticsServiceHelper.trackProductSearch('lamp', true), 'ProductSearch'],
  [
    'a list view of a product',
    () => AnalyticsServiceHelper.trackProductView({ product: {}, listName: 'Lamps' }),
    'ProductView',
    { previousScreenName: '', ...(isHybris && { promotion_id: ['Lamps'], promotion_name: ['Lamps'] }) },
  ],
  ['a removal without a line', () => AnalyticsServiceHelper.trackRemoveFromCart({ code: '1' }), undefined],
  [
    'a performance event without a value',
    () => AnalyticsServiceHelper.trackPerformanceEvents({ payload: { event: 'boot', eventLabel: '' } }),
    undefined,
  ],
  [
    'a device without an id',
    () => AnalyticsServiceHelper.trackBackendSupported({}),
    'BLCSupported',
    { deviceID: 'not available' },
  ],
  [
    'a custom event',
    () => AnalyticsServiceHelper.trackGa4CustomEvent('sort_clicked', { sort_type: 'price' }),
    'Ga4Event',
    { event: 'sort_clicked', eventData: { sort_type: 'price' } },
  ],
  [
    'a line removed from the basket',
    () =>
      AnalyticsServiceHelper.trackCdpCartUpdate({
        product: line,
        action: 'remove',
        isFromBasket: true,
        url: 'no',
      }),
    'CDP_CartUpdate',
    { url: 'of the line' },
  ],
  [
    'a line with more pieces',
    () => AnalyticsServiceHelper.trackCdpCartUpdate({ product: line, action: 'add', isFromBasket: true }),
    'CDP_CartUpdate',
    { url: 'of the product' },
  ],
] as [string, () => void, string | undefined, object?][])(
  'how %s is reported',
  async (_, report, kind, payload = {}) => {
    report();
    await arrival();
    expect(eventsOfKind()).toMatchObject(kind ? [{ kind, payload }] : []);
  },
);

test.runIf(isHybris)('a product view is reported with the first picture, if there is one', async () => {
  AnalyticsServiceHelper.trackProductView({ product });
  AnalyticsServiceHelper.trackProductView({ product: new ProductDetail() });
  await arrival();
  expect(payloads('ProductView')).toMatchObject([{ url: picture }, {}]);
  expect(payloads('ProductView')[1]).not.toHaveProperty('url');
});

test('requests are timed for the performance log, and failed ones reported without their content', async () => {
  const times = () => payloads('performance');
  await CommerceClient.get('v2/zentoae/en/concepts?token=quiet').catch(() => {});
  sandbox.shared.settingsOf(isHybris ? 'commerce' : 'broadleaf').failure = 'error';
  await CommerceClient.get('v2/zentoae/en/concepts').catch(() => {});
  await vi.waitFor(() => expect(times().at(-1)).toMatchObject({ httpCode: 500 }));
  expect(times().at(-1)).toMatchObject({
    reportingType: 'TIME_REPORT',
    endPoint: expect.stringMatching(/concepts$/),
    duration: expect.any(Number),
    conceptName: 'zento',
    userTerritory: 'ae',
  });
  await vi.waitFor(() =>
    expect(payloads('PostHogTrackAPIError').at(-1)).toMatchObject({
      apiError: { status: 500, errorTypes: ['InternalError'] },
    }),
  );

  const previousCount = times().length;
  configuration.use({ isApiResponseTrackingEnabled: false });
  await CommerceClient.get('v2/zentoae/en/concepts').catch(() => {});
  await arrival();
  expect(times().length > previousCount, 'one root has no switch for it').toBe(isHybris);
});

test.runIf(isHybris)('the last event before the app switches to the other root is still sent', async () => {
  AnalyticsServiceHelper.trackBannerViewed({ id: 'first' });
  await arrival();
  const trackEvent = vi.spyOn(ga4, 'trackEvent');
  await apiReports.send({ kind: 'unsupportedBackEnd', deviceID: 'phone-1' });
  expect(trackEvent.mock.calls.map(([{ type }]) => type)).toEqual(['HybrisUnSupported']);
});
