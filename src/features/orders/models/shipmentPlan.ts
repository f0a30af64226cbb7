import type { Entries } from '@/features/cart/models/Entries';
import { articlesOf, isDropShip, isLargeItem } from '@/features/cart/models/entrySections';
import { I18nService } from '@/i18n/I18nService';
import { InventoryType } from '@/utils/AppConstants';

/** Who brings it: the furniture fleet, a store nearby, a courier, its vendor, or an e-mail. */
export type ShipmentKind = 'largeItems' | 'fromStore' | 'ordinary' | 'vendor' | 'virtual';

/** What travels together, as a back end tells it. */
export interface Parcel {
  kind: ShipmentKind;
  /** The lines' product codes, as `Entries.productCode` gives them. */
  lines: readonly string[];
  /** Tells apart several of one kind. */
  id?: string;
  /** When it comes, in words. */
  message?: string;
  status?: string;
  steps?: readonly { name: string; at?: string }[];
}

export interface Shipment extends Omit<Parcel, 'lines' | 'id'> {
  key: string;
  /** "Shipment 1 of 3"; empty where there is but one. */
  title: string;
  number: number;
  of: number;
  entries: Entries[];
}

/** In this order they are numbered and shown. */
const KINDS: readonly ShipmentKind[] = ['largeItems', 'fromStore', 'ordinary', 'virtual', 'vendor'];

function kindOf(entry: Entries): ShipmentKind {
  if (entry.isFulfillFromStore) return 'fromStore';
  if (isDropShip(entry)) return 'vendor';
  if (isLargeItem(entry)) return 'largeItems';
  return entry.internalAttributes.inventoryType === InventoryType.VIRTUAL ? 'virtual' : 'ordinary';
}

/** Each vendor sends its own. */
function parcelsOf(entries: readonly Entries[]): Parcel[] {
  const parcels = new Map<string, Parcel & { lines: string[] }>();
  for (const entry of entries) {
    const kind = kindOf(entry);
    const id = kind === 'vendor' ? entry.product?.vendor.code : undefined;
    const key = `${kind}${id ?? ''}`;
    const parcel = parcels.get(key) ?? { kind, id, lines: [] };
    parcel.lines.push(entry.productCode);
    parcels.set(key, parcel);
  }
  return [...parcels.values()];
}

/**
 * How the lines of a cart or an order travel. Without parcels the lines themselves say it.
 *
 *   shipmentsOf(cart.entries).map(({ key, title, entries }) => …)
 */
export function shipmentsOf(lines: readonly Entries[], parcels?: readonly Parcel[]): Shipment[] {
  const entries = articlesOf(lines);
  const filled = (parcels ?? parcelsOf(entries))
    .map((parcel) => ({
      ...parcel,
      entries: entries.filter(({ productCode }) => parcel.lines.includes(productCode)),
    }))
    .filter((parcel) => parcel.entries.length > 0)
    .sort((one, other) => KINDS.indexOf(one.kind) - KINDS.indexOf(other.kind));
  return filled.map(({ lines: _, id, ...parcel }, at) => ({
    ...parcel,
    key: `${parcel.kind}${id ?? at}`,
    number: at + 1,
    of: filled.length,
    message: parcel.message ?? parcel.entries[0].estimatedDelivery,
    title: filled.length > 1 ? I18nService.t('checkOut:shipmentXofY', { x: at + 1, y: filled.length }) : '',
  }));
}
