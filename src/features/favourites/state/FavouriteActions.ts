import { createAction } from '@reduxjs/toolkit';
import type { ListMarks } from '../services/ListServiceTypes';

const PREFIX = 'favourite/';

export interface Press {
  codes: readonly string[];
  /** Presses are counted, so that an older one's outcome never undoes a newer one. */
  press: number;
}

export const FavouriteActions = {
  marksRead: createAction<Partial<ListMarks>>(`${PREFIX}MARKS_READ`),
  /** A heart shows its press at once. */
  pressed: createAction<Press & { isFavourite: boolean }>(`${PREFIX}PRESSED`),
  /** The back end has accepted the change, so it shows until the hearts are read again. */
  accepted: createAction<{ codes: readonly string[]; isFavourite: boolean }>(`${PREFIX}ACCEPTED`),
  /** The marks decide from now on. */
  settled: createAction<Press>(`${PREFIX}SETTLED`),
  /** Lists or their products have changed: open screens read them again. */
  listsChanged: createAction(`${PREFIX}LISTS_CHANGED`),
};
