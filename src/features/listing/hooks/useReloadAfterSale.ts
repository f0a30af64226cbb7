import { useEffect, useRef } from 'react';
import type { CountdownTimer } from '@/components/media/useCountdown';
import { useSaleEnds } from '@/features/content/widgets/saleTimer';

/** Reloads an open listing at the end of its sale, because the prices change. */
export function useReloadAfterSale({ timerEndTime = 0 }: CountdownTimer = {}, reload: () => void): void {
  const isSaleOver = useSaleEnds([timerEndTime])(timerEndTime);
  const wasOver = useRef(isSaleOver);
  useEffect(() => {
    if (isSaleOver && !wasOver.current) reload();
    wasOver.current = isSaleOver;
  }, [isSaleOver, reload]);
}
