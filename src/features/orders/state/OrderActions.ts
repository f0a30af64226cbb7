import { createAction } from '@reduxjs/toolkit';
import { requestAction } from '@/store/requestAction';
import type { OrderSource } from '../models/OrderSource';
import type { DeliveryRating } from '../ratings/RatingTypes';
import { returnActions, type WithCallback } from '../returns/returnActions';
import type { HelpTopics } from './orderReducer';

interface GetOrderDetails extends WithCallback {
  orderId: string;
  /** The service that holds the order, where it isn't the shop's own back end. */
  source?: OrderSource;
}

type Json = Record<string, unknown>;

export const OrderActions = {
  ...returnActions,
  getOrderDetails: requestAction<GetOrderDetails, Json>('Order/DETAILS'),
  /** Help topics by the state of an order. */
  helpTopicsRead: createAction<HelpTopics>('Order/HELP_TOPICS_READ'),
  submitNPSDetails: createAction<WithCallback & { details: DeliveryRating }>('Order/NPS_RATING_SUBMIT'),
  /** The order as the back end tells it. */
  orderPlaced: createAction<Json | null>('Order/PLACED'),
};
