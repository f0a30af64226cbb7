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

/** True if the back end has said that the product is a favourite. */
const isMarked = (state: State, { codes }: Listed): boolean =>
  codes.some((code) => favourites(state).has(code));

export const FavouriteSelector = {
  isMarked,
  getFavouriteProductsIds: ({ favourite }: State): readonly string[] => favourite.marks.favourites,
  /** The shopper's last press counts until the lists show it. */
  isFavourite: (state: State, product: Listed): boolean =>
    state.favourite.pressed[product.codes[0]]?.isFavourite ?? isMarked(state, product),
  isInAnyList: (state: State, { codes }: Listed): boolean => codes.some((code) => listed(state).has(code)),
  changesOfLists: ({ favourite }: State): number => favourite.changes,
};
