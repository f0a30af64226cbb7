import { type Found, find } from '../catalogue/catalogue';
import type { CountryCode } from '../catalogue/concepts';
import { rounder } from '../catalogue/countries';
import { findArea } from '../catalogue/places';
import { hasMembers } from '../catalogue/prices';
import type { Shopper } from '../catalogue/shoppers';
import { deliveryTerms, type Terms } from '../delivery/deliveryTerms';
import { type DeliveryMode, type PlannedParcel, planParcels } from '../delivery/parcelPlan';
import { pointsFor } from '../loyalty/points';
import { offerFor } from '../payment/cardOffers';
import { cashFees } from '../payment/cashFee';
import type { Cart, Line } from './Cart';
import { type OfferOutcome, offersOf, type Piece } from './cartOffers';
import { findVoucher } from './vouchers';

export interface PricedLine {
  line: Line;
  article: Found;
  /** Price of a piece. */
  price: number;
  was: number;
  offer?: OfferOutcome;
  /** Price of the line after its offer. */
  total: number;
}

type Fleet = 'courier' | 'fleet' | 'pickUp' | 'virtual';

export interface Shipment {
  by: Fleet;
  lines: PricedLine[];
  charge: number;
  /** Worth of its goods, which decides the charge. */
  worth: number;
  /** True for goods that are delivered without a charge. */
  isFree: boolean;
  /** The code that pays for the delivery, with the usual charge. */
  paidBy?: { code: string; saving: number };
}

export interface PricedCart {
  lines: PricedLine[];
  units: number;
  /** Sum of all lines before offers. The next field has the offers' savings. */
  goods: number;
  offerSaving: number;
  vouchers: { code: string; saving: number }[];
  /** Savings by the card's bank. */
  cardSaving: number;
  donation: number;
  shipments: Shipment[];
  /** Parcels. Several of them may be charged as one shipment. */
  parcels: PlannedParcel<PricedLine>[];
  delivery: number;
  /** Only for a cart that is paid on delivery. */
  cashFee: number;
  total: number;
  loyaltyPoints: number;
}

const sum = (amounts: number[]): number => amounts.reduce((total, amount) => total + amount, 0);

type Groups = Shopper['groups'];

/** Employees pay less everywhere, paid members only at the shop that sells memberships. */
export function priceOf({ product, sku }: Found, country: CountryCode, groups: Groups = []) {
  const { now, was, employee } = (sku.prices ?? product.prices)[country];
  const paysLess = groups.includes('EMPLOYEE') || (groups.includes('CRESTLE') && hasMembers(product));
  return { price: paysLess && employee > 0 ? employee : now, was };
}

const fleetOf = ({ product: { delivery } }: Found, mode: DeliveryMode): Fleet => {
  if (delivery.virtual) return 'virtual';
  if (mode !== 'home') return 'pickUp';
  return delivery.largeItem ? 'fleet' : 'courier';
};

const FREE: Terms = { charge: 0, freeFrom: 0 };

/** Delivery terms. Collecting from a store of the group costs nothing. */
function termsOf({ country, mode }: Cart, by: Fleet): Terms {
  if (by === 'virtual') return FREE;
  if (by === 'pickUp') return mode === 'point' ? deliveryTerms[country].point : FREE;
  return deliveryTerms[country][by];
}

/** Surcharge for faster delivery. It applies even where delivery is free. */
function hurryOf({ country, slot, isSameDay }: Cart, by: Fleet): number {
  const { express, sameDay } = deliveryTerms[country];
  if (by === 'fleet' && slot?.isExpress) return express;
  return by === 'courier' && isSameDay ? sameDay : 0;
}

/** The price of bringing the large items on an ordinary day. */
export function chargeForLarge(cart: Cart, { shipments }: Pick<PricedCart, 'shipments'>): number {
  const shipment = shipments.find(({ by }) => by === 'fleet');
  return shipment ? shipment.charge - hurryOf(cart, 'fleet') : 0;
}

function shipmentsOf(cart: Cart, lines: PricedLine[], groups: Groups): Shipment[] {
  const isFreeLine = ({ line, article }: PricedLine): boolean =>
    line.isGift || (groups.includes('CRESTLE') && hasMembers(article.product));
  return (['courier', 'fleet', 'pickUp', 'virtual'] as const).flatMap((by) => {
    const shipmentLines = lines.filter(({ article }) => fleetOf(article, cart.mode) === by);
    if (shipmentLines.length === 0) return [];
    const worth = sum(shipmentLines.map(({ total }) => total));
    const { charge, freeFrom } = termsOf(cart, by);
    const isFree = worth >= freeFrom || shipmentLines.every(isFreeLine);
    const baseCharge = isFree ? 0 : charge;
    const code = baseCharge > 0 ? cart.vouchers.find((each) => findVoucher(each)?.frees === by) : undefined;
    return [
      {
        by,
        lines: shipmentLines,
        worth,
        isFree,
        charge: (code ? 0 : baseCharge) + hurryOf(cart, by),
        paidBy: code ? { code, saving: baseCharge } : undefined,
      },
    ];
  });
}

/** All amounts of a cart. Both back ends send them; the app never calculates them. */
export function priceCart(cart: Cart, groups: Groups = []): PricedCart {
  const round = rounder(cart.country);
  const entries = cart.lines.flatMap((line) => {
    const article = find(line.sku);
    if (!article) return [];
    const price = line.isGift ? { price: 0, was: 0 } : priceOf(article, cart.country, groups);
    return [{ line, article, ...price }];
  });
  const pieces = entries.flatMap(({ line, article, price }) =>
    Array.from({ length: line.quantity }, (): Piece => ({ lineId: line.id, article, price })),
  );
  const offers = offersOf(pieces, cart.country);
  const lines = entries.map((entry): PricedLine => {
    const offer = offers.get(entry.line.id);
    const saving = round(offer?.saving ?? 0);
    return {
      ...entry,
      offer: offer && { ...offer, saving },
      total: round(entry.price * entry.line.quantity - saving),
    };
  });
  const goods = round(sum(lines.map(({ price, line }) => price * line.quantity)));
  const offerSaving = round(sum(lines.map(({ offer }) => offer?.saving ?? 0)));
  const vouchers = cart.vouchers.map((code) => {
    const { percent = 0, covers = () => true } = findVoucher(code) ?? {};
    const covered = sum(lines.filter(({ article }) => covers(article)).map(({ total }) => total));
    return { code, saving: round((covered * percent) / 100) };
  });
  const afterCodes = round(goods - offerSaving - sum(vouchers.map(({ saving }) => saving)));
  const cardSaving = round((afterCodes * (offerFor(cart.cardBin)?.percent ?? 0)) / 100);
  const shipments = shipmentsOf(cart, lines, groups);
  const delivery = round(sum(shipments.map(({ charge }) => charge)));
  const cashFee = cart.tenders.some(({ kind }) => kind === 'cash') ? cashFees[cart.country] : 0;
  const worth = round(afterCodes - cardSaving);
  const donation = cart.donation ?? 0;
  return {
    lines,
    units: sum(lines.filter(({ line }) => !line.parent).map(({ line }) => line.quantity)),
    goods,
    offerSaving,
    vouchers,
    cardSaving,
    donation,
    shipments,
    parcels: planParcels(lines, cart.mode, findArea(cart.area)),
    delivery,
    cashFee,
    total: round(worth + delivery + cashFee + donation),
    loyaltyPoints: pointsFor(worth, cart.country),
  };
}
