import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ReturnService } from '@/features/orders/returns/ReturnService';
import { readReturns } from '@/features/orders/returns/readReturns';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { heldOrder } from '@/testing/returns';
import { accountOf, shoppers } from '@/testing/shoppers';
import { ReturnBlock } from './ReturnBlock';

test('a return that nobody could collect says where the courier was, and names no refund', async () => {
  const shopper = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await LocaleService.setLocale({ country: shopper.country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(shopper.email, shopper.password));
  const { number, move, askReturn, moveReturn } = heldOrder(shopper.email, { standard: 1 });
  move('delivered');
  askReturn();
  moveReturn(0, 'return not fetched');
  const [view] = readReturns(await ReturnService.getReturns(number));
  const press = () => {};
  await renderScreen(
    () => <ReturnBlock view={view} position={1} count={1} onWithdraw={press} onItemPress={press} />,
    { store: phone.store },
  );
  const [{ line1 }] = accountOf(shopper).addresses;
  expect(screen.getByTestId('returnAddress').textContent).toContain(line1);
  expect(screen.queryByTestId('btnRefundDetails')).toBeNull();
});
