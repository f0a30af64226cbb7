import { ConfigHelper } from '@/config/ConfigHelper';
import { readStatus } from '../models/orderState';

type Json = Record<string, unknown>;

interface Article {
  /** The list names an article by its stock number, the details by an id. */
  sku?: string;
  id?: string | number;
  name?: string;
  /** Price of all pieces. */
  price?: number;
  quantity?: number;
  qty_order?: number;
  status?: string;
  image?: string;
  estimatedDelivery?: string;
}

/** An order in the list. */
export interface MagentoListed {
  order_id: string | number;
  orderdate?: string;
  total?: number;
  items?: Article[];
}

/** An order with all that is known of it. */
export interface MagentoDetails {
  method?: string;
  date?: string;
  status?: string;
  total?: number;
  base_total?: number;
  discount?: number;
  /** All that was added to the goods, and its name. */
  tax?: number;
  tax_key?: string;
  address?: Partial<Record<string, string>>;
  products?: Article[];
}

const money = (value = 0): Json => ({ currencyIso: ConfigHelper.getLocalisedCurrencyCode(), value });

const articleCodeOf = ({ sku, id }: Article): string => String(sku ?? id ?? '');

const entryOf = (article: Article, entryNumber: number): Json => {
  const { name, price, quantity, qty_order, image, estimatedDelivery } = article;
  return {
    entryNumber,
    quantity: quantity ?? qty_order ?? 1,
    name,
    sku: articleCodeOf(article),
    product: { code: articleCodeOf(article), name },
    totalPrice: money(price),
    imageAsset: { contentUrl: image },
    estimatedDelivery,
  };
};

/** Articles with the same state are treated as one parcel. */
function parcelsOf(code: string, articles: readonly Article[]): Json[] {
  const statuses = [...new Set(articles.map(({ status = '' }) => status))];
  return statuses.map((parcelStatus, at) => ({
    code: `${code}/${at + 1}`,
    progressStatus: parcelStatus,
    // Only the status tells that an order is collected.
    clickCollect: ['ready', 'collected'].includes(readStatus(parcelStatus).state),
    entries: articles.flatMap(({ status = '', quantity, qty_order }, entryNumber) =>
      status === parcelStatus ? [{ entryNumber, quantity: quantity ?? qty_order ?? 1 }] : [],
    ),
  }));
}

const readCommonFields = (code: string, articles: readonly Article[], total = 0): Json => ({
  code,
  totalPrice: money(total),
  entries: articles.map(entryOf),
  consignments: parcelsOf(code, articles),
});

/** An order of the list, in the shape of the app's own. */
export const readMagentoListed = ({ order_id, orderdate, total, items = [] }: MagentoListed): Json => ({
  ...readCommonFields(String(order_id), items, total),
  created: orderdate,
  subTotal: money(total),
});

/** Reads one order. The answer lacks its number, so it is passed in. */
export function readMagentoOrder(code: string, details: MagentoDetails): Json | undefined {
  const { method, products, status, date, total, base_total, discount = 0, tax = 0, tax_key } = details;
  const { address = {} } = details;
  if (!method || !products) return undefined;
  return {
    ...readCommonFields(
      code,
      products.map((product) => ({ ...product, status: product.status || status })),
      total,
    ),
    created: date,
    subTotal: money(base_total),
    // Some orders write it as a negative amount.
    productDiscounts: money(Math.abs(discount)),
    deliveryCost: money(tax),
    deliveryName: tax_key,
    deliveryAddress: {
      firstName: [address.firstname, address.lastname].filter(Boolean).join(' '),
      addressLine1: address.street1,
      addressLine2: address.street2,
      phoneNumber: address.mobile,
      regionAreaName: address.city,
      regionName: address.region,
    },
  };
}
