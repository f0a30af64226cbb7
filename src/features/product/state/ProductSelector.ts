import type { RootState } from '@/app/store/createStore';

export const ProductSelector = {
  getReviews: ({ product }: RootState) => product.reviews,
  getForwardStack: ({ product }: RootState) => product.stacks,
};
