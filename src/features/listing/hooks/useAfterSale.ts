import { useEffect, useRef } from 'react';
import type { CountdownTimer } from '@/components/media/useCountdown';
import { useSaleEnds } from '@/features/content/widgets/saleTimer';

/** Reloads an open listing at the end of its sale, because the prices change. */
export function useAfterSale({ timerEndTime = 0 }: CountdownTimer = {}, reload: () => void): void {
  const isOver = useSaleEnds([timerEndTime])(timerEndTime);
  const wasOver = useRef(isOver);
  useEffect(() => {
    if (isOver && !wasOver.current) reload();
    wasOver.current = isOver;
  }, [isOver, reload]);
}
