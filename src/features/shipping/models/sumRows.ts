import type { OrderSubTotalSummary } from '@/features/cart/models/OrderSubTotalSummary';
import { sumAmounts } from '@/utils/money';

/**
 * The total below the step's rows. The cart's own may lack a delivery that the back end hasn't added yet. What has paid
 * the former delivery may exceed a cheaper one.
 */
export const sumRows = (rows: readonly OrderSubTotalSummary[]): number =>
  Math.max(0, sumAmounts(rows.map(({ amount }) => amount)));
