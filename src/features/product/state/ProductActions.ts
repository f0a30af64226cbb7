import { createAction } from '@reduxjs/toolkit';

const action = <Payload>(name: string) => createAction<Payload>(`Product/${name}`);

/** An opened product, by its code, or by its sku where needed. */
export type StackEntry = string | { skuId: string };

export const ProductActions = {
  updateReviewUsefulness: action<{ id: string; isUseful: boolean }>('UPDATE_REVIEW_USEFULNESS'),

  /** Opens a new list of products. */
  addStack: action<StackEntry>('ADD_STACK'),
  /** Adds a product to the newest list. */
  addOnForwardStack: action<StackEntry>('ADD_ON_FORWARD_STACK'),
  /** Sets the lists that remain after a step back. */
  setForwardStacks: action<StackEntry[][]>('SET_FORWARD_STACKS'),
};
