const PREFIX = 'Order/';

const request = (group: string) => ({
  FETCH: `${PREFIX}${group}/FETCH`,
  SUCCESS: `${PREFIX}${group}/SUCCESS`,
  FAILURE: `${PREFIX}${group}/FAILURE`,
});

export const OrderActionTypes = {
  PLACE_ORDER: request('PLACE_ORDER'),
  ORDER_DETAILS: request('ORDER_DETAILS'),
  ORDER_RETURN_DETAILS: request('ORDER_RETURN_DETAILS'),
  CANCEL_RETURN_DETAILS: request('CANCEL_RETURN_DETAILS'),
  ORDER_REFUND_OPTIONS: request('ORDER_REFUND_OPTIONS'),
  CREATE_CANCEL_RETURN: request('CREATE_CANCEL_RETURN'),
  ORDER_CASHBACK: request('ORDER_CASHBACK'),
  RATING_CATEGORIES: request('RATING_CATEGORIES'),
  NPS_RATING_SUBMIT: request('NPS_RATING_SUBMIT'),
  NEED_HELP_FAQ: request('NEED_HELP_FAQ'),
} as const;
