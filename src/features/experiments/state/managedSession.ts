import { createAction } from '@reduxjs/toolkit';

/** The engine's mark for shoppers that it has sent to the other search. It is reported back once. */
export const managedSession = {
  setBloomreachManagedSession: createAction<string>('Recommendations/SET_BLOOMREACH_MANAGED_SESSION'),
  setBloomreachManagedImpressionTracked: createAction<boolean>(
    'Recommendations/SET_BLOOMREACH_MANAGED_IMPRESSION_TRACKED',
  ),
};
