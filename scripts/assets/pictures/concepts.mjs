/*
 * Composes the logos, splash pictures and placeholders of the shop concepts, and the signatures by
 * which other screens show a brand. Small helpers fit a lockup, a stacked logo or a bare sign into
 * a fixed box. `common` gathers the usual set of files, and `without` and `renamed` adapt it to
 * the names a folder needs. In buildPictures each key of `concepts` becomes a folder and each key
 * inside it a file, while `signatures` joins the img folder.
 */
import { brands } from './brands.mjs';
import { fit, lockup, mark, stacked } from './lockups.mjs';
import { sign, square, VIOLET, WHITE } from './pen.mjs';
import { inkOf } from './render.mjs';

const PALE = '#C6CCD5';
const BRONZE = { colour: '#926846' };

/** A logo for the toolbar, with a margin because the toolbar stretches it. */
const logo = (name, language, look) => ({
  width: 164,
  height: 40,
  content:
    language === 'ar'
      ? fit(lockup(name, language, look), 26, 4, 112, 32)
      : fit(lockup(name, language, look), 26, 7, 112, 26),
});

/**
 * Sign and name are both white on the brand's ground. The box of 108 by 22 is centred: (164 - 108)
 * / 2 = 28 and (40 - 22) / 2 = 9.
 */
const plate = (name, language, ground) => ({
  width: 164,
  height: 40,
  content: `<rect width="164" height="40" rx="8" fill="${ground}"/>${fit(lockup(name, language, { colour: WHITE }), 28, 9, 108, 22)}`,
});

/**
 * Without a `look` the brand's own colours apply. The margin of 10 leaves 200 by 120 of the usual
 * 220 by 140.
 */
const upright = (name, language, look, width = 220, height = 140) => ({
  width,
  height,
  content: fit(stacked(name, language, look), 10, 10, width - 20, height - 20),
});

/** Legible on white and on any brand's launch colour. */
const tile = (name, language, look) => ({
  width: 200,
  height: 200,
  content: `<rect x="10" y="10" width="180" height="180" rx="40" fill="#fff"/>${fit(stacked(name, language, look), 44, 48, 112, 104)}`,
});

/**
 * The sign sits in the middle: (150 - 52) / 2 = 49 and (200 - 52) / 2 = 74.
 */
const placeholder = (name) => ({ width: 150, height: 200, content: fit(mark(name, PALE), 49, 74, 52, 52) });

const banner = (name, language) => ({
  width: 210,
  height: 64,
  content: fit(lockup(name, language, { colour: PALE }), 25, 10, 160, 44),
});

/** Files that nearly every concept has; `site` starts the names of its banners' placeholders. */
const common = (name, site) => ({
  logo_en: logo(name, 'en'),
  logo_ar: logo(name, 'ar'),
  splash: upright(name, 'en'),
  [`${name}-placeholder`]: placeholder(name),
  [`${site}-placeholder-visual-en`]: banner(name, 'en'),
  [`${site}-placeholder-visual-ar`]: banner(name, 'ar'),
});

/**
 * Gives a new object and ignores names that are not in it.
 */
const without = (files, ...names) =>
  Object.fromEntries(Object.entries(files).filter(([file]) => !names.includes(file)));

/**
 * Files without an entry in `names` keep theirs. If a new name equals another file's, the later of
 * the two remains.
 */
const renamed = (files, names) =>
  Object.fromEntries(Object.entries(files).map(([file, picture]) => [names[file] ?? file, picture]));

/**
 * The names must match those the app asks for, so most differences between folders are in naming.
 * For korvi, `splash` becomes splashScreenIcon and the other five files of `common` stay as they
 * are. For zento the common splash is taken out, as a white tile serves instead.
 */
export const concepts = {
  'tillo-images': {
    ...common('tillo', 'tlae'),
    header_logo_revmap_en: logo('tillo', 'en', { colour: VIOLET }),
  },
  'tillo-Revamp': {
    checkmarkCircle: sign('check-circle', VIOLET, { weight: 'fill' }),
    van: sign('van', VIOLET),
  },
  'pellan-images': common('pellan', 'pwae'),
  'korvi-images': renamed(common('korvi', 'kvae'), { splash: 'splashScreenIcon' }),
  'ombrinae-images': renamed(
    {
      ...without(common('ombrin', 'obae'), 'ombrin-placeholder'),
      logo_white_en: plate('ombrin', 'en', brands.ombrin.colour),
      logo_white_ar: plate('ombrin', 'ar', brands.ombrin.colour),
    },
    { splash: 'splash_Icon' },
  ),
  'ombrinin-images': { logo_en: logo('ombrin', 'en'), splash: upright('ombrin', 'en') },
  'nuvella-images': common('nuvella', 'nvae'),
  'fennick-images': renamed(
    {
      ...without(common('fennick', 'fkae'), 'fennick-placeholder'),
      logo_white_en: plate('fennick', 'en', brands.fennick.colour),
      logo_white_ar: plate('fennick', 'ar', brands.fennick.colour),
    },
    { splash: 'splashScreenFennick' },
  ),
  'razzel-images': common('razzel', 'rzae'),
  'zentoae-images': {
    ...renamed(without(common('zento', 'zqae'), 'splash'), { 'zento-placeholder': 'zentoae-placeholder' }),
    zento_splash_icon: tile('zento', 'en'),
    logorevamp_en: logo('zento', 'en', BRONZE),
    logorevamp_ar: logo('zento', 'ar', BRONZE),
  },
  'dovrinae-images': renamed(common('dovrin', 'dvae'), {
    splash: 'splashScreenLogo',
    'dovrin-placeholder': 'dovrinae-placeholder',
  }),
  'voltari-images': {
    logo_en: logo('voltari', 'en'),
    // For a black header.
    voltari_header_logo_black: logo('voltari', 'en', { colour: '#F0553A', ink: WHITE }),
    placeholder: placeholder('voltari'),
    'placeholder-visual': banner('voltari', 'en'),
    voltari_splash_3x: upright('voltari', 'en', { colour: '#F0553A', ink: WHITE }),
  },
};

/** Logos of all brands, for the screens of other concepts. */
export const signatures = Object.fromEntries(
  Object.entries(brands).flatMap(([name, { box, stacked: isStacked, colour }]) => {
    // The box is an upper limit: the height is kept, the width may come out smaller.
    const [width, height] = box;
    // No wider than the drawing: empty space at the start would misalign it with text.
    const inBox = (content) => {
      // Measured once and handed on to `fit`, which would otherwise measure the same content
      // again.
      const ink = inkOf(content);
      // With a box of 120 by 30, ink of 300 by 100 gets a width of 90. Ink of 600 by 100 would
      // need 180, so it gets 120 and is scaled down by its width.
      const room = Math.min(width, Math.ceil((height * ink.width) / ink.height));
      return { width: room, height, content: fit(content, 0, 0, room, height, ink) };
    };
    const draw = isStacked ? stacked : lockup;
    return ['en', 'ar'].flatMap((language) => {
      const ending = language.toUpperCase();
      const wallet = square(
        40,
        `<circle cx="20" cy="20" r="20" fill="${colour}"/>${fit(mark(name, WHITE), 10, 10, 20, 20)}`,
      );
      const seal = square(
        32,
        `<rect width="32" height="32" rx="8" fill="${colour}"/>${fit(mark(name, WHITE), 7, 7, 18, 18)}`,
      );
      // The seal's name has no language, so both rounds produce it. The second replaces the first
      // with the same drawing. The other two end in EN or AR.
      return [
        [`${name}Subscribe`, seal],
        [name + ending, inBox(draw(name, language))],
        [`ovantiPay_${name}${ending}`, wallet],
      ];
    });
  }),
);
// The same drawing under a second name, which gives it a file of its own. It has to follow the
// table, from which it is taken.
signatures.ombrinIN = signatures.ombrinEN;

/** All brands that give points, in three rows. The last one is centred. */
const together = (language) => {
  const names = Object.keys(brands).filter((name) => name !== 'ovanti' && name !== 'harvo');
  // Rows hold four, and the last one holds what remains. With ten names, the ninth finds 10 - 8 =
  // 2 in its row.
  const inRow = (at) => Math.min(4, names.length - Math.floor(at / 4) * 4);
  // Cells are 75 wide, and a short row moves right by half of its empty cells. With two in the row
  // that is 75, so they start at 83 and 158. A full row ends at 8 + 225 + 66 = 299, which leaves 8
  // on the right as well.
  const left = (at) => 8 + (at % 4) * 75 + ((4 - inRow(at)) * 75) / 2;
  return {
    width: 307,
    height: 120,
    content: names
      .map((name, at) => fit(lockup(name, language), left(at), 6 + Math.floor(at / 4) * 40, 66, 26))
      .join(''),
  };
};
signatures.participatingBrandsEN = together('en');
signatures.participatingBrandsAR = together('ar');
