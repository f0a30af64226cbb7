import { brands } from './brands.mjs';
import { fit, lockup, mark, stacked } from './lockups.mjs';
import { INK, icon, sign, square, VIOLET, WHITE } from './pen.mjs';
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

const plate = (name, language, ground) => ({
  width: 164,
  height: 40,
  content: `<rect width="164" height="40" rx="8" fill="${ground}"/>${fit(lockup(name, language, { colour: WHITE }), 28, 9, 108, 22)}`,
});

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

const emblem = (name, colour) => square(64, fit(mark(name, colour), 6, 6, 52, 52));

const placeholder = (name) => ({ width: 150, height: 200, content: fit(mark(name, PALE), 49, 74, 52, 52) });

const banner = (name, language) => ({
  width: 375,
  height: 210,
  content: `<rect width="375" height="210" fill="#F3F4F6"/>${fit(lockup(name, language, { colour: PALE }), 107, 83, 160, 44)}`,
});

const tab = (name, colour) => square(24, fit(mark(name, colour), 2, 2, 20, 20));

/** Files that nearly every concept has; `site` starts the names of its banners' placeholders. */
const common = (name, site) => ({
  logo_en: logo(name, 'en'),
  logo_ar: logo(name, 'ar'),
  header_logo_en: logo(name, 'en'),
  header_logo_ar: logo(name, 'ar'),
  brandLogo: emblem(name),
  brandLogo_ar: emblem(name),
  splash: upright(name, 'en'),
  [`${name}_prelanding_en`]: upright(name, 'en'),
  [`${name}_prelanding_ar`]: upright(name, 'ar'),
  [`${name}-placeholder`]: placeholder(name),
  [`${site}-placeholder-visual-en`]: banner(name, 'en'),
  [`${site}-placeholder-visual-ar`]: banner(name, 'ar'),
});

const without = (files, ...names) =>
  Object.fromEntries(Object.entries(files).filter(([file]) => !names.includes(file)));

const renamed = (files, names) =>
  Object.fromEntries(Object.entries(files).map(([file, picture]) => [names[file] ?? file, picture]));

const bell = (language, colour) => ({
  width: 300,
  height: 160,
  content: `<rect width="300" height="160" rx="16" fill="#F3F4F6"/>${icon('bell-ringing', { x: 110, y: 28, size: 80, colour, weight: 'duotone' })}
    ${fit(lockup(colour === VIOLET ? 'tillo' : 'zento', language, { colour }), 110, 118, 80, 22)}`,
});

const violetLogo = logo('tillo', 'en', { colour: VIOLET });
const dovrin = common('dovrin', 'dvae');

export const concepts = {
  'tillo-images': {
    ...common('tillo', 'tlae'),
    header_logo_revmap_en: violetLogo,
    pushNotificationNotifyMe_en: bell('en', VIOLET),
    pushNotificationNotifyMe_ar: bell('ar', VIOLET),
  },
  'tillo-Revamp': {
    leftArrow: sign('arrow-left', VIOLET),
    rightBack: sign('arrow-right', VIOLET),
    arrowRight: sign('caret-right', VIOLET),
    share: sign('export', VIOLET),
    favorite: sign('heart', VIOLET),
    truck: sign('truck', VIOLET),
    productReturn: sign('arrow-u-up-left', VIOLET),
    productNonReturn: sign('prohibit', VIOLET),
    warranty: sign('shield-check', VIOLET),
    fav: sign('heart', VIOLET, { weight: 'fill' }),
    checkmarkCircle: sign('check-circle', VIOLET, { weight: 'fill' }),
    van: sign('van', VIOLET),
    socialProofing: sign('users', VIOLET, { weight: 'fill' }),
    infoIcon: sign('info', VIOLET),
  },
  'pellan-images': {
    ...without(common('pellan', 'pwae'), 'header_logo_en', 'header_logo_ar'),
    tabLogoSelected: tab('pellan', brands.pellan.colour),
    tabLogoUnSelected: tab('pellan', '#69707D'),
  },
  'korvi-images': renamed(without(common('korvi', 'kvae'), 'korvi_prelanding_en', 'korvi_prelanding_ar'), {
    splash: 'splashScreenIcon',
  }),
  'ombrinae-images': renamed(
    {
      ...without(common('ombrin', 'obae'), 'ombrin-placeholder'),
      logo_white_en: plate('ombrin', 'en', brands.ombrin.colour),
      logo_white_ar: plate('ombrin', 'ar', brands.ombrin.colour),
    },
    {
      splash: 'splash_Icon',
      ombrin_prelanding_en: 'ombrinae_prelanding_en',
      ombrin_prelanding_ar: 'ombrinae_prelanding_ar',
    },
  ),
  'ombrinin-images': {
    logo_en: logo('ombrin', 'en'),
    brandLogo: emblem('ombrin'),
    splash: upright('ombrin', 'en'),
  },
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
    ...renamed(without(common('zento', 'zqae'), 'header_logo_en', 'header_logo_ar'), {
      brandLogo: 'brandlogo',
      brandLogo_ar: 'brandlogo_ar',
      splash: 'zento_splash_icon',
      'zento-placeholder': 'zentoae-placeholder',
    }),
    zento_splash_icon: tile('zento', 'en'),
    tabBarZentoActive: tab('zento', brands.zento.colour),
    tabBarZentoDeactive: tab('zento', '#69707D'),
    pushNotificationNotifyMe_en: bell('en', brands.zento.colour),
    pushNotificationNotifyMe_ar: bell('ar', brands.zento.colour),
    logorevamp_en: logo('zento', 'en', BRONZE),
    logorevamp_ar: logo('zento', 'ar', BRONZE),
    brandlogorevamp: emblem('zento', BRONZE.colour),
    brandlogorevamp_ar: emblem('zento', BRONZE.colour),
    zento_splash_icon_revamp: tile('zento', 'en', BRONZE),
    zento_prelanding_revamp_en: upright('zento', 'en', BRONZE),
    zento_prelanding_revamp_ar: upright('zento', 'ar', BRONZE),
    tabBarZentoActiveRevamp: tab('zento', BRONZE.colour),
    tabBarZentoDeactiveRevamp: tab('zento', '#747474'),
    'zentoae-placeholder-revamp': placeholder('zento'),
    'zqae-placeholder-visual-en-revamp': banner('zento', 'en'),
    'zqae-placeholder-visual-ar-revamp': banner('zento', 'ar'),
  },
  'dovrinae-images': {
    ...renamed(without(dovrin, 'header_logo_en', 'header_logo_ar'), {
      brandLogo: 'brandLogo_en',
      splash: 'splashScreenLogo',
      dovrin_prelanding_en: 'dvOnboarding_en',
      dovrin_prelanding_ar: 'dvOnboarding_ar',
      'dovrin-placeholder': 'dovrinae-placeholder',
    }),
    dovrinActive: tab('dovrin', brands.dovrin.colour),
    dovrinInActive: tab('dovrin', '#69707D'),
  },
  'voltari-images': {
    logo_en: logo('voltari', 'en'),
    // For a black header.
    voltari_header_logo_black: logo('voltari', 'en', { colour: '#F0553A', ink: WHITE }),
    voltari_logo_subHeader: logo('voltari', 'en'),
    placeholder: placeholder('voltari'),
    voltari_splash_3x: upright('voltari', 'en', { colour: '#F0553A', ink: WHITE }),
  },
};

/** Logos of all brands, for the screens of other concepts. */
export const signatures = Object.fromEntries(
  Object.entries(brands).flatMap(([name, { box, stacked: isStacked, colour }]) => {
    const [width, height] = box;
    // No wider than the drawing: empty space at the start would misalign it with text.
    const inBox = (content) => {
      const ink = inkOf(content);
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
      return [
        [`${name}Subscribe`, seal],
        [name + ending, inBox(draw(name, language))],
        [`${name}${ending}Revamp`, inBox(draw(name, language, { colour: INK }))],
        [
          `${name}PwBrandLogo${ending}`,
          { width: 120, height: 48, content: fit(lockup(name, language), 14, 10, 92, 28) },
        ],
        [`ovantiPay_${name}${ending}`, wallet],
      ];
    });
  }),
);
signatures.ombrinIN = signatures.ombrinEN;
signatures.ombrinINRevamp = signatures.ombrinENRevamp;
signatures.harvoLogoEN = signatures.harvoEN;
signatures.harvoLogoAR = signatures.harvoAR;

/** All brands that give points, in three rows. The last one is centred. */
const together = (language, look) => {
  const names = Object.keys(brands).filter((name) => name !== 'ovanti' && name !== 'harvo');
  const inRow = (at) => Math.min(4, names.length - Math.floor(at / 4) * 4);
  const left = (at) => 8 + (at % 4) * 75 + ((4 - inRow(at)) * 75) / 2;
  return {
    width: 307,
    height: 120,
    content: names
      .map((name, at) => fit(lockup(name, language, look), left(at), 6 + Math.floor(at / 4) * 40, 66, 26))
      .join(''),
  };
};
signatures.participatingBrandsEN = together('en');
signatures.participatingBrandsAR = together('ar');
signatures.participatingBrandsENRevamp = together('en', { colour: INK });
signatures.participatingBrandsARRevamp = together('ar', { colour: INK });
