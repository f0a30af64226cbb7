import type { UnknownAction } from '@reduxjs/toolkit';
import { CommonActions } from './CommonActions';

/**
 * Counts visits since the start of the app. A visit lasts from a guest's first press to the end of the session into
 * which the guest may have signed in. Renewed tokens change nothing.
 */
export const visitReducer = (visit = 1, action: UnknownAction): number =>
  CommonActions.resetUserState.match(action) ? visit + 1 : visit;

export const visitNumber = ({ visit }: { visit: number }): number => visit;
