import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { heldOrder } from '@/testing/returns';
import { holdAnswers } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { CancelReturnOrderScreen } from './screens/CancelReturnOrderScreen';
import { RefundDestinationSelectionScreen } from './screens/RefundDestinationSelectionScreen';

const press = async (button: HTMLElement | undefined) => {
  await act(async () => void fireEvent.click(button!));
};

test('whoever goes back while a return is being sent can’t begin the same one again', async () => {
  const { email, password, country } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await LocaleService.setLocale({ country, language: 'en' });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const order = heldOrder(email, { standard: 3 });
  order.move('delivered');
  await renderScreen(CancelReturnOrderScreen, {
    store: phone.store,
    params: { orderId: order.number, currentMode: 'return' },
    others: { refundDestinationSelectionScreen: RefundDestinationSelectionScreen },
  });
  await press(await screen.findByTestId(/^tick_/));
  await press(screen.getByTestId('btnDropDown'));
  await press((await screen.findAllByText('It is damaged')).at(-1));
  await press(screen.getByTestId('btnCancelSelectedItems'));
  if (!isHybris) {
    await screen.findByRole('radio', { checked: true });
    await press(screen.getByTestId('btnCancelSelectedItems'));
  }
  await press(await screen.findByTestId('refundDestinationSource'));
  const answer = holdAnswers(({ url }) => /cancelreturn|\/return\//.test(url));
  await press(screen.getByTestId('btnReturnItems'));
  act(() => NavigationService.goBack());
  await press(screen.getByTestId('btnCancelSelectedItems'));
  answer();
  await allQuiet();
  expect(screen.queryByTestId('refundDestinationSource')).toBeNull();
  expect(order.returns()).toHaveLength(1);
});
