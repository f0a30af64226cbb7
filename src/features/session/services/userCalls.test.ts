import { expect, test } from 'vitest';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { createUserCall, userPath } from './userCalls';

test.each([
  ['post', 1],
  ['put', 2],
  ['patch', 2],
  ['delete', 2],
] as const)(
  'a %s call without an answer is sent %i times, so that nothing is added twice',
  async (method, count) => {
    startStore();
    const call = createUserCall(method, 'addAddress', userPath('/addresses/7'));
    sandbox.shared.faults.push({ path: '/addresses/7', times: 9, delay: 0, failure: 'lost' });
    await expect(call()).rejects.toThrow();
    expect(sandbox.shared.requests.filter(({ path }) => path.includes('/addresses/7'))).toHaveLength(count);
  },
);
