import { createReducer } from '@reduxjs/toolkit';
import { ProductActions } from './ProductActions';

/** Whether the shopper found a review useful, by review id. */
export type ReviewVotes = Partial<Record<string, boolean>>;

const initialState = {
  votes: {} as ReviewVotes,
  /** Lists of products that were opened from one another, the newest list last. */
  stacks: [] as string[][],
};

export const productReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(ProductActions.reviewVoted, ({ votes }, { payload: { id, isUseful } }) => {
      votes[id] = isUseful;
    })
    .addCase(ProductActions.startStack, ({ stacks }, { payload }) => {
      stacks.push([payload]);
    })
    .addCase(ProductActions.addToNewestStack, ({ stacks }, { payload }) => {
      if (stacks.length === 0) stacks.push([]);
      stacks[stacks.length - 1].push(payload);
    })
    .addCase(ProductActions.setStacks, (state, { payload }) => {
      state.stacks = payload;
    }),
);
