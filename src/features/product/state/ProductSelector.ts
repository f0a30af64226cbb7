import type { RootState } from '@/app/store/createStore';

export const ProductSelector = {
  getReviewVotes: ({ product }: RootState) => product.reviews,
  getOpenedProductStacks: ({ product }: RootState) => product.stacks,
};
