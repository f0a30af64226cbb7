import { special } from '../../sandbox/catalogue/catalogue';
import { asEarlierRelease } from './earlierRelease';
import { FOLDED, UNFOLDED } from './Handset';
import type { Root } from './hostBundles';
import { UPDATE } from './modules/hostApp';
import { openEverything, restartFromApp } from './openEverything';
import type { Bundle } from './startPhone';
import {
  agreeInBankApp,
  allowInSettings,
  chooseElsewhere,
  correctAddress,
  endPages,
  fill,
  follow,
  hasNot,
  type Leg,
  loseDirection,
  pass,
  press,
  refuseCountry,
  report,
  resize,
  see,
  send,
  shopIn,
  showAgain,
  signal,
  startAgain,
  swipeBack,
  turnPictures,
} from './steps';

export interface Shopper {
  /** The root that serves the country. */
  root: Root;
  language: 'en' | 'ar';
  /** Name of the country in the shopper's language, as on the first page. */
  country: string;
  /** The beginning of a search word with results. */
  word: string;
  email: string;
  /** Whether product pages open without a chosen size, and ask for it. */
  isSizeAsked: boolean;
}

/** The attribution kit's event for a link into the shop. */
const ADVERTISED = {
  params: {
    '+clicked_branch_link': true,
    '+rn_cached_initial_event': true,
    $canonical_url: '/ae/en/search?q=shoes',
  },
};

const LINK = 'zento://shop/ae/en/search?q=shoes';
const PUSH = { url: LINK, campaign: LINK };

/** Another app changes the language there and back. The layout follows at once, and only a new link opens. */
const languageOfOtherApp = (root: Root, language: string): Leg[] => {
  const other = language === 'ar' ? 'en' : 'ar';
  const restart = [chooseElsewhere(other), restartFromApp, see(/^product-/), hasNot('productGrid')];
  const start = [chooseElsewhere(language), startAgain({ link: LINK }), see('productGrid')];
  return [
    ['restart in the language of another app', ...restart, shopIn(root, other)],
    ['start by a link in the language of another app', ...start, shopIn(root, language)],
  ];
};

const directionOfOtherLanguage = (root: Root, language: string): Leg => [
  'start in the direction of another language',
  ...[loseDirection, startAgain(), see(/^product-/), shopIn(root, language)],
];

const REFUSED: Leg = ['refused country', refuseCountry, pass(/^product-/, 'btnShopAll', 'btnOnBoarding')];

const NAMED = [press(/^btnSizeVariant_/), press('btnAddToBasketButton')];
/** Adds a product whose page asks for the size. */
const ASKED = [
  press('btnAddToBasketButton'),
  see('sizeSheet'),
  press(/^btnSizeVariant_/),
  press('btnQuestionAction'),
];

/** From the day after tomorrow on, because late in the evening earlier days have no times left. */
function dayWithTimes(): RegExp {
  const soon = [0, 1].map((days) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10));
  return new RegExp(`^day-(?!${soon.join('|')})`);
}

const LABEL = { codeStringValue: special.standard.colours[0].skus[0].barcode, codeFormat: 'ean-13' };

/** The shopper allows the camera only later, in the phone's settings. */
const scan = [
  press('btnScan'),
  see('txtCameraError'),
  allowInSettings,
  signal(/^CKCamera$/, 'topReadCode', LABEL),
  see('btnAddToBasketButton'),
];

const findMe = [
  press('btnAddNewAddress'),
  press('btnChangeMapLocationButton'),
  press('btnLocateMe'),
  see(/Downtown Dubai|وسط مدينة دبي/),
];

const findStore = [
  startAgain({ link: 'zento://shop/ae/en/storelocator' }),
  signal(/Marker$/, 'topPress', {}),
  see('addressBar'),
];

const film = [
  follow(`zento://shop/ae/en/p/${special.videoFirst.id}`),
  signal(/^RCTVideo$/, 'topVideoLoad', {}),
];

/** Ends with the phone folded, as it is most of the time. */
const unfoldAndFold = [resize(UNFOLDED), resize(FOLDED)];

const toBasket = pass('btnProceedToCheckoutButton', 'btnSkipPages', 'tab-Basket');
/** Main buttons of the basket and the delivery step. */
const GO_ON = /^b(tn)?ProceedTo/;
const toPayment = pass(/^mode_COD/, GO_ON);

const chooseTime = () => [pass(/^day-/, GO_ON), press(dayWithTimes()), press(/^time-/)];

const promoCode = [
  press('btnApply'),
  fill('txtPromoCode', 'WELCOME10'),
  press('btnSubmit'),
  see('code_WELCOME10'),
  press('btnCodesDone'),
];

const message = [
  follow('zento://shop/ae/en/write-to-us'),
  press('topic'),
  press(/^(btnDoneButton$|lbl\+)/),
  fill('txt_feedback', 'Where is my order?'),
  press('btnIsSubmitButton'),
  see('toast'),
];

const purchases = [follow('zento://shop/ae/en/order-history'), see('nothingYet'), hasNot('ordersMissing')];

const redeemOffer = [
  startAgain({ link: 'zento://shop/ae/en/tier-offers' }),
  press('offerEntry'),
  press('btnRedeem'),
  fill('txtCode1', '1'),
];

const search = (word: string) => [
  press('tiSearchInput'),
  fill('tiSearchInput', word),
  press('QuerySuggestion0'),
];

/** Choices remain until the shopper discards them. */
const filters = [
  press('btnFilter'),
  press('RefineElements1'),
  press(/^txtRefineSelectionText_/),
  swipeBack,
  press(/^chosen_/),
  press('toFilterCross'),
];

/** A shopper's walk through the app on a new phone. Elements are found by their test id or their text. */
export const walk = (
  { root, language, country, word, email, isSizeAsked }: Shopper,
  os: Bundle['os'],
): Leg[] => [
  ['first launch', press(country), press('btnContinue'), pass('tab-Home', 'btnShopAll', 'btnOnBoarding')],
  ['home page', see(/^product-/), shopIn(root, language), resize(FOLDED)],
  ['search', ...search(word)],
  ['listing', see(/^product_/), ...unfoldAndFold],
  ['filters', ...filters],
  ['product page', press(/^product_/), turnPictures, ...unfoldAndFold, ...(isSizeAsked ? ASKED : NAMED)],
  ['basket', press('btnCheckoutNow'), see('btnProceedToCheckoutButton'), ...unfoldAndFold],
  ['promo code', ...promoCode],
  ['guest’s start after an update', asEarlierRelease, startAgain(), see(/^product-/), see('basketBadge')],
  ['label in the store', ...scan, startAgain()],
  ['checkout', correctAddress(email), toBasket, press('btnProceedToCheckoutButton')],
  ['sign-in', fill('txtEmail', email), fill('txtPassword', 'Sandbox2024'), press('btnIsSubmitButton')],
  ['delivery', see('btnAddNewAddress'), resize(UNFOLDED)],
  ...(root === 'hybris' ? [['corrected address', press('btnAcceptAddress')] satisfies Leg] : []),
  ['own position on the map', ...findMe],
  ['message to the shop', ...message],
  ['purchases', ...purchases],
  ['store on the map', ...findStore],
  ['film of a product', ...film],
  ['partner’s offer', ...redeemOffer],
  ['start by an advertisement', startAgain({ events: [['attributedLink', ADVERTISED]] }), see('productGrid')],
  ['start by a push message', startAgain({ link: LINK, events: [['pushOpened', PUSH]] }), see('productGrid')],
  ['start by the app itself', restartFromApp, see(/^product-/), hasNot('productGrid')],
  ...(os === 'ios' ? languageOfOtherApp(root, language) : [directionOfOtherLanguage(root, language)]),
  ['second start', startAgain(), see(/^product-/), see('basketBadge')],
  ['new activity', showAgain, see(/^product-/), see('basketBadge')],
  ['start after an update', asEarlierRelease, startAgain(), see(/^product-/), see('basketBadge')],
  ['advertisement', ...search(word), see(/^ad-/)],
  ['basket again', toBasket],
  ['delivery day', ...chooseTime()],
  ['app ended at the delivery day', startAgain(), toBasket, ...chooseTime()],
  ['payment', toPayment, ...unfoldAndFold],
  ['app ended at the payment', startAgain(), toBasket, ...chooseTime(), toPayment],
  ['what this phone lacks', hasNot(os === 'android' ? 'mode_APPLEPAY' : 'productZoom')],
  ['order', press(/^mode_COD/), press('btnPlaceYourOrder'), see('thankYou'), ...unfoldAndFold],
  ['second basket', press('btnContinueShopping'), press(/^product-/), ...(isSizeAsked ? ASKED : NAMED)],
  ['second checkout', press('btnCheckoutNow'), pass('txtCvv', GO_ON, /^time-/)],
  ['bank', fill('txtCvv', '121'), press('btnPlaceYourOrder'), see('paymentGateway'), ...unfoldAndFold],
  ['page that the phone has ended', endPages, see('paymentGateway')],
  ['order agreed to in the bank’s app', agreeInBankApp, startAgain(), see('thankYou')],
  ['registration for push messages', report('Engagement.registerForPush')],
  ['crash report', report('CrashReporter.recordTouch', 'btnAddToBasketButton')],
  ['update in reports', send('x_qrt_oattr_code', UPDATE)],
  ['all modules and routes', openEverything],
  ...(root === 'hybris' ? [REFUSED] : []),
];
