/*
 * Draws the payment pictures as SVG fragments with a width and height: single cards, rounded
 * pills, and strips that show a country's payment methods in a row. The single pictures are built
 * first, because a strip looks its cards up by key in the same exported object. The loop at the
 * end then adds the strips to that object, so it holds the finished set only once the module has
 * run to its end.
 */
import { card, GREEN, INK, icon, square, WHITE, wordsIn } from './pen.mjs';

const W = 46;
const H = 30;

/** A plain card with the mode's name: no payment company's own sign. */
const named = (text, colour = INK, language = 'en', ground = WHITE) =>
  card(W, H, wordsIn(text, 4, 10, W - 8, H - 20, { colour, language, weight: 800 }), { ground });

/**
 * The icon is centred on the card: (46 - 22) / 2 = 12 from the left and (30 - 22) / 2 = 4 from the
 * top. A change of W, H or the size needs new offsets.
 */
const drawn = (name, colour = INK) =>
  card(W, H, icon(name, { x: 12, y: 4, size: 22, colour, weight: 'duotone' }));

/**
 * The corner radius is half the height, which makes the ends round. With the default size, the
 * words get 64 - 20 = 44 by 24 - 10 = 14 units.
 */
const pill = (text, colour, ground, language, width = 64, height = 24) => ({
  width,
  height,
  content: `<rect width="${width}" height="${height}" rx="${height / 2}" fill="${ground}"/>${wordsIn(text, 10, 5, width - 20, height - 10, { colour, language, weight: 800 })}`,
});

/**
 * Each entry is read by position below: Latin name, Arabic name, ink, ground.
 */
const later = {
  tabby: ['tabby', 'تابي', '#1F6B52', '#DDF6EC'],
  tamara: ['tamara', 'تمارا', '#8A4A2F', '#FBEADF'],
};
const [tabby, tabbyInArabic, tabbyInk, tabbyGround] = later.tabby;
const [tamara, tamaraInArabic, tamaraInk, tamaraGround] = later.tamara;

export const payments = {
  cardCommon: drawn('credit-card'),
  cvvCard: card(
    W,
    H,
    `<rect x="0.5" y="5" width="${W - 1}" height="6" fill="${INK}"/><rect x="26" y="15" width="14" height="8" rx="2" fill="#FFE3E6" stroke="#C5283D"/>${wordsIn('123', 28, 17, 10, 4)}`,
  ),
  visa: named('Visa', '#22398A'),
  master: named('Mastercard', '#A8321E'),
  amex: named('Amex', '#1F6BA8'),
  mada: named('mada', '#2F6F3E'),
  rupay: named('RuPay', '#2B4A8C'),
  paytm: named('Paytm', '#1B5A8A'),
  mobiKwik: named('MobiKwik', '#2A5DB0'),
  JIO: named('Jio', '#1D3F8F'),
  KNET: named('KNET', '#1E5B96'),
  sadad: named('SADAD', '#6B4A1E'),
  benefitLogo: named('Benefit', '#A32035'),
  napsLogo: named('NAPS', '#7A1F3D'),
  omanNetLogo: named('OmanNet', '#9A1B1F'),
  paypal: named('PayPal', '#1C3F94'),
  applePay: named('Apple Pay'),
  netBanking: drawn('bank'),
  walletCard: drawn('wallet'),
  EMI: drawn('calendar-check'),
  paymentModeCOD: drawn('money', GREEN),

  tabby: named(tabby, tabbyInk, 'en', tabbyGround),
  tabbyAR: named(tabbyInArabic, tabbyInk, 'ar', tabbyGround),
  tamara: named(tamara, tamaraInk, 'en', tamaraGround),
  tamaraAR: named(tamaraInArabic, tamaraInk, 'ar', tamaraGround),
  tamaraRevamp: named(tamara, tamaraInk),
  tamaraRevampAR: named(tamaraInArabic, tamaraInk, 'ar'),
  tabby_rounded_small: pill(tabby, tabbyInk, tabbyGround, 'en'),
  tabby_rounded_small_ar: pill(tabbyInArabic, tabbyInk, tabbyGround, 'ar'),
  tamara_rounded: pill(tamara, tamaraInk, tamaraGround, 'en'),
  tamara_rounded_ar: pill(tamaraInArabic, tamaraInk, tamaraGround, 'ar'),

  appleButtonIcon: square(24, icon('wallet', { colour: WHITE, weight: 'fill' })),
};

/** Cards side by side, for the payment methods of a country. */
function strip(names) {
  const gap = 6;
  // Looks up finished cards, so a name that is not yet a key of `payments` throws. The step is W +
  // gap = 52, so a wider picture, such as a pill, would overlap its neighbour.
  const content = names
    .map((name, at) => `<g transform="translate(${at * (W + gap)} 0)">${payments[name].content}</g>`)
    .join('');
  // The last card has no gap after it: four cards are 4 * 52 - 6 = 202 wide.
  return { width: names.length * (W + gap) - gap, height: H, content };
}

const COD = 'paymentModeCOD';
const common = ['visa', 'master', 'amex'];
/**
 * The order of the names is the order from left to right, and paymentQAAR is paymentQAEN reversed.
 */
const offers = {
  paymentDefault: [...common, COD],
  paymentDefaultIos: [...common, 'applePay', COD],
  paymentUAE: [...common, 'tabby', 'tamara', COD],
  paymentKSA: ['mada', ...common, 'tabby', 'tamara', COD],
  paymentKSAIos: ['mada', ...common, 'applePay', 'tabby', 'tamara', COD],
  paymentKw: ['KNET', 'visa', 'master', COD],
  paymentQAEN: ['napsLogo', 'visa', 'master', COD],
  paymentQAAR: [COD, 'master', 'visa', 'napsLogo'],
};

for (const [name, modes] of Object.entries(offers)) {
  payments[name] = strip(modes);
  // The same strip without cash on delivery. It is drawn anew, so the remaining cards close up and
  // the picture gets narrower.
  payments[`${name}Dropship`] = strip(modes.filter((mode) => mode !== COD));
}
// Outside `offers`, so it gets no Dropship variant.
payments.paymentIN = strip(['visa', 'master', 'rupay', 'amex', 'netBanking', 'paytm', COD]);
