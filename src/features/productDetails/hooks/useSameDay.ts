import { ProductDetailRepository } from '@/features/product/services/ProductDetailRepository';
import { productRequest } from '@/features/product/services/productRequests';
import { momentIn, useDayPromise } from './useDayPromise';

/** That it comes today, and how long one may still order for that; nothing once that time is over. */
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
