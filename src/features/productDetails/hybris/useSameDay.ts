import { ProductDetailRepository } from '@/features/product/services/ProductDetailRepository';
import { productRequest } from '@/features/product/services/productRequests';
import { momentIn, useDayPromise } from '../delivery/useDayPromise';

/** The same-day promise with its remaining time; nothing once the time is over. */
export const useSameDay = (code: string): { message: string; until: string } =>
  useDayPromise(code, async () => {
    const { displayMessage, timerRequired, minutesLeft } =
      await ProductDetailRepository.getSameDayDeliveryMessage(productRequest(code));
    const isOver = timerRequired && minutesLeft === 0;
    return {
      message: isOver ? '' : displayMessage.replace('\n', ' '),
      until: timerRequired ? momentIn(minutesLeft) : 0,
    };
  });
