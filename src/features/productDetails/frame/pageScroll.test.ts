/*
 * Checks the scroll thresholds of nextPageScroll and that it hands back the same object when
 * nothing changes.
 */
import { expect, it } from 'vitest';
import { nextPageScroll, type PageScroll } from './pageScroll';

const top: PageScroll = { showNavBar: false, showTitle: false, isShowingBottomView: false };
/**
 * With the bar's height of 56, it is due at 500 - 56 = 444.
 */
const measures = { pictureHeight: 500, bottomFrom: 900 };

// The bar and title include their threshold, while the lower sections need a position past 900.
it.each([
  ['before the bar', 443, top, {}],
  ['at the bar', 444, top, { showNavBar: true }],
  ['at the end of the pictures', 500, top, { showNavBar: true, showTitle: true }],
  [
    'back at the top',
    10,
    { showNavBar: true, showTitle: true, isShowingBottomView: true },
    { isShowingBottomView: true },
  ],
  ['at the lower sections', 900, top, { showNavBar: true, showTitle: true }],
  ['past lower sections', 901, top, { showNavBar: true, showTitle: true, isShowingBottomView: true }],
])('shows the right bars %s', (_, y, before, expected) => {
  expect(nextPageScroll(y, measures, before)).toEqual({ ...top, ...expected });
});

it('stays the same while nothing changes', () => {
  // toBe compares identity, which toEqual wouldn't.
  expect(nextPageScroll(20, measures, top)).toBe(top);
});
