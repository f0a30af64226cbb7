import { expect, test, vi } from 'vitest';
import { CartLine } from '@/features/cart/models/CartLine';
import { orderedCarts } from '@/features/cart/services/orderedCarts';
import { readModel } from '@/models/model';
import { SystemAlert } from '@/platform/SystemAlert';
import { CheckoutService } from '../checkout/CheckoutService';
import { alertEnding } from './showOutcomeAndUpdateCart';

test('products are put back into the basket, unless their order has turned up meanwhile', () => {
  const showAlert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
  const addGoodsAgain = vi.spyOn(CheckoutService, 'addGoodsAgain').mockResolvedValue(undefined);
  alertEnding('1', { kind: 'unconfirmed' }, [readModel(CartLine, {})]);
  const [{ buttons }] = showAlert.mock.lastCall!;
  const putBack = () => buttons.at(-1)!.onPress!();
  putBack();
  orderedCarts.add('1');
  putBack();
  expect(addGoodsAgain).toHaveBeenCalledTimes(1);
});
