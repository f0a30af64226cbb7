import { createAction } from '@reduxjs/toolkit';
import type { Area } from '../models/Area';

export const AreaSelectionActions = {
  saveDateOfLocationPrompt: createAction<string | undefined>('AreaSelection/SET_lastDateOfLocationPrompt'),
  /** All that belongs to one choice at once, so that no screen sees half of it. */
  areaChosen: createAction('AreaSelection/CHOSEN', (area: Area, addressId = '') => ({
    payload: { area, addressId },
  })),
};
