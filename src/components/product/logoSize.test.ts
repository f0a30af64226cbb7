import { expect, test } from 'vitest';
import { runAs } from '@/testing/runAs';
import { logoSize } from './logoSize';

test('a brand’s logo size is found by its name, in upper or lower case', () => {
  runAs();
  expect(logoSize('Pellan')).toEqual({ height: 21, width: 110 });
  expect(logoSize('voltari')).toEqual({ height: 32, width: 32 });
  runAs({ os: 'ios' });
  expect(logoSize('PELLAN').width).toBe(140);
});
