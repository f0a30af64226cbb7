import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import type { CountdownTimer } from '@/components/media/useCountdown';
import { isLive } from '@/components/media/useCountdown';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';

/** The sold share of a product in a sale, once it is worth mentioning. */
export function saleProgress(
  { flashSaleData: { initialQty = 0, remainingQty = 0 } }: Pick<SearchProduct, 'flashSaleData'>,
  timer?: CountdownTimer,
) {
  const sold = initialQty > 0 ? initialQty - remainingQty : 0;
  if (sold <= 0 || !timer || !isLive(timer)) return undefined;
  if ((sold / initialQty) * 100 < ConfigHelper.getStaticThreshold()) return undefined;
  return { initial: initialQty, sold, percentageLeft: Math.trunc((remainingQty / initialQty) * 100) };
}

/** Tells what the tiles of a sale show as left. In Hybris shops, an experiment decides whether they do. */
export function useSaleProgress(sale?: CountdownTimer) {
  const isShown = useSelector(ExperimentSelector.isSaleBarShown) || !isHybris;
  return useCallback(
    (product: SearchProduct) => (isShown ? saleProgress(product, sale) : undefined),
    [isShown, sale],
  );
}
