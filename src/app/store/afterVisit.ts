import type { RootState } from './createStore';

/**
 * Slices that outlive a session, since most of them is the same for everybody. What isn't they give up themselves when
 * it ends.
 */
const STAYING: (keyof RootState)[] = [
  ...(['areaSelection', 'concept', 'home', 'network', 'notification', 'recommendations'] as const),
  ...(['search', 'storeLocator', 'visit'] as const),
];

/** What the store keeps when a shopper has left; every other slice begins anew. */
export const afterVisit = (state: RootState): Partial<RootState> =>
  Object.fromEntries(STAYING.map((slice) => [slice, state[slice]]));
