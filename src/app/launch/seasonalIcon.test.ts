import { expect, it, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { AppIcon } from '@/platform/AppIcon';
import { runAs } from '@/testing/runAs';
import { changeAppIcon } from './seasonalIcon';

it('asks the host for the seasonal icon once, on iOS only', async () => {
  const change = vi.spyOn(AppIcon, 'change');
  configuration.use({ isAppIconChangeEnabled: true });
  await changeAppIcon();
  expect(change).not.toHaveBeenCalled();

  runAs({ os: 'ios' });
  await changeAppIcon();
  await changeAppIcon();
  configuration.use({});
  await changeAppIcon();
  expect(change.mock.calls.map(([name]) => name)).toEqual(['BlackFriday', 'Default']);
});
