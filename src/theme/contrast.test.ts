import { describe, expect, test } from 'vitest';
import { contrast } from './legible';
import { palette } from './palette';
import { tokenSet } from './tokens/tokenSets';

/** Colours of a text and its ground. */
const pairs = (
  'jaguar gray grey grayScale mediumGray mediumGrey coolGray darkGray darkgray slateGray neutrals500 blueBayoux ' +
  'errorRed saleRed tomato frenchRose green jade java seaweedGreen darkSeaFoamGreen orange orangeColor darkSaffron ' +
  'aquaTwo blue sapphire purple greyishBrown sandyBrown'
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
    ['warningYellowBorder', 'softPumpkin'],
    ['orange', 'peachPuff'],
    ['jade', 'freshGreenOverlay'],
    ['frenchRose', 'roseWhite'],
  ]) as [keyof typeof palette, keyof typeof palette][];

test('texts of the palette can be read on their grounds', () => {
  const unreadable = pairs.filter(
    ([text, ground]) => contrast(palette[text] as string, palette[ground] as string) < 4.5,
  );
  expect(unreadable).toEqual([]);
});

test('frames and signs can be seen', () => {
  const { lightgray, lightGrayTwo, silverDark, white } = palette;
  for (const line of [lightgray, lightGrayTwo, silverDark]) {
    expect(contrast(line, white)).toBeGreaterThanOrEqual(3);
  }
});

describe.each(['zento', 'pw', 'dv', 'tl', 'kv', 'rz', 'other'])('the tokens of %s', (concept) => {
  const { semantic, component } = tokenSet(`${concept}_theme`, 'en');
  const { text, background } = semantic.colors;

  test('texts can be read on every pale ground', () => {
    const { default: plain, subtle, subtler, deliveryPromise } = text;
    const roles = {
      plain,
      subtle,
      subtler,
      deliveryPromise,
      brand: text.brand.default,
      sale: text.sale.default,
    };
    for (const [role, colour] of Object.entries(roles)) {
      for (const ground of [background.default, background.raised, background.subtler]) {
        expect(contrast(colour, ground), `${role} on ${ground}`).toBeGreaterThanOrEqual(4.5);
      }
    }
  });

  test('buttons can be read', () => {
    for (const { text: label, background: ground } of Object.values(component.button)) {
      expect(contrast(label, ground)).toBeGreaterThanOrEqual(4.5);
    }
  });
});
