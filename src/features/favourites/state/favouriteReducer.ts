import { createReducer } from '@reduxjs/toolkit';
import { codeFinder } from '@/utils/productCodes';
import type { ListMarks } from '../services/ListServiceTypes';
import { FavouriteActions } from './FavouriteActions';

export interface FavouriteState {
  marks: ListMarks;
  /** Hearts that were pressed, until the lists show it; by code. */
  pressed: Record<string, { press: number; isFavourite: boolean }>;
  /** Grows with each change of a list. */
  changes: number;
}

const initialFavouriteState: FavouriteState = {
  marks: { favourites: [], listed: [] },
  pressed: {},
  changes: 0,
};

export const favouriteReducer = createReducer(initialFavouriteState, (builder) => {
  builder
    .addCase(FavouriteActions.marksRead, ({ marks }, { payload }) => void Object.assign(marks, payload))
    .addCase(FavouriteActions.pressed, ({ pressed }, { payload: { codes, press, isFavourite } }) => {
      for (const code of codes) pressed[code] = { press, isFavourite };
    })
    .addCase(FavouriteActions.accepted, ({ marks }, { payload: { codes, isFavourite } }) => {
      const findCode = codeFinder(codes);
      const otherFavourites = marks.favourites.filter(([code]) => !findCode(code));
      marks.favourites = isFavourite ? [[...codes], ...otherFavourites] : otherFavourites;
    })
    .addCase(FavouriteActions.settled, ({ pressed }, { payload: { codes, press } }) => {
      for (const code of codes) if (pressed[code]?.press === press) delete pressed[code];
    })
    .addCase(FavouriteActions.listsChanged, (state) => {
      state.changes += 1;
    });
});
