import { expect, it } from 'vitest';
import { latestOnly } from './latestOnly';

it('knows the newest request of each key, whatever order the answers come in', () => {
  const begin = latestOnly();
  const first = begin('shoes');
  const other = begin('bags');
  const second = begin('shoes');
  expect([second(), first(), other()]).toEqual([true, false, true]);
});
