import { expect, it, vi } from 'vitest';
import { BuildConfig } from '@/platform/BuildConfig';
import { SharedGroupPreferences } from '@/platform/SharedGroupPreferences';
import { SharedStorage } from './SharedStorage';

it.each([
  ['{"count":2}', { count: 2 }],
  ['abc', 'abc'],
  ['true', true],
  ['12345678901234567890', '12345678901234567890'],
])('reads the shared text %s as %o', async (text, value) => {
  await SharedGroupPreferences.setItem('entry', text, BuildConfig.APP_GROUPS);
  expect(await SharedStorage.get('entry')).toEqual(value);
});

it('returns an empty text for a missing entry and when the host app fails', async () => {
  expect(await SharedStorage.get('entry')).toBe('');
  vi.spyOn(console, 'debug').mockReturnValue();
  vi.spyOn(SharedGroupPreferences, 'getItem').mockRejectedValue(new Error('no host'));
  expect(await SharedStorage.get('entry')).toBe('');
});
