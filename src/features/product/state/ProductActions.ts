import { createAction } from '@reduxjs/toolkit';

const action = <Payload>(name: string) => createAction<Payload>(`Product/${name}`);

export const ProductActions = {
  reviewVoted: action<{ id: string; isUseful: boolean }>('UPDATE_REVIEW_USEFULNESS'),

  /** Products that were opened from one another are a stack: their codes, or skus at Broadleaf. */
  startStack: action<string>('ADD_STACK'),
  addToNewestStack: action<string>('ADD_ON_FORWARD_STACK'),
  setStacks: action<string[][]>('SET_FORWARD_STACKS'),
};
