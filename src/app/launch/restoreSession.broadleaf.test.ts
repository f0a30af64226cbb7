import { expect, test, vi } from 'vitest';
import { ApiClientError } from '@/api/ApiClientError';
import * as session from '@/features/session/broadleaf/blSession';
import { StorageService } from '@/storage/StorageService';
import { startStore } from '@/testing/render';
import { restoreSession } from './restoreSession';

const token = { access_token: 'token', user_type: 'registered', username: 'sara@example.com' };

test.each([
  ['goes on', async () => token, true, true],
  [
    'that the server has ended leaves a guest',
    () => Promise.reject(new ApiClientError('', { statusCode: 401 })),
    true,
    false,
  ],
  [
    'that cannot be asked about is kept for another try',
    () => Promise.reject(new Error('offline')),
    false,
    true,
  ],
])('a session %s', async (_, renew, status, isStillSignedIn) => {
  startStore();
  await StorageService.saveUserToken(token);
  vi.spyOn(session, 'renewSession').mockImplementation(renew);
  expect((await restoreSession()).status).toBe(status);
  await vi.waitFor(async () => expect(await StorageService.isLoggedInUser()).toBe(isStillSignedIn));
});
