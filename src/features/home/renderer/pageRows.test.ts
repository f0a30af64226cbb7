import { expect, test } from 'vitest';
import { ObjectMapper } from '@/models/ObjectMapper';
import { CMSPage } from '../models/CMSPage';
import { pageRows } from './pageRows';

const filled = (slotId: string) => ({ slotId, components: [{ type: 'QRTTrendingCarouselComponent' }] });
const page = ObjectMapper.deserialize(CMSPage, {
  slots: [filled('Slot10'), filled('zentoae-v2-Slot1'), { slotId: 'Empty' }, filled('Slot2')],
});

test.each([
  [
    'in the order of the content',
    [],
    [
      ['Slot10', 0],
      ['zentoae-v2-Slot1', 1],
      ['Slot2', 3],
    ],
  ],
  [
    'in an order of their own, which may name what is not there',
    ['Slot2', 'Slot7', 'Slot1', 'HomePage-USP-Message', 'Empty', 'zentoae-Slot10'],
    [
      ['Slot2', 0],
      ['Slot1', 2],
      ['HomePage-USP-Message', 3],
      ['zentoae-Slot10', 5],
    ],
  ],
])('slots %s', (_, order, rows) => {
  expect(pageRows(page, order).map(({ name, index }) => [name, index])).toEqual(rows);
});

test('a short name never stands for a longer one', () => {
  const [row] = pageRows(page, ['Slot1']);
  expect(row.slot?.slotId).toBe('zentoae-v2-Slot1');
});
