import { expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { getKitCalls } from '@/testing/kits';
import { HyperIdService } from './HyperIdService';

const calls = (operation: string) => getKitCalls('Identity').filter((call) => call.operation === operation);

test('each screen sends a new id, the partner gets one request per start, and none is sent when switched off', async () => {
  await HyperIdService.fireHyperId('home');
  await HyperIdService.fireHyperId('my_account');
  const tokens = calls('sync').map(({ facts: [query] }) => (query as { sptoken: string }).sptoken);
  expect(new Set(tokens).size).toBe(2);
  expect(calls('partner')).toHaveLength(1);
  vi.spyOn(ConfigHelper, 'isNovatiqEnabled').mockReturnValue(false);
  await HyperIdService.fireHyperId('home');
  expect(calls('sync')).toHaveLength(2);
});
