import { expect, test } from 'vitest';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { cartCodes } from './codes/cartCodes';
import { CartActions } from './state/CartActions';
import { CartSelector } from './state/CartSelector.hybris';
import { cartOf } from './state/sharedCartSelector';

test('nothing is missing to free delivery once a code has made it free, and no back end makes less of it', async () => {
  await phone.begin();
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  await phone.read();
  const missing = () => CartSelector.getFreeDelivery(phone.store.getState())?.missing;
  expect(missing()).toBeGreaterThan(0);
  await cartCodes.addCode('FREESHIP');
  expect(missing()).toBe(0);

  const { basketData } = cartOf(phone.store.getState());
  phone.store.dispatch(
    CartActions.getCartSuccess({ ...basketData, remainAmtToFreeShipNonGDMS: -5 } as never, 'FULL'),
  );
  expect(missing()).toBeUndefined();
});
