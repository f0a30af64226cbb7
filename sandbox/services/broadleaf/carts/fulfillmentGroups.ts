import type { Cart } from '../../../cart/Cart';
import type { PricedCart, PricedLine, Shipment } from '../../../cart/priceCart';
import { findArea, regionsOf } from '../../../catalogue/places';
import type { Language } from '../../../catalogue/types';
import { pointCalled, storeCalled } from '../../../delivery/chooseDelivery';
import { moneyIn } from './moneyIn';

/** A saved address, a store or a collection point by its id; empty for an address that is not saved. */
export function placeRef({ delivery }: Cart): string {
  if (!delivery || 'email' in delivery) return '';
  if ('address' in delivery) return delivery.address.id;
  return 'store' in delivery ? delivery.store : delivery.point;
}

function placeOf(cart: Cart, language: Language) {
  const { delivery } = cart;
  if (!delivery || 'email' in delivery) return undefined;
  if ('address' in delivery) {
    const { address } = delivery;
    const { area, region, landmark, latitude, longitude } = address;
    return {
      addressLine1: address.line1,
      addressLine2: address.line2,
      blockNumber: address.block,
      addressType: address.type,
      postalCodeCustom: address.postalCode,
      shortNationalAddress: address.shortCode,
      landmark,
      latitude,
      longitude,
      area,
      region,
    };
  }
  const place = 'store' in delivery ? storeCalled(cart, delivery.store) : pointCalled(cart, delivery.point);
  if (!place) return undefined;
  const { name, address, area, latitude, longitude, hours } = place;
  return {
    name: name[language],
    addressLine1: address[language],
    timing: hours[language],
    area,
    region: findArea(area)?.region,
    lat: latitude,
    lng: longitude,
  };
}

const personOf = ({ recipient, country }: Cart) =>
  recipient && {
    fullName: recipient.name,
    emailAddress: recipient.email,
    phonePrimary: { countryCode: country.toUpperCase(), phoneNumber: recipient.mobile },
  };

/** Address and receiver as the cart service writes them. */
function addressOf(cart: Cart, language: Language) {
  const place = placeOf(cart, language);
  if (!place) return personOf(cart);
  const { area, region, ...lines } = place;
  return {
    ...lines,
    id: placeRef(cart),
    ...personOf(cart),
    city: findArea(area)?.name[language] ?? '',
    stateProvinceRegion: regionsOf(cart.country).find(({ code }) => code === region)?.name[language] ?? '',
    regionCode: region,
    regionAreaCode: area,
    postalCode: area,
    country: cart.country.toUpperCase(),
    additionalAttributes: { areaCode: area },
  };
}

interface Group extends Pick<Shipment, 'lines' | 'charge' | 'paidBy'> {
  type: string;
  option: string;
}

/** Vendors' goods have their own groups. The first one has the delivery cost. */
function courierGroups({ lines, charge, paidBy }: Shipment): Group[] {
  const byVendor = new Map<string, PricedLine[]>([['', []]]);
  for (const line of lines) {
    const { vendor } = line.article.product.delivery;
    const code = vendor?.type === 'DROPSHIP' ? vendor.code : '';
    byVendor.set(code, [...(byVendor.get(code) ?? []), line]);
  }
  return [...byVendor]
    .filter(([, vendorLines]) => vendorLines.length > 0)
    .map(([code, vendorLines], at) => ({
      type: code ? `DROPSHIP-${code}` : 'SHIP',
      option: 'Standard',
      lines: vendorLines,
      ...(at === 0 ? { charge, paidBy } : { charge: 0 }),
    }));
}

function groupsOf(cart: Cart, shipment: Shipment): Group[] {
  const { by, lines, charge, paidBy } = shipment;
  const oneGroup = (type: string, option: string): Group[] => [{ type, option, lines, charge, paidBy }];
  switch (by) {
    case 'courier':
      return courierGroups(shipment);
    case 'fleet':
      return oneGroup(
        'CONCEPT_DELIVERY',
        `Concept Delivery ${cart.slot?.isExpress ? 'Express' : 'Standard'}`,
      );
    case 'pickUp':
      return cart.mode === 'point' ? oneGroup('SHIP', 'Collection Point') : oneGroup('PICKUP', 'Pick Up');
    case 'virtual':
      return oneGroup('VIRTUAL', 'Virtual');
  }
}

/** Goods that are delivered together. */
export function fulfillmentGroups(cart: Cart, { shipments }: PricedCart, language: Language) {
  const { slot } = cart;
  const address = addressOf(cart, language);
  const money = moneyIn(cart.country);
  return shipments
    .flatMap((shipment) => groupsOf(cart, shipment))
    .map(({ type, option, lines, charge, paidBy }, at) => ({
      referenceNumber: at + 1,
      type,
      fulfillmentOption: { name: option },
      totalFulfillmentPrice: money(charge),
      // Digital goods have a recipient and no place.
      address: type === 'VIRTUAL' ? personOf(cart) : address,
      attributes: type === 'PICKUP' ? {} : { addressRefId: cart.mode === 'home' ? placeRef(cart) : '' },
      ...(type === 'CONCEPT_DELIVERY' &&
        slot && {
          gdmsDeliveryDate: slot.date,
          gdmsSlotStartTime: slot.from,
          gdmsSlotEndTime: slot.to,
          gdmdSlotId: slot.id,
          gdmsDeliveryPriority: slot.isExpress ? 'E' : 'N',
        }),
      adjustments: paidBy ? [{ codeUsed: paidBy.code, amount: money(paidBy.saving) }] : [],
      fulfillmentItems: lines.map(({ line }) => ({ cartItemId: line.id })),
    }));
}
