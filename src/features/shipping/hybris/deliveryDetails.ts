import { createSelector } from '@reduxjs/toolkit';
import { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { cartStateOf, type State } from '@/features/cart/state/sharedCartSelector';
import { ObjectMapper } from '@/models/ObjectMapper';

const selectDetails = (read: (state: State) => unknown) =>
  createSelector(read, (json) => (json ? ObjectMapper.deserialize(ShippingDetails, json) : null));

const basketDetails = selectDetails((state) => cartStateOf(state).shippingDetails);
const buyNowDetails = selectDetails((state) => cartStateOf(state).buyNow?.qrtBillingPageData);

/** The delivery step's data about the basket, or about a single purchase beside it. */
export const getDeliveryDetails = (state: State, isFromBasket: boolean): ShippingDetails | null =>
  isFromBasket ? basketDetails(state) : buyNowDetails(state);
