import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import { momentIn, useDayPromise } from '../delivery/useDayPromise';

/** The same-day promise with its remaining time; nothing once the time is over. */
export const useSameDay = (code: string): { message: string; until: string } =>
  useDayPromise(code, async () => {
    const { displayMessage, timerRequired, minutesLeft } =
      await ProductDetailService.getSameDayDeliveryMessage(code);
    const isTooLate = timerRequired && minutesLeft === 0;
    return {
      message: isTooLate ? '' : displayMessage.replace('\n', ' '),
      until: timerRequired ? momentIn(minutesLeft) : 0,
    };
  });
