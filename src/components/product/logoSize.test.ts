import { expect, test } from 'vitest';
import { runAs } from '@/testing/runAs';
import { logoSize } from './logoSize';

test('signs of brands are asked for by name, in any case', () => {
  runAs();
  expect(logoSize('Pellan')).toEqual({ height: 21, width: 110 });
  expect(logoSize('voltari')).toEqual({ height: 32, width: 32 });
  runAs({ os: 'ios' });
  expect(logoSize('PELLAN').width).toBe(140);
});
