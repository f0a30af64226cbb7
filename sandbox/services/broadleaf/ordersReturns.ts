/*
 * Handles what happens to an order after it was placed: cancelling lines, returning them,
 * following or stopping a return, sending gift cards again and looking up cashback. Each route
 * ends in answerFor, which checks the sign-in, the owner and the source of the order before its
 * callback runs. Lines come in as text ids, which pieceOf turns into pieces of the order. The
 * address for a return is kept in pickUpsIn under the return's number, and statusRecord reads it
 * from there.
 */
import type { Context, Hono } from 'hono';
import { find, sizeText } from '../../catalogue/catalogue';
import { countries } from '../../catalogue/countries';
import { findArea } from '../../catalogue/places';
import type { Language } from '../../catalogue/types';
import { cancel } from '../../orders/cancelAndReturn';
import { cartOfOrder } from '../../orders/cartOfOrder';
import type { Order, Return } from '../../orders/Order';
import { findOrder, ordersOf } from '../../orders/orders';
import { checkReason } from '../../orders/returnsReasons';
import { isRefundedToWallet, refundFor, returnedVouchers } from '../../orders/returnsState';
import { sendCardsAgain } from '../../orders/sendCardsAgain';
import { isArrived } from '../../orders/worth';
import { findAccount } from '../../people/accounts';
import { Refusal } from '../../Refusal';
import type { SandboxEnv } from '../../service';
import { type World, worldState } from '../../world';
import { streetAndBlock } from '../addressRecord';
import { amountText } from '../amountText';
import { shopperOf } from '../caller';
import { cashbackRecord } from '../cashbackRecord';
import { type AskedPieces, refundOptions, stopReturn, takeReturn } from '../returnCalls';
import { stageOf } from '../returnStage';
import { picturesOf } from '../search/pictureAddress';
import { needsContext } from './access';
import { priceContextOf } from './priceContext';
import { refuse } from './refuse';
import { codeOf } from './wayCodes';

const OPERATIONS = '/api/order-operations';

/**
 * The calls name the same things differently, so each of id, quantity and reason has two fields.
 * Where both are sent, pieceOf takes fulfillmentItemId, qty and reason.
 */
interface Item {
  /** Parcel and line, written as "80000012/2/0". */
  fulfillmentItemId?: string;
  orderFulfillmentItemId?: string;
  qty?: number;
  quantity?: number;
  reason?: string;
  primaryReturnReason?: string;
  note?: string | null;
}

/**
 * Finds the line that an id stands for, or refuses. "80000012/2/0" is cut at its last slash, which
 * gives entry 0, and then needs a parcel with the id "80000012/2" that holds entry 0.
 */
const pieceOf = (order: Order, item: Item): AskedPieces => {
  const id = item.fulfillmentItemId ?? item.orderFulfillmentItemId ?? '';
  const entry = Number(id.slice(id.lastIndexOf('/') + 1));
  // The id is built again and compared as a whole. This refuses an empty id, although Number('')
  // is 0, and also "80000012/2/00", which would otherwise pass as entry 0.
  const parcel = order.parcels.find((one) => `${one.id}/${entry}` === id);
  if (!parcel?.items.some((one) => one.entry === entry)) throw new Refusal('no such line');
  // Missing values become 0 or empty text here; judging them is left to the code that takes the
  // pieces.
  return {
    entry,
    quantity: item.qty ?? item.quantity ?? 0,
    reason: item.reason ?? item.primaryReturnReason ?? '',
    note: item.note ?? '',
  };
};

/**
 * The shape in which a return request sends the address. It is stored as it came, so usualPickUp
 * has to build the same shape.
 */
interface PickUp {
  fullName?: string;
  addressLine1?: string;
  addressLine2?: string;
  shortNationalAddress?: string;
  postalCodeCustom?: string;
  stateProvinceRegion?: string;
  phonePrimary?: { phoneNumber?: string };
}

interface ReturnBody {
  OrderId?: string;
  items?: Item[];
  refundOptions?: { mode?: string }[];
  address?: PickUp;
}

/** Where each return is collected, by its number. */
const pickUpsIn = worldState('pick-ups of returns', () => new Map<string, PickUp>());

/** The shopper's default address, for returns that were asked for at another back end. */
function usualPickUp(world: World, { owner, mobile }: Order, language: Language): PickUp | undefined {
  // An order without an account, or an account without a default address, gives undefined. The
  // status record then goes out without an address.
  const account = findAccount(world, owner);
  const address = account?.addresses.find(({ isDefault }) => isDefault);
  return (
    address && {
      fullName: `${account?.firstName} ${account?.lastName}`,
      addressLine1: address.line1,
      addressLine2: streetAndBlock(address),
      shortNationalAddress: address.shortCode,
      postalCodeCustom: address.postalCode,
      stateProvinceRegion: findArea(address.area)?.name[language],
      phonePrimary: { phoneNumber: mobile },
    }
  );
}

/**
 * The entry is the position of the line in order.lines, and the article is expected to be in the
 * catalogue still.
 */
function productRecord(order: Order, entry: number, language: Language, url: string) {
  const article = find(order.lines[entry].sku)!;
  const { product, colour, sku } = article;
  const picture = colour.media.find(({ type }) => type === 'image')?.picture;
  // A line can be spread over several parcels. The first one that has arrived and holds the entry
  // gives the id.
  const parcel = order.parcels.find(
    (one) => isArrived(one) && one.items.some((item) => item.entry === entry),
  );
  // Undefined values drop out of the JSON, so a product without choices has no colour field, and
  // an article without a size has no size field.
  return {
    fulfillmentItemId: `${parcel?.id}/${entry}`,
    imageUrl: picture && picturesOf(url)(picture),
    productName: product.name[language],
    colour: product.choices.length > 0 ? colour.name[language] : undefined,
    size: sku.size && sizeText(article, order.country, language),
    productId: product.id,
    skuId: sku.sku,
  };
}

/**
 * Builds the record for one return. The stage comes from stageOf, the money from refundFor, and
 * the address from the request or, failing that, from the account.
 */
function statusRecord(c: Context<SandboxEnv>, order: Order, back: Return) {
  const { world } = c.var;
  const { language } = priceContextOf(c);
  const { currency, decimals, dialling, name: country } = countries[order.country];
  const text = (amount: number) => `${currency} ${amountText(amount, decimals)}`;
  const { number, status, promise, note } = stageOf(back);
  // The refund is worked out as if this return hadn't been made yet, because refundFor gets the
  // order's other returns only. With returns A and B, the total for B takes A into account but not
  // B itself. The filter compares by identity, so back must be an object out of order.returns.
  const total = refundFor({ ...order, returns: order.returns.filter((one) => one !== back) }, back.items);
  // Decides which of two fields gets the total: the wallet amount, with 0 for the payment gateway,
  // or the gateway amount, with the wallet field left empty.
  const toWallet = isRefundedToWallet(order, back);
  const pickUp = pickUpsIn(world).get(back.rma) ?? usualPickUp(world, order, language);
  const vouchers = returnedVouchers(world, order, back.items);
  // The awb is filled in stages 3 and 4 alone: return 7 then has "R7". Prices of single products
  // ignore all returns, this one and earlier ones, so they needn't add up to the total. The phone
  // number loses a leading plus and then as many characters as the dialling code has: with the
  // code 965, "+96550001234" becomes "50001234". This expects numbers that are stored with their
  // dialling code.
  return {
    id: back.rma,
    address: {
      shortNationalAddress: pickUp?.shortNationalAddress,
      postalCodeCustom: pickUp?.postalCodeCustom,
    },
    shippingCharges: { currency, amount: 0 },
    internalAttributes: {
      stageCode: String(number),
      statusKey: status[language],
      shortMessage: note[language],
      awb: number >= 3 && number < 5 ? `R${back.rma}` : '',
      deliveryEstimateMessage: promise[language],
      productDetails: back.items.map(({ entry, quantity }) => ({
        ...productRecord(order, entry, language, c.req.url),
        quantity,
        price: text(refundFor({ ...order, returns: [] }, [{ entry, quantity }])),
      })),
      address: pickUp && {
        fullName: pickUp.fullName,
        addressLine1: pickUp.addressLine1,
        addressLine2: pickUp.addressLine2,
        country: country[language],
        // Requests have city and region the other way round.
        city: pickUp.stateProvinceRegion,
        phonePrimaryCountryCode: dialling,
        phonePrimaryNumber: pickUp.phonePrimary?.phoneNumber?.replace(/^\+/, '').slice(dialling.length),
      },
      ovantiWalletAmount: toWallet ? text(total) : '',
      pgRefundAmount: text(toWallet ? 0 : total),
      voucherAmount: '',
      refundSubtotal: text(total),
      refundTotal: text(total),
      nonRefundVoucherAmount: vouchers > 0 ? text(vouchers) : '',
      codNonRefundAmount: order.cashFee > 0 ? text(order.cashFee) : '',
    },
  };
}

/** Cancellations and returns. */
export function returnRoutes(app: Hono<SandboxEnv>): void {
  type Answer = (c: Context<SandboxEnv>, order: Order) => Response | Promise<Response>;
  /** Returns of both back ends can be looked up here. All other calls go to the back end with the order. */
  const FOLLOWED: Order['source'][] = ['broadleaf', 'hybris'];
  // Runs the answer for an order that belongs to the caller. It compares the owner, not the e-mail
  // address on the order, and takes Broadleaf orders unless the route passes other sources. The
  // sign-in comes first, so a stranger gets 401 whatever the number is.
  const answerFor = (
    c: Context<SandboxEnv>,
    number: string | undefined,
    answer: Answer,
    sources: Order['source'][] = ['broadleaf'],
  ) => {
    const shopper = shopperOf(c);
    if (!shopper) return refuse(c, 401, 'UNAUTHORIZED', 'Sign in first');
    const order = findOrder(c.var.world, number);
    return order && sources.includes(order.source) && order.owner === shopper.email
      ? answer(c, order)
      : refuse(c, 404, 'ORDER_NOT_FOUND');
  };

  app.post(`${OPERATIONS}/cancel`, needsContext, async (c) => {
    type Body = { cancelData?: Item[]; fulfillmentId?: string; orderNo?: string };
    const { cancelData: items = [], fulfillmentId, orderNo } = await c.req.json<Body>();
    return answerFor(c, orderNo, (_c, order) => {
      const parcel = order.parcels.find(({ id }) => id === fulfillmentId);
      // One call cancels lines of one parcel. The slash after the parcel's id matters: without it,
      // lines of parcel "80000012/21" would pass for parcel "80000012/2". An item without
      // fulfillmentItemId counts as foreign.
      const isForeign = items.some((item) => !item.fulfillmentItemId?.startsWith(`${fulfillmentId}/`));
      if (!parcel || items.length === 0 || isForeign) throw new Refusal('no such line');
      const pieces = items.map((item) => pieceOf(order, item));
      // All reasons are checked before anything is cancelled, so one bad reason leaves the whole
      // order as it was.
      for (const { reason, note } of pieces) checkReason('cancel', reason, note);
      cancel(c.var.world, order, pieces, [parcel]);
      return c.json({});
    });
  });

  app.post(`${OPERATIONS}/refund-options`, needsContext, async (c) => {
    const { orderCode, itemData = [] } = await c.req.json<{ orderCode?: string; itemData?: Item[] }>();
    return answerFor(c, orderCode, (_c, order) => {
      const pieces = itemData.map((item) => pieceOf(order, item));
      return c.json(refundOptions(c.var.world, order, pieces, codeOf));
    });
  });

  app.post(`${OPERATIONS}/return/:id`, needsContext, async (c) => {
    // The first refund option is used and others are ignored. Without one, the mode is passed on
    // as empty text.
    const { items = [], refundOptions: [option] = [], address } = await c.req.json<ReturnBody>();
    // Unlike the other calls, this one has the order's `id`, not its number.
    const named = ordersOf(c.var.world, shopperOf(c)?.email ?? '').find(
      ({ cart }) => cart === c.req.param('id'),
    );
    // When no order has this id, the number is undefined and answerFor does the refusing, with 401
    // for callers who aren't signed in.
    return answerFor(c, named?.number, (_c, order) => {
      if (items.length === 0) throw new Refusal('no such line');
      // Checked before takeReturn, so that no return is made without a place to collect it.
      if (!address?.addressLine1) throw new Refusal('no address');
      const pieces = items.map((item) => pieceOf(order, item));
      // The address is stored after the return was taken, because its key is the new rma. A
      // refused return throws first and leaves no address behind.
      const { rma } = takeReturn(c.var.world, order, pieces, option?.mode ?? '', codeOf);
      pickUpsIn(c.var.world).set(rma, address);
      return c.json({});
    });
  });

  app.get(`${OPERATIONS}/return-status/:order`, needsContext, (c) =>
    answerFor(
      c,
      c.req.param('order'),
      (_c, order) => c.json(order.returns.map((back) => statusRecord(c, order, back))),
      FOLLOWED,
    ),
  );

  app.post(`${OPERATIONS}/gift-cards/:order/:line/resend`, needsContext, (c) =>
    answerFor(c, c.req.param('order'), (_c, order) => {
      const { lines } = cartOfOrder(c.var.world, order);
      // Turns the id of a cart line into its position. An unknown id gives -1, which
      // sendCardsAgain receives as it is.
      const entry = lines.findIndex(({ id }) => id === c.req.param('line'));
      sendCardsAgain(c.var.world, order, entry);
      return c.json({ success: true });
    }),
  );

  app.get(`${OPERATIONS}/cashback/:order`, needsContext, (c) =>
    answerFor(c, c.req.param('order'), (_c, order) => {
      // No cashback record and an amount of 0 look the same to the client: an empty object.
      const { cashbackAmount: amount, statusCode } = cashbackRecord(c.var.world, order) ?? {};
      const { currency } = countries[order.country];
      return c.json(amount ? { cashbackInfo: { cashbackAmount: { amount, currency }, statusCode } } : {});
    }),
  );

  app.post(`${OPERATIONS}/return-cancellation`, needsContext, async (c) => {
    const { returnId = '' } = await c.req.json<{ returnId?: string }>();
    const orders = ordersOf(c.var.world, shopperOf(c)?.email ?? '');
    // The request names just the return, so the order is found by searching the shopper's own
    // orders for that rma.
    const order = orders.find(({ returns }) => returns.some(({ rma }) => rma === returnId));
    const stop: Answer = (_c, returnedOrder) => {
      stopReturn(c.var.world, returnedOrder, returnId);
      return c.body(null, 204);
    };
    return answerFor(c, order?.number, stop, FOLLOWED);
  });
}
