import { createAction } from '@reduxjs/toolkit';

/** By what the engine knows that it has sent this shopper to the other search; told back to it once. */
export const managedSession = {
  setBloomreachManagedSession: createAction<string>('Recommendations/SET_BLOOMREACH_MANAGED_SESSION'),
  setBloomreachMangedImpressionTracked: createAction<boolean>(
    'Recommendations/SET_BLOOMREACH_MANAGED_IMPRESSION_TRACKED',
  ),
};
