import { providedLater } from '@/utils/providedLater';

/** Whether an order of a cart may still come. Whoever sends orders fills it. */
export const orderUnderWay = providedLater<(cartId: string) => Promise<boolean>>();
