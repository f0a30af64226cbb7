import { createAction } from '@reduxjs/toolkit';
import type { RequestResult } from '@/store/request';
import { requestAction } from '@/store/requestAction';
import type { OrderSource } from '../models/OrderSource';
import type { Costs, HelpTopics, ReturnsRecord } from './orderReducer';

interface OrderPayload {
  orderId: string;
  callback?: (answer: RequestResult) => void;
}

type Json = Record<string, unknown>;

export const OrderActions = {
  /** `source` is the service that holds the order, where it isn't the shop's own back end. */
  getOrderDetails: requestAction<OrderPayload & { source?: OrderSource }, Json>('Order/DETAILS'),
  getOrderReturnDetails: requestAction<OrderPayload, ReturnsRecord>('Order/RETURN_DETAILS'),
  /** Costs from the list of orders or from a confirmation, by order id. */
  costsRead: createAction<Costs>('Order/COSTS_READ'),
  /** Help topics by the state of an order. */
  helpTopicsRead: createAction<HelpTopics>('Order/HELP_TOPICS_READ'),
  /** The order as the back end tells it. */
  orderPlaced: createAction<Json | null>('Order/PLACED'),
};
