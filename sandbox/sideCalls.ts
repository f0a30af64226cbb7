import { choice } from './service';
import type { Failure, World } from './world';

/**
 * Calls that the app can do without, by part of their address, and how they fail in tests: no page may need one. A test
 * about such a call says so: `need('reviews')`, a journey `need(page, 'reviews')`. "npm start" has them all.
 */
const table = {
  departments: [/-DepartmentListing$/, 'error'],
  contentAboveListings: [/-clpmeta$/, 'null'],
  advertisements: [/-retailmediaads$/, 'empty'],
  messages: [/-(emptymessages|pdpmessages)$/, 'error'],
  contactPage: [/-contactus$/, 'error'],
  trendingSearches: [/-trendingsearch$/, 'null'],
  merchandise: [/\/categories\/merchandisable$/, 'error'],
  categoryLook: [/\/categories\/[^/]+\/info$/, 'error'],
  sizeMapping: [/\/(facet-mapping\/[^/]+|size-facet-mappings)$/, 'error'],
  experiments: [/\/monetate\/.+\/decide\//, 'error'],
  recommendations: [/\/(vue\/recommendations|strands\/api2\/recs\/.+|recentlyViewedProducts)$/, 'error'],
  reviews: [/^GET .+\/products\/[^/]+\/(reviews|ratings|summary)$/, 'error'],
  references: [/\/products\/[^/]+\/references$/, 'error'],
  features: [/\/products\/[^/]+\/features$/, 'html'],
  makersPage: [/\/richContent\//, 'error'],
  earnings: [/\/products\/[^/]+\/(earnings|ovantiEarnings)$/, 'error'],
  offers: [/\/offers\/marketing-messages$/, 'error'],
  gifts: [/\/free-gifts\/[^/]+$/, 'error'],
  cashback: [/\/cashback\/[^/]+$/, 'error'],
  ratingReasons: [/^GET .+\/(nps|order-operations\/ratings)$/, 'error'],
  orderReviews: [/^GET .+\/(orderreviews|customers\/[^/]+\/reviews)$/, 'error'],
  helpTopics: [/\/help\/topics$/, 'error'],
  storeBrands: [/\/store-?[pP]urchases\/(concepts|brands)$/, 'error'],
  banks: [/\/emi\/partnerBanks$/, 'error'],
  deliveryEstimates: [
    /\/(deliveryestimate\/[^/]+|deliveryEstimate|samedayDeliveryMessage|areas\/[^/]+\/estimate)$/,
    'error',
  ],
  deliveryCharges: [/\/(activedeliveryzones|shipping-thresholds)$/, 'error'],
  zones: [/\/areaAndRegion$/, 'error'],
  liveStock: [/\/(stock\/sse|svc\/stock\/availability)$/, 'error'],
  map: [/\/svc\/maps\//, 'error'],
} satisfies Record<string, [address: RegExp, failure: Failure]>;

export type SideCall = keyof typeof table;

const sideCalls = Object.entries(table) as [SideCall, [RegExp, Failure]][];

/** Tests name those that answer. */
const answering = process.env.SIDE_CALLS?.split(',') ?? Object.keys(table);

export const sideCallSwitches = sideCalls.map(([name]) => ({
  ...choice(name, `Answers: ${name}`, ...(answering.includes(name) ? ['on', 'off'] : ['off', 'on'])),
  group: 'Calls that the app can do without',
}));

/**
 * How a call fails, by its method and path, if it is a side call that fails for this visitor. A service whose switches
 * were set answers: the test is about it.
 */
export function failingSideCall(
  world: World,
  service: string,
  call: string,
): { delay: number; failure: Failure } | undefined {
  const { switches } = world.settingsOf('commerce');
  if (service !== 'commerce' && Object.keys(world.settingsOf(service).switches).length > 0) return undefined;
  const found = sideCalls.find(
    ([name, [address]], at) =>
      address.test(call) && (switches[name] ?? sideCallSwitches[at].options[0]) === 'off',
  );
  return found && { delay: 0, failure: found[1][1] };
}
