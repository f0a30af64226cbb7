/*
 * Answers two form posts about orders whose source is 'magento': the list of them, and the details
 * of one. Both pass needsForm first, which checks the kind of body, the customer id and the store
 * code. List and details share itemsOf and sumsOf, so they agree on prices, statuses and totals.
 * The answer helper decides last whether the data is wrapped.
 */
import type { Context, Hono, MiddlewareHandler } from 'hono';
import { find } from '../../catalogue/catalogue';
import { rounder } from '../../catalogue/countries';
import { findArea, regions } from '../../catalogue/places';
import type { Order, ParcelStep } from '../../orders/Order';
import { findOrder, ordersOf } from '../../orders/orders';
import { lastStep } from '../../orders/worth';
import { findAccount } from '../../people/accounts';
import { inSecondForm } from '../../secondForms';
import type { SandboxEnv } from '../../service';
import type { World } from '../../world';
import { streetAndBlock } from '../addressRecord';
import { shopperOf } from '../caller';
import { picturesOf } from '../search/pictureAddress';
import { refuse } from './refuse';

/** Statuses of the former shop system. Some contain blanks. */
const WORDS: Record<ParcelStep, string> = {
  placed: 'Pending',
  packed: 'Processing',
  shipped: 'Out for delivery',
  delivered: 'Complete',
  'ready to collect': 'Ready for pickup',
  collected: 'Complete',
  cancelled: 'Canceled',
  'not delivered': 'Delivery failed',
  'not collected': 'Canceled',
};

/**
 * The first parcel that holds any piece of the line speaks for the whole line, even if the pieces
 * are spread over several. A line found in no parcel falls back to the first one, so an order
 * needs at least one parcel.
 */
const parcelOf = ({ parcels }: Order, entry: number) =>
  parcels.find(({ items }) => items.some((item) => item.entry === entry)) ?? parcels[0];

function itemsOf(order: Order, url: string) {
  const address = picturesOf(url);
  return order.lines.flatMap(({ sku, quantity, paid, entry }) => {
    const article = find(sku);
    // An empty array makes flatMap drop a line whose sku has left the catalogue. sumsOf still
    // counts what was paid for it, so the items shown may add up to less than the total.
    if (!article) return [];
    const picture = article.colour.media.find(({ type }) => type === 'image')?.picture;
    return [
      {
        sku,
        // This service knows English only.
        name: article.product.name.en,
        price: paid,
        quantity,
        status: WORDS[lastStep(parcelOf(order, entry))],
        image: address(picture, 240, 360),
        estimatedDelivery: '',
      },
    ];
  });
}

/** Sum of goods and charges. This service doesn't know refunds. */
function sumsOf({ lines, deliveryCharge, cashFee, country }: Order) {
  const round = rounder(country);
  // Lines paid with 10 and 5, a delivery charge of 2 and a cash fee of 1 give goods 15, more 3 and
  // total 18. The total is rounded again because adding two rounded fractions can leave a binary
  // remainder.
  const goods = round(lines.reduce((sum, { paid }) => sum + paid, 0));
  const more = round(deliveryCharge + cashFee);
  return { goods, more, total: round(goods + more) };
}

function detailsOf(world: World, order: Order, url: string) {
  // Only the first parcel's destination is told. If it has no address, the street, city and region
  // fields become empty strings.
  const [{ to }] = order.parcels;
  const account = findAccount(world, order.owner);
  const address = 'address' in to ? to.address : undefined;
  const items = itemsOf(order, url);
  // The charges are reported as tax and the discount is fixed at 0, so base_total and tax together
  // make the total.
  const { goods, more, total } = sumsOf(order);
  return {
    method: order.payments[0]?.kind ?? 'card',
    date: new Date(order.placedAt).toISOString(),
    total,
    base_total: goods,
    discount: 0,
    tax: more,
    address: {
      firstname: account?.firstName ?? '',
      lastname: account?.lastName ?? '',
      street1: address?.line1 ?? '',
      street2: address ? streetAndBlock(address) : '',
      mobile: order.mobile,
      city: findArea(address?.area ?? '')?.name.en ?? '',
      region: regions.find(({ code }) => code === address?.region)?.name.en ?? '',
    },
    products: items.map(({ sku: id, name, price, status, image, quantity: qty_order }) => ({
      id,
      name,
      price,
      status,
      image,
      qty_order,
    })),
  };
}

/** The service of the oldest orders. It has its own customer ids, and refuses everybody else's. */
export function olderOrderRoutes(app: Hono<SandboxEnv>): void {
  const needsForm: MiddlewareHandler<SandboxEnv> = async (c, next) => {
    // The content type is tested before the body is parsed, and must name the boundary directly
    // after the type.
    if (!c.req.header('content-type')?.startsWith('multipart/form-data; boundary=')) {
      return refuse(c, 400, 'FORM_EXPECTED');
    }
    const shopper = shopperOf(c);
    const { cid, lang } = await c.req.parseBody();
    // The customer id is the account id with "m" in front: account "C1" must send "mC1".
    if (!shopper || cid !== `m${shopper.id}`) return refuse(c, 403, 'FORBIDDEN', 'Somebody else’s orders');
    return lang === 's001' ? next() : refuse(c, 400, 'UNKNOWN_STORE');
  };
  // Orders are looked up by the shopper's email, not by the id in the form.
  const olderOrdersOf = (c: Context<SandboxEnv>) =>
    ordersOf(c.var.world, shopperOf(c)!.email).filter(({ source }) => source === 'magento');

  // The second form sends the data bare, the first wraps it in a data field.
  const answer = (c: Context<SandboxEnv>, data: object) =>
    c.json(inSecondForm(c.var.world) ? data : { data });

  app.post('/order-history', needsForm, (c) =>
    answer(c, {
      result: olderOrdersOf(c).map((order) => ({
        order_id: order.number,
        orderdate: new Date(order.placedAt).toISOString(),
        total: sumsOf(order).total,
        items: itemsOf(order, c.req.url),
      })),
    }),
  );
  app.post('/order-history/details', needsForm, async (c) => {
    // Reading the form again works because Hono keeps the body that needsForm parsed.
    const { order: number } = await c.req.parseBody();
    const order = findOrder(c.var.world, String(number));
    // The comparison is by identity, so findOrder and ordersOf must hand out the same objects. An
    // order of somebody else or from another source gets the same 404 as an unknown number.
    if (!order || !olderOrdersOf(c).includes(order)) return refuse(c, 404, 'ORDER_NOT_FOUND');
    return answer(c, detailsOf(c.var.world, order, c.req.url));
  });
}
