/*
 * Checks the layout of rows by turning it into a short string, in which a bar parts the rows and
 * "!" marks a wide one. Expected values differ by platform, since the wide tiles begin at another
 * place.
 */
import { createElement } from 'react';
import { expect, test } from 'vitest';
import { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { gridRows } from './gridRows';

/**
 * Each id is the product's position, so the strings show positions.
 */
const products = (count: number) =>
  Array.from({ length: count }, (_, at) => new SearchProduct({ id: String(at) }));

type Settings = Parameters<typeof gridRows>[1];
const render = () => createElement('hr');

/** "0 1 | 2 | 3 4": rows as they are seen. */
const rowsOf = (count: number, settings: Settings) =>
  gridRows(products(count), settings)
    .map((row) =>
      row.kind === 'insert'
        ? row.insert.id
        : row.products.map(({ id }) => id).join(' ') + (row.kind === 'wide' ? '!' : ''),
    )
    .join(' | ');

// On Hybris, position 7 is wide only if 6 * 1 + 3 = 9 products exist: it is with 10, but not with
// 8. The insert after 4 products waits there until position 5, where the next row starts.
test.each([
  [0, {}, ''],
  [5, {}, '0 1 | 2 3 | 4'],
  [7, { columns: 3 }, '0 1 2 | 3 4 5 | 6'],
  [2, { totalWithWideTiles: 2 }, '0 1'],
  [3, { totalWithWideTiles: 3 }, isHybris ? '0 1 | 2!' : '0 1 | 2'],
  [8, { totalWithWideTiles: 8 }, isHybris ? '0 1 | 2! | 3 4 | 5 6 | 7' : '0 1 | 2 3 | 4! | 5 6 | 7'],
  [
    10,
    { totalWithWideTiles: 10 },
    isHybris ? '0 1 | 2! | 3 4 | 5 6 | 7! | 8 9' : '0 1 | 2 3 | 4! | 5 6 | 7 8 | 9!',
  ],
  [
    6,
    {
      inserts: [
        { id: 'ad2', row: 2, render },
        { id: 'ad0', row: 0, render },
        { id: 'below', row: 2, render },
      ],
    },
    'ad0 | 0 1 | 2 3 | ad2 | below | 4 5',
  ],
  [
    4,
    {
      inserts: [
        { id: 'end', row: 2, render },
        { id: 'never', row: 5, render },
      ],
    },
    '0 1 | 2 3 | end',
  ],
  [
    7,
    { totalWithWideTiles: 7, inserts: [{ id: 'filter', after: 4, render }] },
    isHybris ? '0 1 | 2! | 3 4 | filter | 5 6' : '0 1 | 2 3 | filter | 4! | 5 6',
  ],
])('the rows of %i products with %o', (count, settings, expected) => {
  expect(rowsOf(count, settings)).toBe(expected);
});

test('a further page does not move rows that were complete', () => {
  // The total stays 60 for both lengths, because it decides which tiles are wide.
  const rows = (count: number) =>
    rowsOf(count, { totalWithWideTiles: 60, inserts: [{ id: 'filter', after: 14, render }] });
  // The last row is left out, as it may still be filled by the next page.
  const before = rows(20).split(' | ').slice(0, -1).join(' | ');
  expect(rows(40).startsWith(before)).toBe(true);
});
