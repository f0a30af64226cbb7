import type { ReactNode } from 'react';
import { stillToCome } from '@/utils/stillToCome';

export const storeLocatorToCome = {
  renderRewards: stillToCome(
    'loyalty',
    'what an order for collection earns, and the invitation to the co-brand card',
    (): ReactNode => null,
  ),
};
