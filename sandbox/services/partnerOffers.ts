import type { Language } from '../catalogue/types';
import {
  findOutlets,
  isLocked,
  isRedeemed,
  merchants,
  metresTo,
  offerCategories,
  offersOf,
  openOutletsOf,
  redeemOffer,
} from '../loyalty/partnerOffers';
import type { Account } from '../people/accounts';
import { bannerName, fileName } from '../pictures/pictureName';
import type { World } from '../world';

const PAGE = 10;
const SCENES: Record<string, Parameters<typeof bannerName>[0]> = {
  'Saffron Table': 'dining',
  'Olive & Smoke': 'kitchen',
  'Little Lantern': 'ramadan',
  'Bay Leaf Kitchen': 'appliances',
  'Stillwater Spa': 'beauty',
  'Cedar Bath House': 'fragrance',
  'Northlight Yoga': 'workout',
  'Dune Riders': 'summer',
  'Glass Bottom Boats': 'travel',
  'Skyline Climbing': 'shoes',
  'Paper Moon Cinema': 'sound',
};

export interface Caller {
  world: World;
  account: Account;
  language: Language;
  url: string;
}

export interface OffersQuery {
  keyword?: string;
  category?: string;
  lat?: number | string;
  /** The longitude, as the partner calls it. */
  lang?: number | string;
  offset?: number;
}

const pictureAt = (url: string, name: string, width: number, height: number): string =>
  new URL(`/svc/images/i/varnel/${fileName(name, width, height)}`, url).href;
const photoOf = (url: string, name: string) => pictureAt(url, bannerName(SCENES[name] ?? 'living'), 750, 420);
const logoOf = (url: string, name: string) =>
  new URL(`/svc/images/offer-partners/${encodeURIComponent(name)}`, url).href;

/** The position needs both figures. */
const placeOf = ({ lat, lang }: Pick<OffersQuery, 'lat' | 'lang'>) =>
  Number(lat) && Number(lang) ? { latitude: Number(lat), longitude: Number(lang) } : undefined;

const town = { en: 'Dubai', ar: 'دبي' };

export const categoryList = ({ language, url }: Pick<Caller, 'language' | 'url'>) => ({
  data: {
    categories: offerCategories.map(({ code, name }) => ({
      display_name: name[language],
      api_name: code,
      analytics_category_name: name.en,
      image: new URL(`/svc/images/offer-categories/${code}`, url).href,
    })),
  },
});

export function offerList({ account, language, url }: Caller, query: OffersQuery) {
  const from = placeOf(query);
  const { keyword = '', category = '', offset = 0 } = query;
  const outlets = findOutlets({ keyword, category, from });
  return {
    data: {
      total_records: outlets.length,
      outlets: outlets.slice(offset, offset + PAGE).map((outlet) => ({
        merchant_id: outlet.merchant.id,
        merchant_name: outlet.merchant.name,
        name: outlet.name[language],
        is_locked: isLocked(account, outlet.merchant),
        lat: outlet.latitude,
        lang: outlet.longitude,
        human_location: `${outlet.name[language]}, ${town[language]}`,
        distance: metresTo(outlet, from),
        photo_url: photoOf(url, outlet.merchant.name),
        logo_url: logoOf(url, outlet.merchant.name),
      })),
    },
  };
}

export function merchantDetails({ world, account, language, url }: Caller, id: string, query: OffersQuery) {
  const merchant = merchants.find((one) => one.id === id);
  if (!merchant) return undefined;
  const from = placeOf(query);
  const locked = isLocked(account, merchant);
  return {
    data: {
      name: merchant.name,
      logo_url: logoOf(url, merchant.name),
      photo_url: photoOf(url, merchant.name),
      outlets: openOutletsOf(merchant).map((outlet) => ({
        id: outlet.id,
        name: outlet.name[language],
        human_location: `${outlet.name[language]}, ${town[language]}`,
        distance: metresTo(outlet, from),
        lat: outlet.latitude,
        lng: outlet.longitude,
      })),
      offers: offersOf(merchant).map((offer) => ({
        offer_id: offer.id,
        product_id: offer.product,
        name: offer.name[language],
        details: { en: 'Once a year, any day of the week', ar: 'مرة في السنة، في أي يوم من الأسبوع' }[
          language
        ],
        is_locked: locked,
        redeemability: locked ? 0 : isRedeemed(world, account, offer.id) ? 1 : 2,
      })),
    },
  };
}

export interface RedeemRequest {
  offer_id?: string;
  outlet_id?: string;
  merchant_pin?: string;
}

const WHY = {
  unknown: { en: 'This offer is not available here', ar: 'هذا العرض غير متاح هنا' },
  locked: { en: 'Your tier does not include this offer yet', ar: 'مستواك لا يشمل هذا العرض بعد' },
  'wrong pin': { en: 'This PIN is not correct', ar: 'الرقم السري غير صحيح' },
  used: { en: 'You have used this offer already', ar: 'سبق أن استخدمت هذا العرض' },
};

/** Redeems an offer. Gives the text of a refusal. */
export function redeem({ world, account, language }: Caller, request: RedeemRequest): string | undefined {
  const { offer_id: offer = '', outlet_id: outlet = '', merchant_pin: pin = '' } = request;
  const outcome = redeemOffer(world, account, { offer, outlet, pin });
  return outcome === 'redeemed' ? undefined : WHY[outcome][language];
}
