import { act, fireEvent } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { stopMessages, syncPushPermission } from '@/features/inbox/services/messagesMayCome';
import { NotificationManager } from '@/features/inbox/services/NotificationManager';
import { askForPush } from '@/platform/PushPermission';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { NotificationsSettingScreen } from './screens/NotificationsSettingScreen';

const show = (state: 'visible' | 'hidden') => {
  Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
};

test('the switch follows the phone’s settings, and can also be turned off in the app alone', async () => {
  await phone.begin();
  const { getByRole } = await renderScreen(NotificationsSettingScreen, { store: phone.store });
  const shows = (isOn: boolean) =>
    vi.waitFor(() => expect(getByRole('switch').getAttribute('aria-checked')).toBe(String(isOn)));
  // By then the page has read the permission.
  await syncPushPermission();
  await shows(false);
  show('hidden');
  sandbox.shared.settingsOf('phone').switches.push = 'yes';
  await askForPush();
  show('visible');
  await shows(true);
  await act(async () => {});
  fireEvent.click(getByRole('switch'));
  await shows(false);
});

test('a shopper who has turned messages off gets them again after accepting an invitation', async () => {
  await phone.begin();
  sandbox.shared.settingsOf('phone').switches.push = 'yes';
  await NotificationManager.promptForPushNotification();
  expect(await syncPushPermission()).toBe(true);
  await stopMessages();
  expect(await syncPushPermission()).toBe(false);
  await NotificationManager.promptForPushNotification();
  expect(await syncPushPermission()).toBe(true);
});
