import { createAction } from '@reduxjs/toolkit';

const action = <Payload>(name: string) => createAction<Payload>(`Product/${name}`);

/** An opened product, by its code, or by its sku where needed. */
export type StackEntry = string | { skuId: string };

export const ProductActions = {
  reviewVoted: action<{ id: string; isUseful: boolean }>('UPDATE_REVIEW_USEFULNESS'),

  /** Products that were opened from one another are a stack. */
  startStack: action<StackEntry>('ADD_STACK'),
  addToNewestStack: action<StackEntry>('ADD_ON_FORWARD_STACK'),
  setStacks: action<StackEntry[][]>('SET_FORWARD_STACKS'),
};
