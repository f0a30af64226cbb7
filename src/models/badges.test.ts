import { afterEach, expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { configuration } from '@/config/configuration';
import { theme } from '@/theme/theme';
import type { SearchBadge } from './Badge';
import { BadgeUtils } from './BadgeUtils';

afterEach(() => vi.restoreAllMocks());

const at = (position: string | number, more: SearchBadge = {}): SearchBadge => ({
  position,
  visibility: true,
  title: `${position}`,
  ...more,
});
const positionsOf = (badges: (SearchBadge | undefined)[]) =>
  BadgeUtils.getTransformedBadge(badges).map(({ title, position }) => [title, position]);

test.each([
  [
    'by name',
    [at('rightbottom'), at('leftbottom')],
    [
      ['rightbottom', 'bottomRight'],
      ['leftbottom', 'bottomLeft'],
    ],
  ],
  [
    'by number',
    [at(1), at(2), at(3)],
    [
      ['3', 'bottomLeft'],
      ['2', 'topRight'],
      ['1', 'topLeft'],
    ],
  ],
  [
    'by name, but not into the upper corners',
    [at('lefttop'), at('righttop'), at('rightbottom')],
    [['rightbottom', 'bottomRight']],
  ],
  [
    'the last four only',
    ['6', '2', '4', '1', '5', '3'].map((position) => at(position)),
    [
      ['6', ''],
      ['5', ''],
      ['4', 'bottomRight'],
      ['3', 'bottomLeft'],
    ],
  ],
  ['with their message', [at('1', { badgeMessage: 'Only today' })], [['Only today', 'topLeft']]],
  [
    'an invisible one also counts for its place',
    [at('1'), at('2'), at('3'), at('4'), at('5', { visibility: false })],
    [
      ['4', 'bottomRight'],
      ['3', 'bottomLeft'],
      ['2', 'topRight'],
    ],
  ],
  ['none without data or position', [undefined, at(''), { visibility: true }], []],
])('badges are placed: %s', (_, badges, expected) => {
  expect(positionsOf(badges)).toEqual(expected);
  expect(positionsOf(Object.freeze(badges) as SearchBadge[])).toEqual(expected);
});

test.each([
  { isZento: false, cssStyle: 'SALE', expected: ['#f00', '#ff0'] },
  { isZento: false, cssStyle: undefined, expected: ['badgeDefault', '#0f0'] },
  { isZento: false, cssStyle: 'other', expected: ['badgeDefault', 'white'] },
  { isZento: true, cssStyle: 'other', expected: ['white', 'black'] },
])(
  'the badge colours of the style $cssStyle, in the Zento app: $isZento',
  ({ isZento, cssStyle, expected }) => {
    const sale = { backgroundColor: '#f00', textColor: '#ff0' };
    configuration.use({ reStructuredBadgeColorMap: { sale, default: { textColor: '#0f0' } } });
    vi.spyOn(ConfigHelper, 'isConceptZento').mockReturnValue(isZento);
    const [{ color, textColor }] = BadgeUtils.getTransformedBadge([at('1', { cssStyle })]);
    const named = theme.colors as unknown as Record<string, string>;
    expect([color, textColor]).toEqual(expected.map((colour) => named[colour] ?? colour));
  },
);
