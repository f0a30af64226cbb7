/*
 * Handles what happens to an order after it was placed: refund choices, cancelling, returning,
 * stopping a return and sending gift cards again. Order routes share withOrder, which admits only
 * the owner, while the route that stops a return finds the order through the return's number.
 * Pick-up addresses are not part of the return itself: the cancelreturn route stores their ids in
 * the world's state, and the record of a return looks them up there.
 */
import type { Context, Hono } from 'hono';
import { cartOfOrder } from '../../orders/cartOfOrder';
import type { Order, Return } from '../../orders/Order';
import { findOrder, ordersOf } from '../../orders/orders';
import { isRefundedToWallet, refundFor, returnedVouchers } from '../../orders/returnsState';
import { sendCardsAgain } from '../../orders/sendCardsAgain';
import { findAccount, type SavedAddress } from '../../people/accounts';
import type { SandboxEnv } from '../../service';
import { type World, worldState } from '../../world';
import { streetAndBlock } from '../addressRecord';
import { shopperOf } from '../caller';
import { refundOptions, stopReturn, wayOf } from '../returnCalls';
import { stageOf } from '../returnStage';
import { needsShopper } from './access';
import { languageOf } from './calls';
import { priceIn } from './carts/cartRecord';
import { cancelOrReturn, type Line, piecesOf } from './orders/cancelOrReturn';
import { outcomeRecord } from './orders/outcomeRecord';
import { orderRecord, singleLines } from './orders/placeAnswer';
import { refuse } from './refuse';
import { USER } from './users';
import { codeOf } from './wayCodes';

/** Ids of the addresses where returns are collected, by their numbers. */
const pickUpsIn = worldState('pick-ups of Hybris returns', () => new Map<string, string>());

/** Where a return is collected: at the named address, else where the order was brought. */
function pickUpOf(world: World, { owner, parcels }: Order, { rma }: Return): SavedAddress | undefined {
  // Finds nothing if no address was named for this return or the account no longer has it. The
  // fallback is the first parcel with an address; parcels that go elsewhere add nothing to the
  // list.
  const named = findAccount(world, owner)?.addresses.find(({ id }) => id === pickUpsIn(world).get(rma));
  return named ?? parcels.flatMap(({ to }) => ('address' in to ? to.address : []))[0];
}

function returnRecord(c: Context<SandboxEnv>, order: Order, back: Return) {
  const { world } = c.var;
  const language = languageOf(c);
  const money = priceIn(order.country);
  // The refund is worked out as if this return had not been asked for yet, with the other returns
  // still counted. The comparison is by identity, so back has to be an object from order.returns.
  // The line totals below leave out all returns instead, so they need not add up to this total.
  const total = refundFor({ ...order, returns: order.returns.filter((one) => one !== back) }, back.items);
  // The stage decides more than the message: a tracking number is given only from 3 up to but not
  // including 5, and 6 is sent as 2.
  const { number, status, promise, note } = stageOf(back);
  const { entries } = orderRecord({ world, language, url: c.req.url }, cartOfOrder(world, order), order);
  // Offer lines are taken apart again, because an item of a return names a single entry. The
  // returned quantity and its refund then replace those of the ordered line.
  const lines = singleLines(entries);
  const address = pickUpOf(world, order, back);
  // Stays undefined until the return has a refunded step; the date is then sent as an empty
  // string.
  const refundedAt = back.steps.find(({ name }) => name === 'refunded')?.at;
  // The whole refund goes one way. A total of 120 gives 120 as credit and 0 for the payment side,
  // or the reverse.
  const toWallet = isRefundedToWallet(order, back);
  // A note such as "A<br>B" is sent as a short message A with details B. Without the break,
  // details is undefined and the text goes out under a different field name.
  const [shortMessage, details] = note[language].split('<br>');
  return {
    rma: back.rma,
    trackingID: number >= 3 && number < 5 ? `R${back.rma}` : '',
    cancelEligible: back.steps.at(-1)?.name === 'return asked',
    refundSubTotal: money(total),
    refundProcessedDate: refundedAt ? new Date(refundedAt).toISOString() : '',
    entries: back.items.map(({ entry, quantity }) => ({
      ...lines.find(({ entryNumber }) => entryNumber === entry),
      quantity,
      totalPrice: money(refundFor({ ...order, returns: [] }, [{ entry, quantity }])),
    })),
    returnStatusAndMessage: {
      // Hybris has no stage for a failed collection.
      returnStage: number === 6 ? 2 : number,
      returnStatusMessage: status[language],
      returnPromiseMessage: promise[language],
      ...(details
        ? { returnDescriptionShortMessage: shortMessage, returnDescriptionDetailsMessage: details }
        : { returnDiscriptionMessage: shortMessage }),
    },
    refundData: {
      totalRefundAmount: money(total),
      pgRefundAmount: money(toWallet ? 0 : total),
      pgRefundMode: codeOf(wayOf(world, order)),
      myCreditAmount: money(toWallet ? total : 0),
      notRefundedVoucherAmount: money(returnedVouchers(world, order, back.items)),
    },
    returnPickupAddresses: address && {
      firstName: address.fullName ?? shopperOf(c)?.firstName,
      shortAddressCode: address.shortCode,
      formattedAddress: [address.line1, streetAndBlock(address)].filter(Boolean).join(', '),
      phoneNumber: order.mobile,
    },
  };
}

/** Cancellations and returns. */
export function returnRoutes(app: Hono<SandboxEnv>): void {
  const withOrder =
    (answer: (c: Context<SandboxEnv>, order: Order) => Response | Promise<Response>) =>
    (c: Context<SandboxEnv>) => {
      const order = findOrder(c.var.world, c.req.param('order'));
      // The order is tested first, since a missing order and a missing shopper would otherwise
      // compare as equal.
      return order && order.owner === shopperOf(c)?.email
        ? answer(c, order)
        : refuse(c, 404, 'UnknownIdentifierError', 'There is no such order');
    };

  app.get(
    `${USER}/orders/:order/returns`,
    needsShopper,
    withOrder((c, order) =>
      c.json({ returnDetails: order.returns.map((back) => returnRecord(c, order, back)) }),
    ),
  );

  app.post(
    `${USER}/orders/:order/refundoptions`,
    needsShopper,
    withOrder(async (c, order) => {
      const { itemData } = await c.req.json<{ itemData?: Line[] }>();
      // The shared refund logic gets codeOf as an argument, so that it can answer with this
      // service's names for ways to pay.
      return c.json(refundOptions(c.var.world, order, piecesOf(itemData), codeOf));
    }),
  );

  app.post(
    `${USER}/orders/:order/cancelreturn`,
    needsShopper,
    withOrder(async (c, order) => {
      const { world } = c.var;
      const { isReturn, addressId } = c.req.query();
      const answer = cancelOrReturn(world, order, isReturn === 'true', await c.req.json());
      // The address can be stored only now, because its key is the number of the return just made,
      // which is taken to be the last in the list. A cancellation makes no return to collect, so
      // it stores nothing.
      if (isReturn === 'true' && answer.success) pickUpsIn(world).set(order.returns.at(-1)!.rma, addressId);
      return c.json(answer);
    }),
  );

  app.post(
    `${USER}/orders/:order/giftcards/:entry/resend`,
    needsShopper,
    withOrder((c, order) => {
      const { world } = c.var;
      // A refusal to send becomes a failed status in a normal answer; other errors are thrown on.
      return c.json(outcomeRecord(world, () => sendCardsAgain(world, order, Number(c.req.param('entry')))));
    }),
  );

  app.post(`${USER}/returns/:rma/cancel`, needsShopper, (c) => {
    const { world } = c.var;
    // The path has no order number, so the shopper's own orders are searched. A return of someone
    // else is therefore not found.
    const orders = ordersOf(world, shopperOf(c)?.email ?? '');
    const order = orders.find(({ returns }) => returns.some(({ rma }) => rma === c.req.param('rma')));
    if (!order) return refuse(c, 404, 'UnknownIdentifierError', 'There is no such return');
    return c.json(outcomeRecord(world, () => stopReturn(world, order, c.req.param('rma'))));
  });
}
