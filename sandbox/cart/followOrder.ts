/*
 * Has each discount code of an order checked in one hook and its use counted in another.
 */
import type { Follower } from '../orders/Follower';
import { checkUse, countUse } from './vouchers';

export const voucherFollower: Follower = {
  check: {
    placed(world, { codes }) {
      for (const code of codes) checkUse(world, code);
    },
  },
  placed(world, { codes }) {
    for (const code of codes) countUse(world, code);
  },
};
