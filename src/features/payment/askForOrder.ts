import type { OrderOutcome } from '@/features/orders/orderOutcome';
import { orderSecrets } from '@/features/orders/orderSecrets';
import type { OrderWish } from '@/features/orders/services/OrderGatewayTypes';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { StoreProviderService } from '@/store/StoreProviderService';

/** Places an order, or asks what became of one. */
export const askForOrder = (wish: OrderWish, isLookUp: boolean): Promise<OrderOutcome> =>
  new Promise((resolve) => {
    const onCallback = ({ outcome }: { outcome?: OrderOutcome }): void => {
      // Without a line not even the code that places orders has arrived: nothing was sent.
      if (!outcome) orderSecrets.take();
      resolve(outcome ?? (isLookUp ? { kind: 'unknown' } : { kind: 'refused', code: '' }));
    };
    StoreProviderService.getStore().dispatch(OrderActions.placeOrder({ ...wish, isLookUp, onCallback }));
  });
