/*
 * Checks that social proof comes out in one form, however the engine words it. The raw actions
 * pass through readModel first, as that is where types are converted.
 */
import { expect, test } from 'vitest';
import { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { ActionTypes } from '@/features/experiments/vocabulary';
import { readModel } from '@/models/model';
import { proofOf } from './proofOf';

test('other shoppers’ interest belongs to its product, also if ids come as numbers and figures as texts', () => {
  const socialProofData = {
    proofType: 'cart',
    lookbackMinutes: '90',
    products: [{ productId: 74750630, count: '3' }],
  };
  // Has no period, which must come out as -1.
  const single = { productId: '6', count: 4, proofType: 'view' };
  const actions = [
    { actionType: ActionTypes.SOCIAL_PROOFING_DATA, socialProofData },
    { actionType: ActionTypes.SOCIAL_PROOFING_DATA },
    { actionType: ActionTypes.SOCIAL_PROOFING_DATA, productId: '5', count: 12, proofType: 'purchase' },
    { actionType: ActionTypes.SOCIAL_PROOFING_DATA, socialProofData: single },
  ];
  // Four actions give three entries, because the second has no data. The third carries its fields
  // directly on the action.
  expect(proofOf(readModel(MonetateResponse, { actions }))).toEqual([
    { productId: '74750630', count: 3, proofType: 'cart', lookbackMinutes: 90 },
    { productId: '5', count: 12, proofType: 'purchase', lookbackMinutes: -1 },
    { ...single, lookbackMinutes: -1 },
  ]);
});
