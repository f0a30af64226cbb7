import type { Position } from '@/platform/PositionTypes';

export interface Category {
  display_name: string;
  api_name: string;
  /** Name in English, whatever the app's language. */
  analytics_category_name: string;
  image?: string;
}

export interface OfferEntry {
  merchant_id: string;
  merchant_name: string;
  name: string;
  is_locked: boolean;
  human_location: string;
  /** Distance in metres; missing without the shopper's position. */
  distance?: number;
  photo_url: string;
  logo_url: string;
}

interface OffersRequest {
  keyword: string;
  category: string;
  offset: number;
  position?: Position;
}

export interface OffersPage {
  outlets?: OfferEntry[];
  total_records?: number;
}

export interface Outlet {
  id: string;
  name: string;
  human_location: string;
  distance?: number;
}

/** States of an offer. */
export const redeemabilityStatus = { redeemed: 1, redeemable: 2 } as const;

export interface PartnerOffer {
  offer_id: string;
  product_id: string;
  name: string;
  details: string;
  is_locked: boolean;
  redeemability?: number;
  /** Redeemed on this phone a moment ago. */
  isJustRedeemed?: boolean;
}

export interface Merchant {
  name: string;
  photo_url?: string;
  logo_url: string;
  outlets?: Outlet[];
  offers?: PartnerOffer[];
}

interface Redemption {
  offer_id: string;
  outlet_id: string;
  merchant_pin: string;
  product_id: string;
}

/** Calls about the partners' offers, at either back end. */
export interface OffersService {
  getCategories(): Promise<Category[]>;
  getOffers(request: OffersRequest): Promise<OffersPage>;
  getMerchant(id: string, position?: Position): Promise<Merchant>;
  /** Redeems an offer. Resolves with whether that has worked, or with nothing if the answer doesn't say. */
  redeem(request: Redemption): Promise<boolean>;
}
