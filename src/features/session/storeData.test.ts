import { beforeEach, expect, test, vi } from 'vitest';
import type { AppStore } from '@/app/store/createStore';
import { I18nService } from '@/i18n/I18nService';
import type { RequestCallback } from '@/store/request';
import { startStore } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { AuthGateway } from './services/AuthGateway';
import { UserActions } from './state/UserActions';
import { UserSelector } from './state/UserSelector';

interface Receipt {
  orderNumber: string;
  concept: string;
  statusCode: number;
  items: object[];
}

let store: AppStore;

const signIn = async ({ email, password }: typeof shoppers.layla) =>
  AuthGateway.enter(await AuthGateway.password(email, password));

beforeEach(async () => {
  await I18nService.init();
  store = startStore();
  await AuthGateway.signOut();
});

async function purchases(currentPage: number, brand?: string) {
  const { found } = await new Promise<Parameters<RequestCallback>[0]>((onCallback) =>
    store.dispatch(UserActions.fetchOfflineOrders({ currentPage, brand, onCallback })),
  );
  const { orderHistoryDataList, ...page } = found as { orderHistoryDataList: Receipt[] };
  return { receipts: orderHistoryDataList, page };
}

async function receipt(action: { type: string }) {
  store.dispatch(action);
  await vi.waitFor(() => expect(UserSelector.getInvoiceDetailLoading(store.getState())).toBe(false));
  const state = store.getState();
  return {
    found: UserSelector.getInvoiceDetails(state) as Receipt | null,
    error: UserSelector.getInvoiceDetailErrorMessage(state),
  };
}

test('purchases in stores come page by page and brand by brand, each with its receipt', async () => {
  await signIn(shoppers.layla);
  const { receipts, page } = await purchases(0);
  expect(page).toEqual({ pageNumber: 0, totalOrderCount: 23, totalPageCount: 3 });
  expect((await purchases(2)).receipts).toHaveLength(3);

  const [{ concept }] = receipts;
  const ofBrand = (await purchases(0, concept)).receipts;
  expect(new Set(ofBrand.map((each) => each.concept))).toEqual(new Set([concept]));

  const returned = receipts.find(({ statusCode }) => statusCode === 3)!;
  const { orderNumber } = returned;
  const byNumber = await receipt(UserActions.fetchPurchaseDetails({ orderNumber }));
  expect(byNumber.found).toEqual(returned);
  expect((await receipt(UserActions.fetchPurchaseDetails({ orderNumber: '0' }))).error).not.toBe('');
});

test('without a loyalty card the stores know of no purchase', async () => {
  await signIn(shoppers.unlinked);
  expect((await purchases(0)).page).toMatchObject({ totalOrderCount: 0 });
});
