import { expect, test } from 'vitest';
import { runAs } from '@/testing/runAs';
import { signSize } from './signSize';

test('signs of brands are asked for by name, in any case', () => {
  runAs();
  expect(signSize('Pellan')).toEqual({ height: 21, width: 110 });
  expect(signSize('voltari')).toEqual({ height: 32, width: 32 });
  runAs({ os: 'ios' });
  expect(signSize('PELLAN').width).toBe(140);
});
