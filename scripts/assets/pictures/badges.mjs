/*
 * Draws delivery tags, banners, wallet buttons and the signs of the loyalty programme, as SVG
 * content with a width and height. Where a label has an icon, the Arabic version swaps sides: the
 * icon moves to the right and the text box to the left. Tags and strips measure their drawn text
 * and scale it into the room beside the icon, so words of different length fit. The finished table
 * is made while the module loads and goes into the img folder.
 */
import { sparkle } from '../marks.mjs';
import { fit, lockup, mark } from './lockups.mjs';
import { BLUE, GOLD, GREEN, INK, icon, ORANGE, square, WHITE, words, wordsIn } from './pen.mjs';
import { inkOf } from './render.mjs';

/** A coloured tag with an icon where its line begins. */
function tag(text, { width, height, ground, language = 'en', name = 'lightning', radius = 2 }) {
  // The icon keeps 3 points above and below. In a tag of 70 by 18 it is 12 wide and covers 5 to
  // 17, and the text gets 20 to 65, which leaves 5 at the end.
  const side = height - 6;
  const inArabic = language === 'ar';
  const letters = words(text, { colour: WHITE, language });
  const ink = inkOf(letters);
  // The icon is aligned with the letters' body, without the parts of Arabic letters above and below it.
  const line = inkOf(words(inArabic ? 'ه' : text, { language }));
  // `fit` centres the box it is given, so the box is made even around the middle of the line. Ink
  // from 10 to 40 with the line's middle at 20 gives a reach of 20 and a box from 0 to 40, whose
  // centre is 20 again. Centring the bare ink would move the letters whenever more of it stands on
  // one side.
  const middle = line.y + line.height / 2;
  const reach = Math.max(middle - ink.y, ink.y + ink.height - middle);
  return {
    width,
    height,
    content: `<rect width="${width}" height="${height}" rx="${radius}" fill="${ground}"/>
      ${icon(name, { x: inArabic ? width - side - 5 : 5, y: 3, size: side, colour: WHITE, weight: 'fill' })}
      ${fit(letters, inArabic ? 5 : side + 8, 2, width - side - 13, height - 4, { ...ink, y: middle - reach, height: 2 * reach })}`,
  };
}

const express = { height: 18, ground: ORANGE };
const faster = { height: 18, ground: GREEN, name: 'rocket-launch' };

/**
 * The text box is 255 wide and 16 high: 64 to 319 in English, 60 to 315 in Arabic, where the truck
 * starts at 325. Longer texts shrink to fit it.
 */
const strip = (text, language) => {
  const letters = words(text, { language, colour: WHITE });
  const inArabic = language === 'ar';
  return {
    width: 375,
    height: 40,
    content: `<defs><linearGradient id="s"><stop stop-color="#B0440A"/><stop offset="1" stop-color="#D9661F"/></linearGradient></defs>
      <rect width="375" height="40" fill="url(#s)"/>
      ${icon('truck', { x: inArabic ? 325 : 24, y: 8, colour: WHITE, weight: 'fill' })}
      ${fit(letters, inArabic ? 60 : 64, 12, 255, 16, inkOf(letters))}`,
  };
};

/**
 * Both versions keep the same margins: the gift stands 8 from its edge, and the text box of 66
 * ends 10 from the other one.
 */
const invitation = (text, language) => ({
  width: 104,
  height: 28,
  content: `<rect width="104" height="28" rx="14" fill="#FFF4D6" stroke="#E3C57A"/>
    ${icon('gift', { x: language === 'ar' ? 80 : 8, y: 6, size: 16, colour: GOLD, weight: 'fill' })}
    ${wordsIn(text, language === 'ar' ? 10 : 28, 8, 66, 12, { colour: '#6B4E12', language })}`,
});

const WALLET_NAME = { en: 'ovantiPay', ar: 'أوفانتي باي' };

/** The wallet's sign: the programme's coin before its name. */
const walletName = (language, { colour = INK, coin = GOLD, width = 92, height = 24 } = {}) => {
  // At 92 by 24 the coin's box is 22 wide, from 0 in English and from 68 in Arabic. The name gets
  // 62: from 28 to 90, or from 0 to 62.
  const inArabic = language === 'ar';
  return {
    width,
    height,
    content:
      fit(mark('ovanti', coin), inArabic ? width - height : 0, 1, height - 2, height - 2) +
      wordsIn(WALLET_NAME[language], inArabic ? 0 : height + 4, 3, width - height - 6, height - 6, {
        colour,
        face: 'Readex Pro',
      }),
  };
};

/**
 * The lockup keeps its proportions and is centred, so one side of the area may stay partly empty.
 */
const programme = (width, height, language, look) => ({
  width,
  height,
  content: fit(lockup('ovanti', language, look), 0, 0, width, height),
});

/**
 * Each measure is a share of the size, so the coin looks alike at 16, 24 and 60. At 60 the rim has
 * a radius of 23.4 and the star one of 16.2.
 */
const coin = (size) => ({
  width: size,
  height: size,
  content: `<defs><linearGradient id="c" x2="0" y2="1"><stop stop-color="#F6D27A"/><stop offset="1" stop-color="#C08C2C"/></linearGradient></defs>
    <circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="url(#c)"/>
    <circle cx="${size / 2}" cy="${size / 2}" r="${size * 0.39}" fill="none" stroke="#8A6420" stroke-opacity="0.45" stroke-width="${size * 0.04}"/>
    <path d="${sparkle(size / 2, size / 2, size * 0.27)}" fill="#7A5614"/>`,
});

/**
 * The crown fills the full height, and the name gets 0.72 of it with 0.14 free above and below. At
 * 84 by 24 the name's box runs from 27 to 83.
 */
const crestle = (width, height, colour) => ({
  width,
  height,
  content:
    icon('crown-simple', { x: 0, y: 0, size: height, colour, weight: 'fill' }) +
    wordsIn('crestle', height + 3, height * 0.14, width - height - 4, height * 0.72, {
      colour,
      face: 'El Messiri',
    }),
});

const walletButton = (text, language) => ({
  width: 160,
  height: 44,
  content: `<rect width="160" height="44" rx="6" fill="#000"/>
    ${icon('wallet', { x: language === 'ar' ? 124 : 12, y: 10, colour: WHITE, weight: 'fill' })}
    ${wordsIn(text, language === 'ar' ? 14 : 46, 14, 100, 16, { colour: WHITE, language })}`,
});

/**
 * Keys become file names, and buildPictures rejects two that differ only in capitals. A key also
 * found in signs, scenes or themed replaces the picture there. Texts end up in SVG markup, which
 * is why the ampersand is written as an entity.
 */
export const badges = {
  expressTagBadgeEn: tag('EXPRESS', { ...express, width: 70 }),
  expressTagBadgeAr: tag('سريع', { ...express, width: 60, language: 'ar' }),
  fasterTagBadge: tag('FASTER', { ...faster, width: 64 }),
  fasterTagBadgeAR: tag('أسرع', { ...faster, width: 56, language: 'ar' }),
  plpStripBannerExpressEn: strip('Express delivery on marked items', 'en'),
  plpStripBannerExpressAr: strip('توصيل سريع للمنتجات المختارة', 'ar'),
  shareAndEarnEn: invitation('Share &amp; earn', 'en'),
  shareAndEarnAr: invitation('شارك واربح', 'ar'),

  crestleLogo: crestle(84, 24, '#6D1F4B'),
  crestlePriceLogo: crestle(55, 16, '#6D1F4B'),
  appleWalletButton: walletButton('Add to wallet', 'en'),
  appleWalletButtonAR: walletButton('أضف إلى المحفظة', 'ar'),

  ovantiIcon: coin(24),
  ovantiIconNew: coin(60),
  ovantiCoin: coin(16),
  ovantiNewLogo: coin(60),
  varnelRewardsIcon: square(24, icon('medal', { colour: BLUE, weight: 'fill' })),
  ovantiBlackIcon: square(32, fit(mark('ovanti', INK), 1, 1, 30, 30)),
  ovantiLogoInWidget: programme(96, 28, 'en', { colour: WHITE }),
  ovantiPayIconEN: walletName('en'),
  ovantiPayIconAR: walletName('ar'),
  ovantiPayPDPLogoEN: walletName('en'),
  ovantiPayPDPLogoAR: walletName('ar'),
};
