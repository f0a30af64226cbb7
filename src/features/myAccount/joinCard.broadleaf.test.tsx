import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { getKitCalls } from '@/testing/kits';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { MyAccountScreen } from './screens/MyAccountScreen';

const SignIn = () => null;

test('a guest’s press on the loyalty card is reported as a sign-in, not as a member’s press', async () => {
  await phone.begin();
  await renderScreen(MyAccountScreen, { store: phone.store, others: { authStack: SignIn } });
  const card = await screen.findByTestId('btnJoinCard');
  await act(async () => void fireEvent.click(card));
  await vi.waitFor(() => expect(JSON.stringify(getKitCalls('TagManager'))).toContain('sign_in_touchpoint'));
  expect(JSON.stringify(getKitCalls('GoogleAnalytics'))).not.toContain('myaccount_clicked');
});
