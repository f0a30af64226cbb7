import type { RootState } from './createStore';

/** Slices that outlive a session, because most of their data is public. They remove the rest themselves. */
const STAYING: (keyof RootState)[] = [
  'areaSelection',
  'concept',
  'home',
  'network',
  'notification',
  'recommendations',
  'search',
  'visit',
];

/** Slices that stay when a shopper leaves. All others start again. */
export const afterVisit = (state: RootState): Partial<RootState> =>
  Object.fromEntries(STAYING.map((slice) => [slice, state[slice]]));
