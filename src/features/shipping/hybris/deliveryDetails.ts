import { createSelector } from '@reduxjs/toolkit';
import { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { cartState, type State } from '@/features/cart/state/sharedCartSelector';
import { ObjectMapper } from '@/models/ObjectMapper';

const selectDetails = (read: (state: State) => unknown) =>
  createSelector(read, (json) => (json ? ObjectMapper.deserialize(ShippingDetails, json) : null));

const basketDetails = selectDetails((state) => cartState(state).shippingDetails);
const buyNowDetails = selectDetails((state) => cartState(state).buyNow?.qrtBillingPageData);

/** The delivery step's data about the basket, or about a single purchase beside it. */
export const getDeliveryDetails = (state: State, isFromBasket: boolean): ShippingDetails | null =>
  isFromBasket ? basketDetails(state) : buyNowDetails(state);
