import type { RootState } from './createStore';

/**
 * Slices that outlive a session, since most of them is the same for everybody. What isn't they give up themselves when
 * it ends.
 */
const STAYING: (keyof RootState)[] = [
  ...(['areaSelection', 'concept', 'home', 'network', 'notification', 'recommendations'] as const),
  ...(['search', 'storeLocator', 'visit'] as const),
];

/** Slices that stay when a shopper leaves. All others start again. */
export const afterVisit = (state: RootState): Partial<RootState> =>
  Object.fromEntries(STAYING.map((slice) => [slice, state[slice]]));
