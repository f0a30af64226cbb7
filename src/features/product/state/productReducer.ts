import { createReducer } from '@reduxjs/toolkit';
import { ProductActions, type StackEntry } from './ProductActions';

/** The shopper's votes on reviews, by review id. */
export interface ReviewVotes {
  useful: string[];
  notUseful: string[];
}

/** Only the last vote on a review counts. */
const applyVote = ({ useful, notUseful }: ReviewVotes, id: string, isUseful: boolean): ReviewVotes => {
  const removeId = (ids: string[]) => ids.filter((other) => other !== id);
  return isUseful
    ? { useful: [...removeId(useful), id], notUseful: removeId(notUseful) }
    : { useful: removeId(useful), notUseful: [...removeId(notUseful), id] };
};

const initialState = {
  reviews: { useful: [], notUseful: [] } as ReviewVotes,
  /** Lists of products that were opened from one another, the newest list last. */
  stacks: [] as StackEntry[][],
};

export const productReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(ProductActions.updateReviewUsefulness, (state, { payload: { id, isUseful } }) => {
      state.reviews = applyVote(state.reviews, id, isUseful);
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
