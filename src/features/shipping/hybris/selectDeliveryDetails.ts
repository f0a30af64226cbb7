/*
 * Reads the delivery data as raw JSON from the cart state and turns it into a ShippingDetails
 * model, through one memoized selector for each of the two sources.
 */
import { createSelector } from '@reduxjs/toolkit';
import { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { cartState, type State } from '@/features/cart/state/sharedCartSelector';
import { readModel } from '@/models/model';

/**
 * The model is built again only when the JSON's reference changes, so repeated reads give
 * components the same object. Missing JSON becomes null.
 */
const createDetailsSelector = (selectJson: (state: State) => unknown) =>
  createSelector(selectJson, (json) => (json ? readModel(ShippingDetails, json) : null));

const selectBasketDetails = createDetailsSelector((state) => cartState(state).shippingDetails);
const selectBuyNowDetails = createDetailsSelector((state) => cartState(state).buyNow?.qrtBillingPageData);

/** The delivery step's data about the basket, or about a single purchase beside it. */
export const selectDeliveryDetails = (state: State, isFromBasket: boolean): ShippingDetails | null =>
  isFromBasket ? selectBasketDetails(state) : selectBuyNowDetails(state);
