import type { RootState } from '@/app/store/createStore';

export const ProductSelector = {
  getReviewVotes: ({ product }: RootState) => product.votes,
  getOpenedProductStacks: ({ product }: RootState) => product.stacks,
};
