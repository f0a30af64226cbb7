const PREFIX = 'Order/';

const request = (group: string) => ({
  FETCH: `${PREFIX}${group}/FETCH`,
  SUCCESS: `${PREFIX}${group}/SUCCESS`,
  FAILURE: `${PREFIX}${group}/FAILURE`,
});

export const OrderActionTypes = {
  PLACE_ORDER: request('PLACE_ORDER'),
  ORDER_DETAILS: request('ORDER_DETAILS'),
  RATING_CATEGORIES: request('RATING_CATEGORIES'),
  NPS_RATING_SUBMIT: request('NPS_RATING_SUBMIT'),
} as const;
