import { PerfAPIBreakPoints as Call, PagePerfBreakPoints as Page } from '@/utils/performance/breakPoints';

interface ApiDependency {
  breakpointIds: readonly string[];
  /** Calls that wait for each other add up; of those side by side the longest counts. */
  type: 'parallel' | 'sequential';
}

const sequential = (...breakpointIds: string[]): ApiDependency => ({ breakpointIds, type: 'sequential' });
const parallel = (...breakpointIds: string[]): ApiDependency => ({ breakpointIds, type: 'parallel' });

/** Pages that are reported, with the calls that each waits for. */
const REPORTED: Partial<Record<string, ApiDependency[]>> = {
  [Page.APP_LAUNCH_TO_COUNTRY_SELECTION]: [],
  [Call.BUNDLE_STARTUP_TIME]: [],
  [Page.APP_LAUNCH_TO_HOME]: [parallel(Call.API_DEPARTMENT_LIST, Call.API_DEPARTMENT_CONTENT)],
  [Page.HOME_TO_PLP]: [sequential(Call.API_ALGOLIA_CATEGORY_CALL, Call.API_ALGOLIA_PRODUCT_CALL)],
  [Page.HOME_TO_PLP_BLR]: [sequential(Call.API_BLOOMREACH_PRODUCT_CALL)],
  [Page.PLP_TO_PDP]: [sequential(Call.API_GET_PRODUCT_BY_SKU, Call.API_GET_PRODUCT_BY_ID)],
  [Page.BASKET_PAGE_LOAD]: [sequential(Call.API_GET_CART)],
  [Page.BASKET_TO_SHIPPING]: [sequential(Call.API_GET_SHIPPING_DETAILS)],
  [Page.SHIPPING_TO_PAYMENT]: [],
};

type Times = Partial<Record<string, readonly number[]>>;

/** Splits a page's loading time into back end and phone. */
export function timesOfPage(dependencies: readonly ApiDependency[], responseTimes: Times, total: number) {
  const longest = (id: string) => Math.max(0, ...(responseTimes[id] ?? []));
  const waitingTime = dependencies.reduce((sum, { breakpointIds, type }) => {
    const times = breakpointIds.map(longest);
    return sum + (type === 'parallel' ? Math.max(0, ...times) : times.reduce((all, time) => all + time, 0));
  }, 0);
  // Calls of another page were measured too.
  if (waitingTime > total) return undefined;
  return { totalResponseTimes: waitingTime, totalClientProcessingTime: total - waitingTime };
}

/** The trace from shipping to payment has the delivery mode after its name. */
const pageNameOf = (name: string): string => name.split('-')[0];

/** Calls that the page waits for. */
export const callsOf = (name: string): readonly string[] =>
  (REPORTED[pageNameOf(name)] ?? []).flatMap(({ breakpointIds }) => breakpointIds);

const MOST_REPORTS = 10;
const reportCounts: Partial<Record<string, number>> = {};

/** The report of a loaded page. Only the first few of each page are sent until the app ends. */
export function reportOf(name: string, total: number, responseTimes: Times): object | undefined {
  const page = pageNameOf(name);
  const dependencies = REPORTED[page];
  const count = reportCounts[page] ?? 0;
  const times = dependencies && count < MOST_REPORTS && timesOfPage(dependencies, responseTimes, total);
  if (!times) return undefined;
  reportCounts[page] = count + 1;
  return { breakPointId: page, totalLoadTimeInMs: total, timeStamp: Date.now(), responseData: times };
}
