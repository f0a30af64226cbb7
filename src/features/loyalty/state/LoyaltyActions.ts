import { createAction } from '@reduxjs/toolkit';
import type { RequestCallback } from '@/store/request';
import { requestAction } from '@/store/requestAction';
import type { Member } from '../services/LoyaltyServiceTypes';

type Answered = { callback?: RequestCallback } | undefined;

const PREFIX = 'Loyalty/';

export const LoyaltyActions = {
  getLoyalty: requestAction<Answered, Member>(`${PREFIX}FETCH_LOYALTY`),
  loyaltyChanged: createAction(`${PREFIX}REFRESH_LOYALTY`),
  resetLoyalty: createAction(`${PREFIX}RESET`),
  updateOvantiOnboardStatus: createAction(`${PREFIX}UPDATE_OVANTI_ONBOARD_STATUS`),
  saveLoyaltyToLink: createAction<Member | null>(`${PREFIX}LINK_LOYALTY_SAVE`),
};
