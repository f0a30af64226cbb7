import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { heldOrder } from '@/testing/returns';
import { reword } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { CancelReturnOrderScreen } from './CancelReturnOrderScreen';

test.each([
  ['delivered at home', 'Choose your refund', ''],
  ['collected in a store', 'Choose where we collect it', 'clickCollect'],
  ['collected at a partner’s shop', 'Choose where we collect it', 'isCollectionOrder'],
])('the return of goods that were %s goes on with "%s"', async (_, button, field) => {
  const { email, password, country } = shoppers.layla;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const order = heldOrder(email, { standard: 1 });
  order.move('delivered');
  if (field) reword(`"${field}":false`, `"${field}":true`);
  await renderScreen(CancelReturnOrderScreen, {
    store: phone.store,
    params: { orderId: order.number, currentMode: 'return' },
  });
  await waitFor(() => expect(screen.getByTestId('txtCancelSelectedItems').textContent).toBe(button));
});
