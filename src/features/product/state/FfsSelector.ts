import { type FfsState, initialFfsState } from './ffsReducer';

interface State {
  ffs?: FfsState;
}

export const FfsSelector = {
  getCartFfsProductIds: ({ ffs = initialFfsState }: State) => ffs.ffsAvailableProductsCart,
};
