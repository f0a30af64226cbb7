/*
 * Checks how slots become rows: their order, the positions they keep, and how short names match
 * longer ids.
 */
import { expect, test } from 'vitest';
import { readModel } from '@/models/model';
import { CMSPage } from '../models/CMSPage';
import { ComponentType } from '../models/ComponentType';
import { hasPlaceFor, pageRows } from './pageRows';

const filledSlot = (slotId: string) => ({ slotId, components: [{ type: 'QRTTrendingCarouselComponent' }] });
const page = readModel(CMSPage, {
  slots: [
    filledSlot('Slot10'),
    filledSlot('zentoae-v2-Slot1'),
    { slotId: 'Empty' },
    filledSlot('Slot2'),
    filledSlot(''),
    filledSlot('Tile18'),
  ],
});

// Positions are counted before rows without content are dropped. `Slot2` keeps 3 in the first case
// because `Empty` holds 2, and `Tile18` takes 18 from its name instead of 5. In the second,
// `Slot7` and `Empty` use up 1 and 4, while the USP message needs no content to stay.
test.each([
  [
    'are in the order of the content',
    [],
    [
      ['Slot10', 0],
      ['zentoae-v2-Slot1', 1],
      ['Slot2', 3],
      ['', 4],
      ['Tile18', 18],
    ],
  ],
  [
    'can have a configured order, which may name missing slots',
    ['Slot2', 'Slot7', 'Slot1', 'HomePage-USP-Message', 'Empty', 'zentoae-Slot10'],
    [
      ['Slot2', 0],
      ['Slot1', 2],
      ['HomePage-USP-Message', 3],
      ['zentoae-Slot10', 5],
    ],
  ],
  ['between products have the place that their name tells', ['Tile18'], [['Tile18', 18]]],
])('slots %s', (_, order, rows) => {
  expect(pageRows(page, order).map(({ name, index }) => [name, index])).toEqual(rows);
});

// `Slot10` comes first in the content, so a looser comparison would find it before the right slot.
test('a slot name does not match a longer one that begins with it', () => {
  const [row] = pageRows(page, ['Slot1']);
  expect(row.slot?.slotId).toBe('zentoae-v2-Slot1');
});

// A configured order decides alone: in the third case the content has the strip, yet it gets no
// row.
test.each([
  ['the content has a slot for it', ['zentoae-Monetate-Promo-Strip'], [], true],
  ['the shop’s order names it', ['Slot1'], ['Slot1', 'Monetate-Promo-Strip'], true],
  ['the shop’s order leaves it out', ['Slot1', 'Monetate-Promo-Strip'], ['Slot1'], false],
  ['neither names it', ['Slot1'], [], false],
])('whether the offer strip is shown if %s', (_, slotIds, order, expected) => {
  const page = readModel(CMSPage, { slots: slotIds.map(filledSlot) });
  expect(hasPlaceFor(ComponentType.MonetatePromoStrip, page, order)).toBe(expected);
});
