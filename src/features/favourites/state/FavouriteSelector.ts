import { createSelector } from '@reduxjs/toolkit';
import type { Listed } from '../models/Listed';
import type { FavouriteState } from './favouriteReducer';

interface State {
  favourite: FavouriteState;
}

const favourites = createSelector(
  ({ favourite }: State) => favourite.marks.favourites,
  (codes) => new Set(codes),
);
const listed = createSelector(
  ({ favourite }: State) => favourite.marks.listed,
  (codes) => new Set(codes),
);

export const FavouriteSelector = {
  getFavouriteProductsIds: ({ favourite }: State): readonly string[] => favourite.marks.favourites,
  /** The shopper's last press counts until the back end has answered. */
  isFavourite: (state: State, { codes }: Listed): boolean =>
    state.favourite.pressed[codes[0]]?.isFavourite ?? codes.some((code) => favourites(state).has(code)),
  isInAnyList: (state: State, { codes }: Listed): boolean => codes.some((code) => listed(state).has(code)),
  changesOfLists: ({ favourite }: State): number => favourite.changes,
};
