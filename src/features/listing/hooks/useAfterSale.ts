import { useEffect, useRef } from 'react';
import type { CountdownTimer } from '@/components/media/useCountdown';
import { useSaleEnds } from '@/features/home/widgets/saleTimer';

/** Loads an open listing anew at the end of its sale: its products cost what they did before. */
export function useAfterSale({ timerEndTime = 0 }: CountdownTimer = {}, reload: () => void): void {
  const isOver = useSaleEnds([timerEndTime])(timerEndTime);
  const wasOver = useRef(isOver);
  useEffect(() => {
    if (isOver && !wasOver.current) reload();
    wasOver.current = isOver;
  }, [isOver, reload]);
}
