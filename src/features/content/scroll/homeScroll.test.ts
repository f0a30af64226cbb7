/*
 * Feeds made-up scroll events to `homeScroll` and checks the state, the opacity and the calls to
 * subscribers that result. Each test follows a whole path of positions, because the outcome
 * depends on where the page was before.
 */
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { expect, test } from 'vitest';
import { isHybris } from '@/root';
import { homeScroll } from './homeScroll';

/**
 * The default height keeps the end out of play: at 500, 8,900 pixels remain below the screen, far
 * more than the 160 within which folding is held.
 */
const at = (y: number, height = 10_000) =>
  ({
    nativeEvent: { contentOffset: { y }, contentSize: { height }, layoutMeasurement: { height: 600 } },
  }) as NativeSyntheticEvent<NativeScrollEvent>;

type Row = [what: string, way: number[], isHeadFolded: boolean, isButtonSmall: boolean];

const shared: Row[] = [
  ['a page at its top', [0, 1], false, false],
  ['far down', [100, 300, 500], true, true],
  ['back at the top', [100, 300, 500, 0], false, false],
];
/**
 * In the third Hybris row, 210 is more than 200 from the anchor at 0 and so moves it there. At 150
 * the distance is then -60, which unfolds; from the old anchor the head would have stayed folded.
 */
const rootRows: Row[] = isHybris
  ? [
      ['a short way down', [140], false, false],
      ['further down', [160], true, false],
      ['up again after a further scroll down', [160, 210, 150], false, false],
      ['the button stays small until it is near the top', [450, 350], false, true],
    ]
  : [
      ['a short way down', [70], false, false],
      ['further down', [90], true, false],
      ['a tiny move up', [300, 297], true, false],
      ['a move up', [300, 280], false, false],
      ['the button stays small until it is near the top', [450, 150], false, true],
    ];

test.each([...shared, ...rootRows])(
  'the header and the button after a scroll: %s',
  (_, way, isHeadFolded, isButtonSmall) => {
    const scroll = homeScroll();
    for (const y of way) scroll.onScroll(at(y));
    expect(scroll.get()).toMatchObject({ isHeadFolded, isButtonSmall });
  },
);

test('the background of the departments fades while scrolling down, and returns with another page', () => {
  const scroll = homeScroll();
  const opacities: number[] = [];
  scroll.fade.addListener(({ value }) => opacities.push(value));
  // Clamping gives 1 for -20 and 0, which is the starting opacity, and 0 for both 30 and 200.
  // Unchanged values aren't set again, so the listener hears only 0.5 and 0.
  for (const y of [-20, 0, 15, 30, 200]) scroll.onScroll(at(y));
  expect(opacities).toEqual([0.5, 0]);
  scroll.reset();
  expect(opacities.at(-1)).toBe(1);
});

test('a page that bounces back at its end does not unfold the header', () => {
  const scroll = homeScroll();
  // At 200 the head folds with 200 pixels left. The move back to 300 would unfold it, but only 100
  // are left there, so the old state is kept.
  for (const y of [200, 380, 300]) scroll.onScroll(at(y, 1000));
  expect(scroll.get().isHeadFolded).toBe(true);
});

test('subscribers are told once when the page leaves its top, and once when it returns', () => {
  const scroll = homeScroll();
  const awayStates: boolean[] = [];
  scroll.subscribe(() => awayStates.push(scroll.get().isAway));
  // Away means beyond 10, so 10 itself isn't. These positions are too small to fold the head or
  // shrink the button, which would call the subscribers as well.
  for (const y of [5, 10, 20, 40, 8, 0]) scroll.onScroll(at(y));
  expect(awayStates).toEqual([true, false]);
});
