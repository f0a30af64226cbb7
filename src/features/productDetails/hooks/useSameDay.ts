import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { ProductSelector } from '@/features/product/state/ProductSelector';

const MINUTE = 60_000;

/** That it comes today, and until when it must be ordered for that; nothing once that time is over. */
export function useSameDay(): { message: string; until: string } | undefined {
  const today = useSelector(ProductSelector.getSameDayDeliveryData);
  const [, tick] = useState(0);
  useEffect(() => {
    if (!today?.timerRequired) return;
    const timer = setInterval(() => {
      today.updateCutOffTime();
      tick((minutes) => minutes + 1);
    }, MINUTE);
    return () => clearInterval(timer);
  }, [today]);
  if (!today?.message || (today.timerRequired && !today.timerMessage)) return undefined;
  return {
    message: today.displayMessage.replace('\n', ' '),
    until: today.timerRequired ? today.timerMessage : '',
  };
}
