import { rounder } from '../../../catalogue/countries';
import type { Language } from '../../../catalogue/types';
import { arrivalOf, isTracked } from '../../../orders/arrival';
import type { Order, Parcel, ParcelStep, Pieces } from '../../../orders/Order';
import { pieceState } from '../../../orders/returnsState';
import { lastStep } from '../../../orders/worth';
import { pagesAt } from '../../../pages/address';
import type { fulfillmentGroups } from '../carts/fulfillmentGroups';
import { moneyIn } from '../carts/moneyIn';

const WORDS: Record<ParcelStep, string> = {
  placed: 'Submitted',
  packed: 'Processing',
  shipped: 'Despatched',
  delivered: 'Delivered',
  'ready to collect': 'ReadyForCollection',
  // A collected parcel counts as delivered.
  collected: 'Delivered',
  cancelled: 'Cancelled',
  'not delivered': 'NDR',
  'not collected': 'NOT_PICKED',
};
const RETURNS: Partial<Record<string, string>> = { R: 'Returned', RI: 'Return requested' };

const HOURS = { en: '5 hours', ar: '5 ساعات' };

interface Reader {
  language: Language;
  url: string;
  /** The order's lines as its cart had priced them, after offers and before codes. */
  lines: { line: { id: string }; price: number; total: number }[];
  groups: ReturnType<typeof fulfillmentGroups>;
}

/** Pieces of a line in one parcel, with their prices. */
function piecesIn(order: Order, parcel: Parcel, { entry, quantity }: Pieces, { lines }: Reader) {
  const money = moneyIn(order.country);
  const { line, price, total } = lines[entry];
  const ordered = order.lines[entry];
  const shareOf = (sum: number) => money(rounder(order.country)((sum * quantity) / ordered.quantity));
  const { code, open } = pieceState(order, parcel, entry);
  return {
    id: `${parcel.id}/${entry}`,
    orderItemId: line.id,
    quantity,
    // Gift cards can't be cancelled at this back end.
    cancellable: code === 'CE' && parcel.by !== 'virtual',
    returnable: code === 'RE',
    // Goods can be sent back only after they have arrived.
    maximumReturnableQuantity: code === 'CE' ? 0 : open,
    unitMerchandisePrice: money(price),
    merchandiseSubtotal: money(price * quantity),
    merchandiseTotal: shareOf(total),
    merchandiseRefundAmount: code === 'C' || code === 'R' ? shareOf(ordered.paid) : undefined,
    returnStatus: RETURNS[code ?? ''],
  };
}

/** The parcels of an order, each with its content, its way and its progress. */
export function fulfilments(order: Order, reader: Reader) {
  const { language, url, groups } = reader;
  const charged = new Set<object>();
  return order.parcels.map((parcel) => {
    const { due, from, until, came } = arrivalOf(order, parcel);
    const items = parcel.items.map((item) => piecesIn(order, parcel, item, reader));
    const [back, ...others] = new Set(items.map(({ returnStatus }) => returnStatus));
    const group = groups.find(({ fulfillmentItems }) =>
      fulfillmentItems.some(({ cartItemId }) => cartItemId === items[0].orderItemId),
    )!;
    const number = parcel.id.replace('/', '');
    // Parcels that were planned as one delivery were also charged as one.
    const isCharged = charged.has(group);
    charged.add(group);
    return {
      id: parcel.id,
      type: group.type,
      status: parcel.isMailLost
        ? 'ACTIVATION_FAILED'
        : // A parcel whose whole content goes back says so itself.
          (others.length === 0 && back) || WORDS[lastStep(parcel)],
      address: { emailAddress: order.email, ...group.address },
      fulfillmentOption: group.fulfillmentOption,
      totalFulfillmentPrice: isCharged ? undefined : group.totalFulfillmentPrice,
      items,
      estimatedDeliveryDate: due,
      deliveryEstimateMessage: parcel.by === 'store' ? HOURS[language] : '',
      gdmsSlotStartTime: from,
      gdmsSlotEndTime: until,
      actualDeliveryDate: came,
      isNPSCaptured: parcel.rating !== undefined,
      ...(isTracked(parcel) && {
        trackingID: number,
        trackingURL: `${pagesAt(url)}/carrier?number=${number}&lang=${language}`,
      }),
    };
  });
}
