import { beforeEach, describe, expect, test, vi } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { AuthService } from '@/features/session/services/AuthService';
import { isHybris } from '@/root';
import { badAnswers } from '@/testing/badAnswers';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { cartCodes } from './codes/cartCodes';
import { getEnteredCodes } from './codes/getEnteredCodes';
import { CartService } from './services/CartService';
import { CartSelector } from './state/CartSelector';

const { standard, thousands } = special;
const { add, basket, lineOf, pieces, read, settled, skuOf } = phone;

// A hundredth of the time, so that no test waits for it.
vi.mock('@/platform/pause', () => ({
  pause: (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds / 100)),
}));

beforeEach(async () => {
  await phone.begin();
  await settled(add(skuOf(thousands)));
  await read();
});

const addStandard = async () => {
  const callback = add(skuOf(standard));
  await settled(callback);
  const [[{ success }]] = callback.mock.calls;
  if (!success) throw new Error('Nothing was added');
};
const expectResponse = async (response: Promise<{ status: boolean }>) => {
  if (!(await response).status) throw new Error('No response');
};
const codes = () => getEnteredCodes(basket(), false).map(({ id }) => id);

const ARMCHAIR = [[thousands.name.en, 1]];

interface Step {
  paths: [hybris: string, broadleaf: string];
  /** An empty answer means that this is done. */
  isDoneIfEmpty?: boolean;
  prepare?: () => Promise<unknown>;
  take: () => Promise<unknown>;
  /** Content of the basket after the step. */
  content: () => unknown;
  result: unknown;
}

const steps: Record<string, Step> = {
  'an add': {
    paths: ['/entries', '/items'],
    take: addStandard,
    content: pieces,
    result: [...ARMCHAIR, [standard.name.en, 1]],
  },
  'a changed quantity': {
    isDoneIfEmpty: true,
    paths: ['/entries/', '/items/'],
    take: () => CartService.setQuantity(lineOf(thousands), 2),
    content: pieces,
    result: [[thousands.name.en, 2]],
  },
  'a removal': {
    isDoneIfEmpty: true,
    paths: ['/entries/', '/items/'],
    prepare: addStandard,
    take: () => CartService.remove([lineOf(standard)]),
    content: pieces,
    result: ARMCHAIR,
  },
  'a removal of two': {
    isDoneIfEmpty: true,
    paths: ['/removeentries', '/items/'],
    prepare: addStandard,
    take: () => CartService.remove(basket().entries),
    content: pieces,
    result: [],
  },
  'a read': {
    paths: ['/carts/', '/cart/'],
    take: () => expectResponse(read()),
    content: pieces,
    result: ARMCHAIR,
  },
  'a promo code': {
    isDoneIfEmpty: isHybris,
    paths: ['/vouchers', '/offer-codes/'],
    take: () => cartCodes.addCode('WELCOME10'),
    content: codes,
    result: ['WELCOME10'],
  },
  'the removal of a promo code': {
    isDoneIfEmpty: isHybris,
    paths: ['/vouchers/', '/offer-codes/'],
    prepare: () => cartCodes.addCode('WELCOME10'),
    take: () => cartCodes.removeCode('WELCOME10'),
    content: codes,
    result: [],
  },
  'opening the delivery step': {
    paths: ['/shippingdetails', '/shipping-details'],
    take: () => expectResponse(phone.askForDelivery()),
    content: () => CartSelector.getShippingDetails(phone.store.getState())?.cart !== undefined,
    result: true,
  },
};

describe.each(['empty', 'null', 'html', 'cut'] as const)('while answers come back as "%s"', (failure) => {
  const isEmpty = failure === 'empty' || failure === 'null';
  const failingSteps = Object.entries(steps).filter(([, { isDoneIfEmpty }]) => !(isEmpty && isDoneIfEmpty));
  test.each(failingSteps)('%s fails, and works once the answers are right', async (_, step) => {
    const { paths, prepare, take, content, result } = step;
    await prepare?.();
    await read();
    const piecesBefore = pieces();
    const { faults } = sandbox.shared;
    faults.push({ path: paths[isHybris ? 0 : 1], times: Infinity, delay: 0, failure });
    await take().then(
      // A cut answer means that the back end has made the change.
      () => expect(failure).toBe('cut'),
      () => expect(pieces()).toEqual(piecesBefore),
    );
    faults.length = 0;
    await take().catch(() => {});
    await read();
    expect(content()).toEqual(result);
  });
});

test.each(badAnswers)(
  'when a merge is answered with %s, the next read merges the baskets',
  async (_, answer) => {
    const isMerge = async (request: Request) =>
      request.url.endsWith('/transfer') || (await request.text()).includes('toMergeCartGuid');
    let isSpoilt = false;
    sendThrough(async (input, init) => {
      const request = new Request(input, init);
      if (isSpoilt || !(await isMerge(request.clone()))) return sandbox.fetch(request);
      isSpoilt = true;
      return answer();
    });
    const { email, password } = shoppers.gold;
    await AuthService.enter(await AuthService.signInWithPassword(email, password), { basketLogin: true });
    await read();
    expect(isSpoilt).toBe(true);
    expect(pieces().sort()).toEqual([
      [thousands.name.en, 2],
      [standard.name.en, 2],
    ]);
  },
);
