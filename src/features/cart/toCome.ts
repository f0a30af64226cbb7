import { stillToCome } from '@/utils/stillToCome';

export const cartToCome = {
  /** Answers every request of the cart that has no worker yet, so that nobody waits for it. */
  request: stillToCome(
    'payment',
    'the cart’s requests of the delivery and payment steps: slots, vouchers, gift cards, ways to pay',
    async (): Promise<never> => {
      throw new Error('Not in this build');
    },
  ),
};
