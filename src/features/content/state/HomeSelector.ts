import {
  chargeBelowThreshold,
  freeDeliveryThreshold,
  ShippingMethodNames,
} from '@/features/cart/models/shippingBands';
import { type HomeState, initialHomeState } from './homeReducer';

interface State {
  home?: unknown;
}

const from =
  <Value>(read: (slice: HomeState) => Value) =>
  ({ home }: State): Value =>
    read((home as HomeState | undefined) ?? initialHomeState);

const methods = from(({ shippingThreshold }) => shippingThreshold);
const { standard, concept } = ShippingMethodNames;

export const HomeSelector = {
  getSegmentVouchers: from(({ segmentVouchers }) => segmentVouchers),

  // Delivery: prices, and the order value from which it is free
  getLargeItemThreshold: (state: State) => freeDeliveryThreshold(methods(state), concept),
  getParcelCharge: (state: State) => chargeBelowThreshold(methods(state), standard),
  getLargeItemCharge: (state: State) => chargeBelowThreshold(methods(state), concept),

  /** By page. */
  emptySlotMessages: from(({ emptySlotMessages }) => emptySlotMessages),
  productsToReview: from(({ productsToReview }) => productsToReview),
};
