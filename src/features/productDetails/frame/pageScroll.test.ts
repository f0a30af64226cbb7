import { expect, it } from 'vitest';
import { nextPageScroll, type PageScroll } from './pageScroll';

const top: PageScroll = { showNavBar: false, showTitle: false, isShowingBottomView: false };
const measures = { pictureHeight: 500, navBarFrom: 440, bottomFrom: 900 };

it.each([
  ['before the bar', 439, {}, top, {}],
  ['at the bar', 440, {}, top, { showNavBar: true }],
  ['at the end of the pictures', 500, {}, top, { showNavBar: true, showTitle: true }],
  ['at 120 with low pictures', 120, { navBarFrom: 100, pictureHeight: 150 }, top, {}],
  ['at 121 with low pictures', 121, { navBarFrom: 100, pictureHeight: 150 }, top, { showNavBar: true }],
  [
    'back at the top',
    10,
    {},
    { showNavBar: true, showTitle: true, isShowingBottomView: true },
    { isShowingBottomView: true },
  ],
  ['at the lower sections', 900, {}, top, { showNavBar: true, showTitle: true }],
  ['past lower sections', 901, {}, top, { showNavBar: true, showTitle: true, isShowingBottomView: true }],
  ['with a bar that is always there', 500, { navBarFrom: 0 }, top, { showTitle: true }],
])('shows the right bars %s', (_, y, changedMeasures, before, expected) => {
  expect(nextPageScroll(y, { ...measures, ...changedMeasures }, before)).toEqual({ ...top, ...expected });
});

it('stays the same while nothing changes', () => {
  expect(nextPageScroll(20, measures, top)).toBe(top);
});
