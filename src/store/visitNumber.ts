import type { UnknownAction } from '@reduxjs/toolkit';
import { CommonActions } from './CommonActions';

/**
 * Counts visits since the start of the app. A visit ends with a session, so a guest who signs in stays in the same one.
 * Renewed tokens change nothing.
 */
export const visitReducer = (visit = 1, action: UnknownAction): number =>
  CommonActions.resetUserState.match(action) ? visit + 1 : visit;

export const visitNumber = ({ visit }: { visit: number }): number => visit;
