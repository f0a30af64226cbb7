import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { toldTo } from '@/testing/kits';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { MyAccountScreen } from './screens/MyAccountScreen';

const SignIn = () => null;

test('a guest who presses the card of the loyalty programme is reported as signing in, not as a member', async () => {
  await phone.begin();
  await renderScreen(MyAccountScreen, { store: phone.store, others: { authStack: SignIn } });
  const card = await screen.findByTestId('btnJoinCard');
  await act(async () => void fireEvent.click(card));
  await vi.waitFor(() => expect(JSON.stringify(toldTo('TagManager'))).toContain('sign_in_touchpoint'));
  expect(JSON.stringify(toldTo('GoogleAnalytics'))).not.toContain('myaccount_clicked');
});
