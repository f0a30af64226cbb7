/*
 * Loses each answer to a call and counts how often it was sent: a POST goes out once, because a
 * repeat could add a second address, the other methods twice.
 */
import { expect, test } from 'vitest';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { createUserCall, userPath } from './userCalls';

test.each([
  ['post', '/addresses', 1],
  ['put', '/addresses/7', 2],
  ['patch', '/addresses/7', 2],
  ['delete', '/addresses/7', 2],
] as const)(
  'a %s call to %s without an answer is sent %i times, so that nothing is added twice',
  async (method, path, count) => {
    startStore();
    const call = createUserCall(method, 'addAddress', userPath(path));
    // Nine faults are more than the attempts, so no repeat gets an answer.
    sandbox.shared.faults.push({ path, times: 9, delay: 0, failure: 'lost' });
    await expect(call()).rejects.toThrow();
    expect(sandbox.shared.requests.filter((request) => request.path.includes(path))).toHaveLength(count);
  },
);
