import { createSelector } from '@reduxjs/toolkit';
import { codeFinder } from '@/utils/productCodes';
import type { Listed } from '../models/Listed';
import type { FavouriteState } from './favouriteReducer';

interface State {
  favourite: FavouriteState;
}

const findFavourite = createSelector(({ favourite }: State) => favourite.marks.favourites, codeFinder);
const findListed = createSelector(({ favourite }: State) => favourite.marks.listed, codeFinder);
const findPressed = createSelector(
  ({ favourite }: State) => favourite.pressed,
  (pressed) => codeFinder(Object.keys(pressed)),
);

/** True if the back end has said that the product is a favourite. */
const isMarked = (state: State, { codes }: Listed): boolean => codes.some(findFavourite(state));

export const FavouriteSelector = {
  isMarked,
  getFavouriteProductsIds: ({ favourite }: State): readonly string[] => favourite.marks.favourites,
  /** The shopper's last press counts until the lists show it. */
  isFavourite: (state: State, product: Listed): boolean =>
    state.favourite.pressed[findPressed(state)(product.codes[0]) ?? '']?.isFavourite ??
    isMarked(state, product),
  isInAnyList: (state: State, { codes }: Listed): boolean => codes.some(findListed(state)),
  changesOfLists: ({ favourite }: State): number => favourite.changes,
};
