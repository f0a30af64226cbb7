import { createSelector } from '@reduxjs/toolkit';
import { codeFinder } from '@/utils/productCodes';
import type { Listed } from '../models/Listed';
import type { FavouriteState } from './favouriteReducer';

interface State {
  favourite: FavouriteState;
}

const getFavourites = ({ favourite }: State) => favourite.marks.favourites;
const findFavourite = createSelector(getFavourites, (favourites) =>
  codeFinder(favourites.map(([code]) => code)),
);
const findListed = createSelector(({ favourite }: State) => favourite.marks.listed, codeFinder);
const findPressed = createSelector(
  ({ favourite }: State) => favourite.pressed,
  (pressed) => codeFinder(Object.keys(pressed)),
);

export const FavouriteSelector = {
  getFavourites,
  /** The shopper's press counts until the back end has answered. */
  isFavourite: (state: State, { codes }: Listed): boolean =>
    state.favourite.pressed[findPressed(state)(codes[0]) ?? '']?.isFavourite ??
    codes.some(findFavourite(state)),
  /** The favourites are a list, too. */
  isInAnyList: (state: State, product: Listed): boolean =>
    FavouriteSelector.isFavourite(state, product) || product.codes.some(findListed(state)),
  changesOfLists: ({ favourite }: State): number => favourite.changes,
};
