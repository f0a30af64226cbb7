import type { Found } from '../catalogue/catalogue';
import type { Area } from '../catalogue/places';
import type { SavedAddress } from '../people/accounts';

export type DeliveryMode = 'home' | 'store' | 'point';

/** Carriers of a parcel. "store" brings it within hours. */
export type Carrier = 'courier' | 'fleet' | 'store' | 'vendor' | 'pickUp' | 'virtual';

/** An address, a store or a collection point by its code, or an e-mail address. */
export type Destination =
  { address: SavedAddress } | { store: string } | { point: string } | { email: string };

export interface PlannedParcel<Line> {
  by: Carrier;
  lines: Line[];
}

/** Who delivers an article. Where no store is near, a courier brings what a store would bring. */
export function carrierOf(
  { product: { delivery } }: Found,
  area?: Area,
  mode: DeliveryMode = 'home',
): Carrier {
  if (delivery.virtual) return 'virtual';
  if (mode !== 'home') return 'pickUp';
  if (delivery.vendor?.type === 'DROPSHIP') return 'vendor';
  if (delivery.largeItem) return 'fleet';
  return delivery.storeFulfilled && area?.storeCode ? 'store' : 'courier';
}

/** Divides goods into parcels. Basket and order get the same ones. Warranties begin when their article arrives. */
export function planParcels<Line extends { article: Found; line: { id: string; parent?: string } }>(
  lines: Line[],
  mode: DeliveryMode,
  area?: Area,
): PlannedParcel<Line>[] {
  const parcels = new Map<string, PlannedParcel<Line>>();
  for (const line of lines) {
    const isService = line.article.product.item === 'service';
    const { article } = (isService && lines.find(({ line: { id } }) => id === line.line.parent)) || line;
    const by = carrierOf(article, area, mode);
    // Each vendor sends a parcel of its own.
    const vendor = by === 'vendor' ? article.product.delivery.vendor?.code : undefined;
    const key = `${by}${vendor ?? ''}`;
    const parcel = parcels.get(key) ?? { by, lines: [] };
    parcel.lines.push(line);
    parcels.set(key, parcel);
  }
  return [...parcels.values()];
}
