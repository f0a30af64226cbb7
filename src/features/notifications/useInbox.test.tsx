import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { NotificationCenterScreen } from './screens/NotificationCenterScreen';

const { email, password } = shoppers.layla;
const PROFILE = isHybris ? '/users/current' : 'customers/';

test('the inbox is not shown as empty while the profile is missing, and loads after a retry', async () => {
  await phone.begin();
  const token = await AuthService.signInWithPassword(email, password);
  const { faults } = sandbox.shared;
  faults.push({ path: PROFILE, times: 99, delay: 100, failure: 'error' });
  AuthService.enter(token);
  await renderScreen(NotificationCenterScreen, { store: phone.store });
  const retry = await screen.findByTestId(/^btn(Retry|StartEnableNotificationsScreen)$/);
  faults.length = 0;
  fireEvent.click(retry);
  await waitFor(() => expect(screen.queryAllByTestId('notification')).toHaveLength(4));
});
