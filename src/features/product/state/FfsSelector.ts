import { type FfsState, initialFfsState } from './ffsReducer';

interface State {
  ffs?: FfsState;
}

const from =
  <Value>(read: (slice: FfsState) => Value) =>
  ({ ffs = initialFfsState }: State): Value =>
    read(ffs);

const ofPage = from((slice) => slice.ffsAvailableProducts);

/** What a store nearby can send at once. */
export const FfsSelector = {
  getFfsStoreInventory: ofPage,
  getFFSlable: ofPage,
  getFfsAvailableProductsPLP: from((slice) => slice.ffsAvailableProductsPLP),
  getPdpDeliveryPromiseGuestUser: from((slice) => slice.ffsPdpDeliveryPromise),
  getCartFfsProductIds: from((slice) => slice.ffsAvailableProductsCart),
  getFfsMyListAvailableProducts: from((slice) => slice.ffsAvailableProductsMyList),
};
