/*
 * Supplies the texts, colours, links and pictures that go with an experience's slot. metadataOf is
 * the way in: it handles two slots that need picture addresses itself, then looks the name up
 * among the buttons, the headings and the other texts, and the first match answers. The result is
 * a list in every case, with one entry for a known slot and none for the rest. The tables are
 * fixed, and only the pictures depend on the address function that the caller passes.
 */
import type { PictureAddress } from '../search/hits';

/** The editors' texts and colours for some slots. */
const TEXTS: Record<string, Record<string, unknown>> = {
  CheckoutNow: {
    text: 'Check out now',
    text_ar: 'أتمم الشراء الآن',
    backgroundColor: '#0a7d5a',
    color: '#ffffff',
    font: 16,
  },
  PromoView: {
    promo_msg_en: '<div>Free delivery <b>this weekend</b></div>',
    promo_msg_ar: '<div>توصيل مجاني <b>في نهاية هذا الأسبوع</b></div>',
    promo_bg_color: '#1c2b4a',
    promo_navigation: true,
    promo_link: '/offers',
  },
  CustomizeBlueStrip: {
    promo_msg_en: '<div>Two of these, and <b>the third is on us</b></div>',
    promo_msg_ar: '<div>اشترِ قطعتين <b>والثالثة علينا</b></div>',
    promo_bg_color: '#1d4fa3',
  },
  HtmlData: {
    promo_html_en: '<p><b>10% off</b> with the code WELCOME10</p>',
    promo_html_ar: '<p><b>خصم 10%</b> مع الرمز WELCOME10</p>',
  },
  RotatingPromoStrip: {
    promo_msg_en: '<div>New here? 10% off with <b>WELCOME10</b></div>',
    promo_msg_ar: '<div>جديد لدينا؟ خصم 10% مع <b>WELCOME10</b></div>',
    promo_bg_color: '#8a3b12',
  },
  PLPFilterLabelConfig: { filter: 'Refine', filter_ar: 'تصفية', sort: 'Order', sort_ar: 'ترتيب' },
  /** Products come with one call. */
  PdpApiType: { type: 'full' },
  /** The best sellers of the whole shop count as the most relevant products. */
  ReRankPLPAlgoliaInfo: { relevanceSuffix: 'best-seller' },
  PLPATCConfig: { text: 'Add', text_ar: 'أضف', position: 'bottom' },
  PLPProductNameConfig: { lines: 1 },
};

/** Headings that are tried out for rails. */
const TITLES: Record<string, [en: string, ar: string]> = {
  PDPYouMayLikeMonetate: ['Made for you', 'اخترناها لك'],
  PDPYouMayLikeVue: ['Made for you', 'اخترناها لك'],
  CrossSelling: ['Complete it', 'أكمل إطلالتك'],
  CrossSellingFromVue: ['Complete it', 'أكمل إطلالتك'],
  CustomersAlsoViewed: ['Others looked at', 'شاهدها آخرون'],
  CustomersAlsoViewedFromVue: ['Others looked at', 'شاهدها آخرون'],
  CartYouMayLike: ['Something more?', 'هل تود إضافة المزيد؟'],
  CartYouMayLikeVue: ['Something more?', 'هل تود إضافة المزيد؟'],
  CartRecFreeShipping: ['One of these, and delivery is free', 'أضف واحدة منها واحصل على توصيل مجاني'],
  CartRecFreeShippingFromVue: ['One of these, and delivery is free', 'أضف واحدة منها واحصل على توصيل مجاني'],
};

/**
 * Every button gets this same look; only the words differ by slot.
 */
const buttonLook = { backgroundColor: '#c0392f', color: '#ffffff', font: 16 };
/**
 * Keyed by slot, with English first and Arabic second. metadataOf reads the pairs by position, so
 * the order matters.
 */
const BUTTONS: Record<string, [en: string, ar: string]> = {
  CheckoutNow: ['Check out safely', 'أتمم الشراء بأمان'],
  CTA_Button: ['Pay now', 'ادفع الآن'],
  CTA_Button_COD: ['Place the order', 'أرسل الطلب'],
  CTA_Buynow_Button: ['Buy it now', 'اشترِه الآن'],
  CTA_BuynowButton_COD: ['Order it now', 'اطلبه الآن'],
};

/** Replaces the page's first banners, in the form of the content service. */
function slotForShopper(address: PictureAddress) {
  // Only the host is wanted, with its port if it has one, so that the banner points at the same
  // server as other pictures. The address must be absolute, since new URL throws on a relative one
  // without a base.
  const { host } = new URL(address('banner_gifts'));
  // The picture is given in parts, as host, endpoint and name, and not as one finished address.
  // The link and its text are lists that belong together by position.
  const banner = {
    _meta: { name: 'for-this-shopper' },
    mobileImage: { defaultHost: `${host}/svc/images`, endpoint: 'varnel', name: 'banner_gifts_750x576' },
    urlLinkList: ['/offers'],
    linkTextList: ['For you'],
  };
  // The component holds a list of banners, here with a single one.
  const heroes = { type: 'QRTRotatingImagesComponent', rotatingImagesData: [banner] };
  return { slotId: 'HeroSlot', contentTypes: [heroes] };
}

/** Facts of a slot; empty for slots that are only shown or hidden. */
export function metadataOf(slot: string, address: PictureAddress): Record<string, unknown>[] {
  // Both languages share one picture and one page, so a difference between them can't be seen with
  // this slot.
  if (slot === 'KSA_Banner') {
    const picture = address('banner_living', 750, 225);
    const page = '/short-national-address';
    return [{ banner_url_en: picture, banner_url_ar: picture, banner_info_en: page, banner_info_ar: page }];
  }
  // Built on each call because its host comes from the address function, unlike the fixed tables.
  if (slot === 'CustomUserSlots') return [slotForShopper(address)];
  // Undefined for a slot that is no button, although the Record type doesn't say so; the check
  // below is needed.
  const button = BUTTONS[slot];
  if (button) return [{ text: button[0], text_ar: button[1], ...buttonLook }];
  const title = TITLES[slot];
  if (title) return [{ text: title[0], text_ar: title[1] }];
  // The entry is the table's own object, not a copy. A caller that changed it would change the
  // answers to later requests.
  return TEXTS[slot] ? [TEXTS[slot]] : [];
}
