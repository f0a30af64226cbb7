import type { ReactElement } from 'react';
import { stillToCome } from '@/utils/stillToCome';
import type { Confirmation } from './Confirmation';

const nothing = (_order: Confirmation): ReactElement | null => null;

export const confirmationToCome = {
  Rating: stillToCome('orders', 'rating the way to an order', nothing),
};
