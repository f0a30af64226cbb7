/*
 * Measures the contrast of the theme's colours, first for fixed pairs from the palette, then for
 * the design tokens of several themes. Texts must reach 4.5 against their background, lines and
 * icons only 3. A new pair of text and background belongs in the list of pairs, where each name in
 * the long string is paired with white.
 */
import { describe, expect, test } from 'vitest';
import { contrast } from './legible';
import { palette } from './palette';
import { tokenSet } from './tokens/tokenSets';

/** Colours of a text and its background. */
const pairs = (
  'jaguar gray grey mediumGray mediumGrey coolGray darkGray darkgray slateGray ' +
  'errorRed saleRed tomato frenchRose green jade java darkSeaFoamGreen orange orangeColor darkSaffron ' +
  'aquaTwo blue sapphire purple'
)
  .split(' ')
  .map((name) => [name, 'white'])
  .concat([
    ['white', 'deepRed'],
    ['white', 'badgeDefault'],
    ['gray', 'silverBackground'],
    ['gray', 'goldBackground'],
    ['gray', 'platinumBackground'],
    ['mediumGray', 'backgroundGrey'],
    ['jaguar', 'saltPan'],
    ['goldenrod', 'goldenYellowTint'],
    ['orange', 'peachPuff'],
    ['jade', 'freshGreenOverlay'],
    ['frenchRose', 'roseWhite'],
  ]) as [keyof typeof palette, keyof typeof palette][];

test('texts in the palette’s colours can be read on their backgrounds', () => {
  // Collects the failing pairs instead of stopping at the first, so that the comparison with an
  // empty list prints the names of them all.
  const unreadable = pairs.filter(
    ([text, ground]) => contrast(palette[text] as string, palette[ground] as string) < 4.5,
  );
  expect(unreadable).toEqual([]);
});

test('the colours of borders and icons can be seen on white', () => {
  const { lightgray, lightGrayTwo, silverDark, white } = palette;
  for (const line of [lightgray, lightGrayTwo, silverDark]) {
    expect(contrast(line, white)).toBeGreaterThanOrEqual(3);
  }
});

describe.each(['zento_theme', 'pw_theme', 'dv_theme', 'tl_theme', 'kv_theme', 'rz_theme', 'legacy'] as const)(
  'the tokens of %s',
  (id) => {
    // Runs while the tests are being collected, once for each id, and only with the English
    // tokens.
    const { text, background } = tokenSet(id, 'en').semantic.colors;

    test('texts can be read on white, and on the pale background of disabled controls', () => {
      // The inverse colour is for dark or coloured grounds and would fail on white, so the next
      // test measures it there.
      const { inverse: _, ...roles } = text;
      for (const [role, colour] of Object.entries(roles)) {
        // A role is either one colour or a group of variants; of a group, only the default is
        // measured here.
        const ink = typeof colour === 'string' ? colour : colour.default;
        expect(contrast(ink, background.default), role).toBeGreaterThanOrEqual(4.5);
      }
      expect(contrast(text.brand.subtle, background.subtle)).toBeGreaterThanOrEqual(4.5);
    });

    test('texts can be read on the colours of buttons and labels', () => {
      for (const ground of [
        background.cta.default,
        background.inverse,
        background.selected,
        background.brand.inverse,
      ]) {
        expect(contrast(text.inverse, ground)).toBeGreaterThanOrEqual(4.5);
      }
    });
  },
);
