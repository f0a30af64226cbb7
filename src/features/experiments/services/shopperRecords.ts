/*
 * Reports to the personalisation engine what a shopper sees and presses. Page events and the
 * checkout press pass through one shared burst, held in `currentBurst`, which gathers their names
 * for a second and sends them in a single click event. Recommendation presses are looked up in
 * `PRESSES` instead and, like endcap events and the card number, go out as reports of their own
 * without that wait.
 */
import { pause } from '@/platform/pause';
import { ClickEvents, PageTypeEvents, RecommendationTypes } from '../vocabulary';
import { customerNow, reportToEngine } from './askEngine';
import { variable } from './customVariables';
import { type Endcap, type EngineEvent, engineEvents } from './engineEvents';

const { getCustomVariablesEvent, getMonetatePageClickEvent, getUserAgentEvent } = engineEvents;

interface Press {
  /** Parts of a press's name. */
  names: string[];
  /**
   * Sent as the `recommendation` custom variable; without it the list of custom variables is
   * empty.
   */
  kind?: string;
  /**
   * Without it the press is reported with no page click event.
   */
  event?: string;
}

const { YOU_MAY_LIKE_EVENT, CUSTOMERS_ALSO_VIEWED_EVENT, MODULARLOOK_PRODUCT_CLICK } = PageTypeEvents;
const { ADD_ALL_PRODUCTS_CTA_PDP, LOAD_MORE_IN_MODULAR_PDP, LOAD_MORE_IN_HYBRID_PDP } = ClickEvents;
const { YOU_MAY_ALSO_LIKE, CUSTOMERS_ALSO_VIEWED, SIMPLIFIED_AREA_SELECTOR } = RecommendationTypes;

const AREA_PRESSES = [
  'SIMPLIFIED_AREA_SELECTOR_SELECT_CITY',
  'SIMPLIFIED_AREA_SELECTOR_SELECT_AREA',
  'SIMPLIFIED_AREA_SELECTOR_ADD_ADDRESS',
  'SIMPLIFIED_AREA_SELECTOR_UPDATE_ADDRESS',
] as const;

/** The first that fits decides. */
const PRESSES: Press[] = [
  { names: ['You'], kind: YOU_MAY_ALSO_LIKE, event: YOU_MAY_LIKE_EVENT },
  { names: [YOU_MAY_LIKE_EVENT], kind: YOU_MAY_LIKE_EVENT, event: YOU_MAY_LIKE_EVENT },
  { names: [MODULARLOOK_PRODUCT_CLICK], kind: MODULARLOOK_PRODUCT_CLICK },
  { names: [ADD_ALL_PRODUCTS_CTA_PDP, LOAD_MORE_IN_MODULAR_PDP, LOAD_MORE_IN_HYBRID_PDP] },
  { names: ['Customers'], kind: CUSTOMERS_ALSO_VIEWED, event: CUSTOMERS_ALSO_VIEWED_EVENT },
  ...AREA_PRESSES.map((name) => ({
    names: [ClickEvents[name]],
    kind: SIMPLIFIED_AREA_SELECTOR,
    event: PageTypeEvents[name],
  })),
];

function pressEvents(name: string): EngineEvent[] {
  // Matches by case-sensitive substring in table order, so a name with both 'You' and 'Customers'
  // in it takes the 'You' row. A broad part placed early hides the rows after it.
  const press = PRESSES.find(({ names }) => names.some((part) => name.includes(part)));
  if (!press) return [];
  const { kind, event } = press;
  return [
    getUserAgentEvent(),
    getCustomVariablesEvent(kind ? [variable('recommendation', kind)] : []),
    ...(event ? [getMonetatePageClickEvent(event)] : []),
  ];
}

/** Milliseconds in which page events are collected: one press or page often causes several. */
const BURST_MS = 1000;

interface Burst {
  shopper: ReturnType<typeof customerNow>;
  names: string[];
  report: Promise<void>;
}

let currentBurst: Burst | undefined;

/** Events of one shopper that come close together are sent together. */
function recordPageEvent(name: string): Promise<void> {
  const shopper = customerNow();
  // A different shopper starts a new burst, so that names are never reported together with another
  // shopper's.
  if (currentBurst && currentBurst.shopper === shopper) {
    currentBurst.names.push(name);
    return currentBurst.report;
  }
  // The callback below and `currentBurst` share this array, so names pushed during the pause still
  // reach the report.
  const names = [name];
  const report = reportToEngine(async () => {
    await pause(BURST_MS);
    // Closes the burst before its names are read, so a later event opens a new one instead of
    // joining a list that has already been sent. Comparing `names` spares a burst that another
    // shopper has begun meanwhile. With a pause from 0 to 1000 ms, events at 0 and 400 go together
    // and one at 1200 starts afresh.
    if (currentBurst?.names === names) currentBurst = undefined;
    return [getUserAgentEvent(), getCustomVariablesEvent(), getMonetatePageClickEvent(...names)];
  });
  currentBurst = { shopper, names, report };
  return report;
}

/** Facts about the shopper. They ask for no decision. */
export const shopperRecords = {
  sendABTestingEvent: recordPageEvent,
  sendCheckoutClickEvent: () => recordPageEvent(ClickEvents.CTC_CLICK),
  sendRecommendationClickEvent: (name: string) => reportToEngine(() => pressEvents(name)),
  sendEndcapImpressions: (endcap: Endcap) =>
    reportToEngine(() => [engineEvents.getMonetateEndCapImpressionEvent(endcap)]),
  sendEndcapClicks: (endcap: Endcap) => reportToEngine(() => [engineEvents.getEndcapClickEvent(endcap)]),
  /** Not awaited, so that it doesn't delay the loading of the profile. */
  async sendOvantiIdToMonetateEngine(cardNumber: string): Promise<void> {
    reportToEngine(() => [getUserAgentEvent(), getCustomVariablesEvent([variable('ovantiId', cardNumber)])]);
  },
};
