import { expect, test, vi } from 'vitest';
import { phonePermission } from './phonePermission';

const NAME = 'android.permission.CAMERA';
vi.mock('react-native-permissions', () => ({
  check: async () => 'denied',
  requestMultiple: async () => ({ [NAME]: 'blocked' }),
}));

test('after a final refusal, Android isn’t expected to ask again', async () => {
  const camera = phonePermission(NAME);
  expect(await camera.check()).toBe('denied');
  expect(await camera.request()).toBe('blocked');
  expect(await camera.check()).toBe('blocked');
});
