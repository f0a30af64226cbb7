import type { OrderSource } from '../models/OrderSource';
import type { DeliveryRating } from '../ratings/RatingTypes';
import { returnActions } from '../returns/returnActions';
import { OrderActionTypes as Types } from './OrderActionTypes';
import type { HelpTopics } from './orderReducer';

export interface GetOrderDetails {
  orderId: string;
  /** The service that holds the order, where it isn't the shop's own back end. */
  source?: OrderSource;
  onCallback?: (answer: { status: boolean; message: string }) => void;
}

export interface SubmitRating {
  details: DeliveryRating;
  onCallback?: (answer: { status: boolean; message: string }) => void;
}

export const OrderActions = {
  ...returnActions,

  getOrderDetails: (payload: GetOrderDetails) => ({ type: Types.ORDER_DETAILS.FETCH, payload }),
  getOrderDetailsSuccess: (payload: Record<string, unknown>) => ({
    type: Types.ORDER_DETAILS.SUCCESS,
    payload,
  }),
  getOrderDetailsFailure: (payload: string) => ({ type: Types.ORDER_DETAILS.FAILURE, payload }),

  /** The reasons that a shopper can give for a score, of one kind of survey. */
  getRatingCategories: (payload: { type?: string }) => ({ type: Types.RATING_CATEGORIES.FETCH, payload }),
  getRatingCategoriesSuccess: (payload: Record<string, unknown>) => ({
    type: Types.RATING_CATEGORIES.SUCCESS,
    payload,
  }),
  /** Asks for help topics that fit the orders' states. */
  getNeedHelpFAQ: (payload: HelpTopics) => ({ type: Types.NEED_HELP_FAQ.SUCCESS, payload }),

  submitNPSDetails: (payload: SubmitRating) => ({ type: Types.NPS_RATING_SUBMIT.FETCH, payload }),

  /** The order as the back end tells it. */
  placeOrderSuccess: (payload: Record<string, unknown> | null) => ({
    type: Types.PLACE_ORDER.SUCCESS,
    payload,
  }),
};
