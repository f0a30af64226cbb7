import { initialOrderState, type OrderState } from './orderReducer';

interface State {
  order?: unknown;
}

const orderOf = ({ order }: State): OrderState => (order as OrderState | undefined) ?? initialOrderState;

export const OrderSelector = {
  getPlaceOrderLoading: (state: State): boolean => orderOf(state).isPlacing,
  /** As the back end told it. */
  getPlacedOrder: (state: State) => orderOf(state).placed,
  /** Articles that the last refused order named as gone. */
  getOutOfStockProducts: (state: State): readonly string[] => orderOf(state).refusal?.outOfStock ?? [],
};
