import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { NetworkActions } from '@/api/networkState';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { pause } from '@/platform/pause';
import { isHybris } from '@/root';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { cancelPieces } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { heldOrder, refundsOf, spoilAnswer } from '@/testing/returns';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { holdBack } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import type { Order } from '../models/Order';
import { shipmentsOfOrder } from '../models/shipmentsOfOrder';
import { OrderService } from '../services/OrderService';
import { readOrder } from '../services/readOrder';
import { OrderActions } from '../state/OrderActions';
import { OrderSelector } from '../state/OrderSelector';
import { findOpenLines, lineIdOf, type ReturnMode } from './openLines';
import { orderRequests } from './orderRequests';
import { sourceOption, walletOption } from './RefundDestination';
import { ReturnService } from './ReturnService';
import { readReturns } from './readReturns';
import { type ChosenLine, returnSelection } from './returnSelection';
import { showSentPieces } from './sentPieces';

vi.mock('@/platform/pause', () => ({ pause: vi.fn(() => Promise.resolve()) }));

const { email, password } = isHybris ? shoppers.layla : shoppers.kuwaiti;
const address = readModel(Address, { id: '1', addressLine1: 'Street 1', country: 'AE' });
/** Milliseconds until a back end has finished. */
const A_WHILE = 700;
let serverOrder: ReturnType<typeof heldOrder>;
/** As it was when lines were chosen. */
let order: Order;

const read = (orderId = serverOrder.number) =>
  new Promise<Order>((resolve) =>
    phone.store.dispatch(
      OrderActions.getOrderDetails({
        orderId,
        callback: () => resolve(OrderSelector.openedOrder(phone.store.getState())!),
      }),
    ),
  );

const allDone = (lines: ChosenLine[]) => ({ done: lines, refused: [], unknown: [] });

const nameOf = ({ entry }: ChosenLine) => entry.productName;
const piecesOf = (lines: ChosenLine[] = []) =>
  lines.map(({ entry, quantity }) => [entry.entryNumber, quantity]).sort();

/** Selects these quantities of the named products. */
async function choose(mode: ReturnMode, quantities: Partial<Record<keyof typeof special, number>>) {
  order = await read();
  const lines = findOpenLines(order, mode);
  let selection = returnSelection.none;
  for (const [name, quantity] of Object.entries(quantities)) {
    const { en } = special[name as keyof typeof special].name;
    const line = lines.find(({ entry }) => entry.productName === en)!;
    const reason = mode === 'cancel' ? 'CHANGED_MIND' : 'DAMAGED';
    selection = returnSelection.toggle(selection, line);
    selection = returnSelection.change(selection, line.key, { quantity, reason });
  }
  return returnSelection.listChosen(selection, lines);
}

function passTime(minutes: number): void {
  const { now } = Date;
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => now() + minutes * 60_000);
  onTestFinished(() => clock.mockRestore());
}

/** From now on the back end tells the order as it was when it was first read. */
function holdOrder(): void {
  const { fetch } = sandbox;
  let answer: Response | undefined;
  sandbox.fetch = async (request) => {
    if (!new URL(request.url).pathname.endsWith(`orders/${serverOrder.number}`)) return fetch(request);
    answer ??= await fetch(request);
    return answer.clone();
  };
  onTestFinished(() => {
    sandbox.fetch = fetch;
  });
}

const countOptionRequests = () =>
  sandbox.shared.requests.filter(({ path }) => /refund-?options/.test(path)).length;

beforeEach(async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  // What a sign-in loads would otherwise end the session of the next test, if this one is short.
  await allQuiet();
  serverOrder = heldOrder(email, { standard: 3, coloursOnly: 1, largeItem: 1, oneSize: 1 });
});

describe('cancelling', () => {
  const send = (lines: ChosenLine[]) => orderRequests.send({ order, isReturn: false, lines });

  test('takes out exactly what is ticked, from every parcel', async () => {
    const lines = await choose('cancel', { standard: 2, largeItem: 1 });
    const allTicked = returnSelection.selectAll(findOpenLines(await read(), 'cancel'));
    expect(await send(lines)).toEqual(allDone(lines));
    expect(serverOrder.cancelled()).toEqual(piecesOf(lines));
    // The remaining pieces stay open, and no others, whatever was ticked before.
    const left = findOpenLines(await read(), 'cancel');
    expect(left.map(({ maxQuantity }) => maxQuantity)).toEqual([1, 1, 1]);
    const stillTicked = returnSelection.listChosen(allTicked, left);
    expect(stillTicked.map(({ quantity }) => quantity)).toEqual([1, 1, 1]);
  });

  test('a late answer does not replace the order that was opened meanwhile', async () => {
    const lines = await choose('cancel', { standard: 1 });
    const letThrough = holdBack(({ url }) => /cancel/.test(url));
    const answer = send(lines);
    const { number } = heldOrder(email, { oneSize: 1 });
    await read(number);
    letThrough();
    expect(await answer).toEqual(allDone(lines));
    expect(OrderSelector.openedOrder(phone.store.getState())?.code).toBe(number);
  });

  test('articles shipped meanwhile are refused, and not reported as cancelled', async () => {
    const lines = await choose('cancel', { standard: 3, largeItem: 1, oneSize: 1 });
    serverOrder.move('shipped', 'fleet');
    const { done = [], refused = [] } = (await send(lines)) ?? {};
    expect(refused.map(nameOf)).toContain(special.largeItem.name.en);
    // Hybris takes all or nothing, Broadleaf one parcel after the other. Both report what they did.
    expect(done).toHaveLength(isHybris ? 0 : 2);
    expect(serverOrder.cancelled()).toEqual(piecesOf(done));
  });

  test('goods that another phone has cancelled meanwhile count as cancelled, though the shop refuses them', async () => {
    const lines = await choose('cancel', { standard: 3, oneSize: 1 });
    const [[entry, quantity]] = piecesOf(lines);
    cancelPieces(serverOrder.number, [{ entry, quantity }]);
    const { done = [], refused = [] } = (await send(lines)) ?? {};
    expect([done.length, refused.length]).toEqual([1, 1]);
    expect(serverOrder.cancelled()).toEqual(piecesOf(done));
  });

  test('after a lost answer the order is read to see what was cancelled', async () => {
    const lines = await choose('cancel', { standard: 2, oneSize: 1 });
    spoilAnswer('cancel', 'lost');
    expect(await send(lines)).toEqual(allDone(lines));
    expect(serverOrder.cancelled()).toEqual(piecesOf(lines));
  });

  test.each(['error', 'html'] as const)(
    'after the answer "%s" nobody knows what becomes of goods that the order still has, and they can be cancelled later',
    async (failure) => {
      const lines = await choose('cancel', { oneSize: 1 });
      spoilAnswer('cancel', failure);
      expect((await send(lines))?.unknown).toEqual(lines);
      passTime(1);
      expect(await send(lines)).toEqual(allDone(lines));
      expect(serverOrder.cancelled()).toEqual(piecesOf(lines));
    },
  );

  /** Answers the next request of this kind in the words of another service, after it was carried out. */
  function carryOutAndAnswer(path: RegExp, status: number, body?: object, isLate = false) {
    const { fetch } = sandbox;
    let carryOut = (): unknown => undefined;
    sandbox.fetch = async (request) => {
      if (request.method !== 'POST' || !path.test(request.url)) return fetch(request);
      sandbox.fetch = fetch;
      carryOut = () => fetch(request);
      if (!isLate) await carryOut();
      return body ? Response.json(body, { status }) : new Response(null, { status });
    };
    return () => carryOut();
  }

  test.each([
    ['the record that was made', 201, { id: '7', status: 'REQUESTED' }],
    ['a word of its own', 200, { status: 'CANCELLED' }],
    ['a status code', 200, { status: 200, message: 'Cancelled' }],
  ])('a cancellation that is answered with %s counts once the order shows it', async (_, status, body) => {
    const lines = await choose('cancel', { standard: 2 });
    carryOutAndAnswer(/cancel/, status, body);
    expect((await send(lines))?.done).toEqual(lines);
    expect(serverOrder.cancelled()).toEqual(piecesOf(lines));
  });

  test.each([{ success: true }, { requestId: '7', status: 'ACCEPTED' }, undefined])(
    'what was accepted with %o is shown as being cancelled until the order says more',
    async (body) => {
      const lines = await choose('cancel', { standard: 3 });
      const carryOut = carryOutAndAnswer(/cancel/, body ? 200 : 204, body, true);
      expect(await send(lines)).toEqual(allDone(lines));
      const countOpen = async () => findOpenLines(await read(), 'cancel').length;
      const statusOf = async () =>
        shipmentsOfOrder(await read())
          .flatMap(({ entries }) => entries)
          .find(({ entryNumber }) => entryNumber === lines[0].entry.entryNumber)?.status;
      expect([await countOpen(), await statusOf()]).toEqual([3, 'CI']);
      await carryOut();
      expect([await countOpen(), await statusOf()]).toEqual([3, 'C']);
    },
  );

  test('what was accepted but is not cancelled ten minutes later can be cancelled again', async () => {
    const lines = await choose('cancel', { standard: 3 });
    carryOutAndAnswer(/cancel/, 204, undefined, true);
    await send(lines);
    expect(findOpenLines(await read(), 'cancel')).toHaveLength(3);
    passTime(10);
    expect(findOpenLines(await read(), 'cancel')).toHaveLength(4);
  });

  test('pieces that were cancelled one after the other are shown as such while the order still lacks them', async () => {
    holdOrder();
    await send(await choose('cancel', { standard: 1, oneSize: 1 }));
    await send(await choose('cancel', { standard: 1 }));
    const shownPieces = shipmentsOfOrder(await read())
      .flatMap(({ entries }) => entries)
      .filter(({ productName }) => productName === special.standard.name.en)
      .map(({ quantity, status }) => [quantity, status]);
    expect(shownPieces).toEqual([
      [1, 'CE'],
      [2, 'CI'],
    ]);
  });

  test('after an unusable answer the order is read until the cancellation is done', async () => {
    serverOrder = heldOrder(email, { coloursOnly: 1 });
    const lines = await choose('cancel', { coloursOnly: 1 });
    spoilAnswer('cancel', 'html');
    vi.mocked(pause)
      .mockResolvedValueOnce()
      .mockImplementationOnce(async () => serverOrder.move('cancelled'));
    expect(await send(lines)).toEqual(allDone(lines));
  });

  test('after an unusable answer, an order that was shipped or cannot be read is not reported as cancelled', async () => {
    for (const { paths, failure } of [
      { paths: ['cancel'], failure: 'html' },
      { paths: ['cancel'], failure: 'lost' },
      { paths: ['cancel', 'orders'], failure: 'html' },
    ] as const) {
      serverOrder = heldOrder(email, { coloursOnly: 1 });
      const lines = await choose('cancel', { coloursOnly: 1 });
      if (paths.length === 1) serverOrder.move('shipped');
      for (const path of paths) spoilAnswer(path, failure);
      expect((await send(lines))?.done).toEqual([]);
    }
  });

  test.each([
    { success: false, ...(!isHybris && { failureType: 'ALREADY_SHIPPED' }) },
    { status: 409, message: 'Already shipped' },
    { status: 'NOT_CANCELLABLE' },
  ])('the answer %o refuses, whatever its status', async (answer) => {
    const lines = await choose('cancel', { standard: 1 });
    onTestFinished(answerWith('/cancel', answer));
    expect(await send(lines)).toMatchObject({ done: [], refused: lines });
  });

  test.each(['entries', 'orderItems', 'consignments', 'orderFulfilments', 'items'])(
    'goods aren’t cancelled only because an answer leaves out the order’s %s',
    async (field) => {
      const lines = await choose('cancel', { standard: 1 });
      spoilAnswer('cancel', 'error');
      onTestFinished(reword(`"${field}"`, '"other"'));
      expect((await send(lines))?.done).toEqual([]);
    },
  );

  test('goods aren’t cancelled only because the order’s lines come in another order', async () => {
    const lines = await choose('cancel', { standard: 2 });
    spoilAnswer('cancel', 'error');
    const { fetch } = sandbox;
    sandbox.fetch = async (request) => {
      const answer = await fetch(request);
      if (!request.url.includes(serverOrder.number) || request.method !== 'GET') return answer;
      const order = await answer.json();
      for (const field of ['entries', 'orderItems']) order[field]?.reverse();
      return Response.json(order);
    };
    expect((await send(lines))?.done).toEqual([]);
  });

  test('a request without a connection is refused, and can be sent again later', async () => {
    const lines = await choose('cancel', { oneSize: 1 });
    const connect = (isConnected: boolean) =>
      phone.store.dispatch(NetworkActions.networkChange({ isConnected } as never));
    connect(false);
    expect((await send(lines))?.refused).toEqual(lines);
    connect(true);
    expect(await send(lines)).toEqual(allDone(lines));
  });

  test('while the result of a request is unknown, no further one is sent, not even after a restart', async () => {
    const lines = await choose('cancel', { standard: 1 });
    spoilAnswer('cancel', 'proxy', A_WHILE);
    expect((await send(lines))?.unknown).toEqual(lines);
    phone.restart();
    await AuthService.restore();
    expect(await send(lines)).toBeUndefined();
    await vi.waitFor(() => expect(serverOrder.cancelled()).toEqual(piecesOf(lines)));
  });

  test('a repeated press shares the running request, and a different request is not sent meanwhile', async () => {
    const lines = await choose('cancel', { standard: 1 });
    const others = await choose('cancel', { standard: 2 });
    const answers = await Promise.all([send(lines), send(others), send(lines)]);
    expect(answers).toEqual([allDone(lines), undefined, allDone(lines)]);
    expect(serverOrder.cancelled()).toEqual(piecesOf(lines));
  });
});

describe('returning', () => {
  beforeEach(() => serverOrder.move('delivered'));

  async function giveBack(quantities: Parameters<typeof choose>[1], to: 'wallet' | 'source') {
    const lines = await choose('return', quantities);
    const request = { order, isReturn: true, lines, address };
    const options = await orderRequests.getRefundOptions(request);
    const option = to === 'wallet' ? walletOption(options!) : sourceOption(options!);
    expect(await orderRequests.send({ ...request, option })).toEqual(allDone(lines));
    return { lines, refund: option!.totalRefund! };
  }

  test.each(['wallet', 'source'] as const)('the money goes to the chosen %s', async (to) => {
    const before = refundsOf(email);
    const { lines, refund } = await giveBack({ standard: 2, largeItem: 1 }, to);
    const [{ items }] = serverOrder.returns();
    expect(items.map(({ entry, quantity }) => [entry, quantity]).sort()).toEqual(piecesOf(lines));
    expect(items.map(({ reason }) => reason)).toEqual(['DAMAGED', 'DAMAGED']);
    serverOrder.moveReturn(0, 'return collected', 'refunded');
    expect(refund).toBeGreaterThan(0);
    expect(refundsOf(email) - before).toBeCloseTo(to === 'wallet' ? refund : 0, 3);
    // The first read after a change may show the order as before.
    await read();
    const order = await read();
    expect(findOpenLines(order, 'return').map(({ maxQuantity }) => maxQuantity)).toEqual([1, 1, 1]);
    const { myCreditAmount, pgRefundAmount } = order.refundData!;
    expect([myCreditAmount, pgRefundAmount]).toEqual(to === 'wallet' ? [refund, 0] : [0, refund]);
  });

  test.each([400, 404, 500, 200])(
    'goods can go back though an answer with status %i doesn’t say where the money can go',
    async (status) => {
      const path = isHybris ? 'refundoptions' : 'refund-options';
      if (status === 200) spoilAnswer(path, 'empty');
      else onTestFinished(answerWith(path, {}, status));
      await giveBack({ oneSize: 1 }, 'source');
      expect(serverOrder.returns()).toHaveLength(1);
    },
  );

  const loadReturns = () =>
    dispatchAndWait((callback) =>
      OrderActions.getOrderReturnDetails({ orderId: serverOrder.number, callback }),
    );

  test('goods can be returned again once their return was withdrawn, though the order still shows it', async () => {
    await giveBack({ oneSize: 1 }, 'source');
    await read();
    holdOrder();
    await loadReturns();
    expect(findOpenLines(await read(), 'return')).toHaveLength(3);
    await orderRequests.withdraw(serverOrder.number, serverOrder.returns()[0].rma);
    await giveBack({ oneSize: 1 }, 'source');
    expect(serverOrder.returns()).toHaveLength(2);
    expect(findOpenLines(await read(), 'return')).toHaveLength(3);
  });

  test('a withdrawn return no longer promises to collect the goods, and then has the shop’s own words', async () => {
    const readWords = async () => {
      await loadReturns();
      const [{ promise, status, note }] = OrderSelector.orderReturns(
        phone.store.getState(),
        serverOrder.number,
      );
      return [...promise, status, note.title, note.text].filter(Boolean);
    };
    await giveBack({ oneSize: 1 }, 'source');
    expect(await readWords()).toContain('Please keep it ready');
    await orderRequests.withdraw(serverOrder.number, serverOrder.returns()[0].rma);
    expect(await readWords()).toEqual(['Being cancelled']);
    expect(await readWords()).toEqual(['Return cancelled', 'You keep these items.']);
  });

  test('while the order still shows them, returned pieces can’t be returned again, not even after a restart', async () => {
    const findOpenQuantities = async () =>
      findOpenLines(await read(), 'return').map(({ maxQuantity }) => maxQuantity);
    holdOrder();
    await giveBack({ standard: 1 }, 'source');
    await giveBack({ oneSize: 1 }, 'source');
    await giveBack({ standard: 1 }, 'source');
    expect(await findOpenQuantities()).toEqual([1, 1, 1]);
    await loadReturns();
    expect(await findOpenQuantities()).toEqual([1, 1, 1]);
    // A withdrawn return frees its own pieces only.
    await orderRequests.withdraw(serverOrder.number, serverOrder.returns()[1].rma);
    await loadReturns();
    expect(await findOpenQuantities()).toEqual([1, 1, 1, 1]);
    // The list of orders doesn't know the returns.
    const listedOrder = readOrder(await OrderService.getOrderDetails(serverOrder.number));
    const sentPieces = OrderSelector.sentPieces(phone.store.getState())[serverOrder.number];
    expect(findOpenLines(showSentPieces(listedOrder, sentPieces), 'return')).toHaveLength(4);
    // So does one that nobody could collect.
    passTime(10);
    serverOrder.moveReturn(0, 'return not fetched');
    await loadReturns();
    await loadReturns();
    expect(await findOpenQuantities()).toEqual([2, 1, 1, 1]);
    // Another return of the same article counts again, even before the list has it.
    await giveBack({ standard: 1 }, 'source');
    expect(await findOpenQuantities()).toEqual([1, 1, 1, 1]);
    phone.restart();
    await AuthService.restore();
    await read();
    await loadReturns();
    expect(await findOpenQuantities()).toEqual([1, 1, 1, 1]);
  });

  test.runIf(isHybris)('without a chosen destination the money goes back the way it was paid', async () => {
    const before = refundsOf(email);
    const lines = await choose('return', { oneSize: 1 });
    const request = { order, isReturn: true, lines };
    expect(await orderRequests.send(request)).toEqual(allDone(lines));
    serverOrder.moveReturn(0, 'return collected', 'refunded');
    expect(refundsOf(email)).toBe(before);
  });

  test('simultaneous requests for refund options are all answered, and equal ones are sent once', async () => {
    const createRequest = async (quantities: Parameters<typeof choose>[1]) => {
      const lines = await choose('return', quantities);
      return { order, isReturn: true, lines, address };
    };
    const [few, again, many] = [
      await createRequest({ standard: 1 }),
      await createRequest({ standard: 1 }),
      await createRequest({ standard: 3 }),
    ];
    const before = countOptionRequests();
    const answers = await Promise.all([few, again, many].map(orderRequests.getRefundOptions));
    expect(answers.every((answer) => answer?.refundOptions.length)).toBe(true);
    expect(countOptionRequests() - before).toBe(2);
  });

  test('the second of two returns can be cancelled alone', async () => {
    await giveBack({ standard: 1 }, 'source');
    await giveBack({ oneSize: 1 }, 'source');
    const [first, second] = serverOrder.returns();
    expect(await orderRequests.withdraw(serverOrder.number, second.rma)).toBe('done');
    expect([first, second].map(({ steps }) => steps.at(-1)?.name)).toEqual([
      'return asked',
      'return stopped',
    ]);
    serverOrder.moveReturn(0, 'return collected');
    expect(await orderRequests.withdraw(serverOrder.number, first.rma)).toBe('refused');
  });

  test('two returns can be cancelled at the same time', async () => {
    await giveBack({ standard: 1 }, 'source');
    await giveBack({ oneSize: 1 }, 'source');
    const returns = serverOrder.returns();
    await Promise.all(returns.map(({ rma }) => orderRequests.withdraw(serverOrder.number, rma)));
    expect(returns.map(({ steps }) => steps.at(-1)?.name)).toEqual(['return stopped', 'return stopped']);
  });
});

test.each([
  ['lost', 'done', 'return stopped'],
  ['error', 'unknown', 'return asked'],
  ['proxy', 'unknown', 'return stopped'],
] as const)('cancelling a return is reported for the answer "%s" as %s', async (failure, outcome, step) => {
  serverOrder.move('delivered');
  const lines = await choose('return', { oneSize: 1 });
  const request = { order, isReturn: true, lines, address };
  const options = await orderRequests.getRefundOptions(request);
  await orderRequests.send({ ...request, option: sourceOption(options!) });
  const [{ rma, steps }] = serverOrder.returns();
  spoilAnswer(isHybris ? `${rma}/cancel` : 'return-cancellation', failure, A_WHILE);
  expect(await orderRequests.withdraw(order.code, rma)).toBe(outcome);
  await vi.waitFor(() => expect(steps.at(-1)?.name).toBe(step));
  // By now the return is cancelled, or can be.
  expect(await orderRequests.withdraw(order.code, rma)).toBe('done');
});

test('a return that can’t be cancelled for lack of a connection was not refused', async () => {
  const connect = (isConnected: boolean) =>
    phone.store.dispatch(NetworkActions.networkChange({ isConnected } as never));
  connect(false);
  expect(await orderRequests.withdraw(serverOrder.number, '1')).toBe('failed');
  connect(true);
});

test.each(['en', 'ar'] as const)(
  'a return that nobody could collect is marked as failed, in "%s" too',
  async (language) => {
    serverOrder.move('delivered');
    serverOrder.askReturn();
    serverOrder.moveReturn(0, 'return not fetched');
    await LocaleService.setLocale({ language });
    const [failedReturn] = readReturns(await ReturnService.getReturns(serverOrder.number));
    await LocaleService.setLocale({ language: 'en' });
    expect(failedReturn).toMatchObject({ hasFailed: true, note: { isHighlighted: true } });
  },
);

test('gift cards are sent again only if their e-mail was lost', async () => {
  const { number, loseMail } = heldOrder(email, { giftCard: 1 });
  const order = readOrder(await OrderService.getOrderDetails(number));
  const lineId = lineIdOf(shipmentsOfOrder(order)[0].entries[0]);
  const send = () => orderRequests.sendCardsAgain(number, lineId);
  expect(await send()).not.toBe('');
  loseMail();
  expect(await send()).toBe('');
  expect(await send()).not.toBe('');
  loseMail();
  spoilAnswer('resend', 'empty');
  expect(await send()).toBe('');
});

test.each([
  ['no reason', { reason: '' }, 'Picker'],
  ['an own reason without a text', { reason: 'ResonNotListed', note: '  ' }, 'ReasonNote'],
  ['an own reason with a text', { reason: 'ResonNotListed', note: 'Too blue' }, undefined],
  ['a listed reason', { reason: 'DAMAGED' }, undefined],
])('a return with %s is checked', (_, choice, fault) => {
  expect(returnSelection.faultOf({ quantity: 1, note: '', ...choice })).toBe(fault);
});
