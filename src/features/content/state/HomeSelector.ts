/*
 * Reads the home part of the store. The delivery figures aren't stored: they are worked out from
 * the loaded shipping methods on each call, picked by method name.
 */
import {
  chargeBelowThreshold,
  freeDeliveryThreshold,
  ShippingMethodNames,
} from '@/features/cart/models/shippingBands';
import type { HomeState } from './homeReducer';

interface State {
  home: HomeState;
}

const { standard, concept } = ShippingMethodNames;

export const HomeSelector = {
  getSegmentVouchers: ({ home }: State) => home.segmentVouchers,

  // Delivery: prices, and the order value from which it is free
  getLargeItemThreshold: ({ home }: State) => freeDeliveryThreshold(home.shippingThreshold, concept),
  // With 10 from an order value of 0 and free delivery from 150, this gives 10. Before the methods
  // have loaded it gives 0.
  getParcelCharge: ({ home }: State) => chargeBelowThreshold(home.shippingThreshold, standard),
  getLargeItemCharge: ({ home }: State) => chargeBelowThreshold(home.shippingThreshold, concept),

  /** By page. */
  emptySlotMessages: ({ home }: State) => home.emptySlotMessages,
  productsToReview: ({ home }: State) => home.productsToReview,
};
