import type { RootState } from '@/app/store/createStore';

export const ProductSelector = {
  getReviewVotes: ({ product }: RootState) => product.reviews,
  getStacks: ({ product }: RootState) => product.stacks,
};
