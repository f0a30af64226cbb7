import type { UnknownAction } from '@reduxjs/toolkit';
import { CommonActionTypes } from './CommonActions';

/**
 * Which visit since the start of the app it is. One lasts from a guest's first press to the end of the session into
 * which the guest may have signed in; a renewed token changes nothing.
 */
export const visitReducer = (visit = 1, { type }: UnknownAction): number =>
  type === CommonActionTypes.RESET_USER_STATE ? visit + 1 : visit;

export const visitNumber = ({ visit }: { visit: number }): number => visit;
