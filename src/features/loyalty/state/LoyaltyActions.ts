import type { RequestCallback } from '@/store/request';
import type { Member } from '../services/LoyaltyGatewayTypes';

const PREFIX = 'Loyalty/';

export const LoyaltyActionTypes = {
  LOYALTY: {
    FETCH: `${PREFIX}FETCH_LOYALTY`,
    FETCH_SUCCESS: `${PREFIX}FETCH_LOYALTY_SUCCESS`,
    FETCH_FAILURE: `${PREFIX}FETCH_LOYALTY_FAILURE`,
    REFRESH: `${PREFIX}REFRESH_LOYALTY`,
    RESET: `${PREFIX}RESET`,
    UPDATE_OVANTI_ONBOARD_STATUS: `${PREFIX}UPDATE_OVANTI_ONBOARD_STATUS`,
  },
  LINK_LOYALTY: {
    SAVE: `${PREFIX}LINK_LOYALTY_SAVE`,
    CLEAR: `${PREFIX}LINK_LOYALTY_CLEAR`,
    CLEAR_SUCCESS: `${PREFIX}LINK_LOYALTY_CLEAR_SUCESS`,
  },
} as const;

const { LOYALTY, LINK_LOYALTY } = LoyaltyActionTypes;

const bare = (type: string) => () => ({ type });
const carry =
  <Payload>(type: string) =>
  (payload: Payload) => ({ type, payload });
const failed = (type: string) => (error: string) => ({ type, error });

type Answered = { callback?: RequestCallback } | undefined;

export const LoyaltyActions = {
  getLoyalty: (payload?: Answered) => ({ type: LOYALTY.FETCH, payload }),
  getLoyaltySuccess: carry<Member>(LOYALTY.FETCH_SUCCESS),
  getLoyaltyFailure: failed(LOYALTY.FETCH_FAILURE),
  refreshLoyalty: bare(LOYALTY.REFRESH),
  resetLoyalty: bare(LOYALTY.RESET),
  updateOvantiOnboardStatus: bare(LOYALTY.UPDATE_OVANTI_ONBOARD_STATUS),
  saveLoyaltyToLink: carry<Member>(LINK_LOYALTY.SAVE),
  clearLoyaltyToLink: (payload?: Answered) => ({ type: LINK_LOYALTY.CLEAR, payload }),
  clearLoyaltyToLinkSuccess: carry<unknown>(LINK_LOYALTY.CLEAR_SUCCESS),
};
