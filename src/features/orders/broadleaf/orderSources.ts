import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocaleService } from '@/i18n/LocaleService';
import { StoreProviderService } from '@/store/StoreProviderService';
import type { OrderSource } from '../models/OrderSource';
import { type ListedOrders, listedOrder } from '../services/hybrisOrder';
import { fromMagentoDetails, fromMagentoList, type MagentoDetails, type MagentoListed } from './magentoOrder';

type Json = Record<string, unknown>;

interface Shopper {
  email: string;
  externalId: string;
}

async function shopper(): Promise<Shopper> {
  const state = StoreProviderService.getStore().getState();
  const known = UserSelector.getUserProfile(state);
  if (known) return known;
  const { customer_id: customerId = '' } = UserSelector.getLoginResponse(state) ?? {};
  const { email = '', externalId = '' } = (await BLCustomerRepository.getCustomer({
    customerId,
  })) as unknown as Partial<Shopper>;
  return { email, externalId };
}

/** Store code, the same in every language. */
const LANG = 's001';
const language = (): string => LocaleService.current().language;

interface Source {
  /** All orders that it has of the shopper, newest first. */
  history: () => Promise<Json[]>;
  /** Loads an order; nothing when the service doesn't know it. */
  details: (code: string) => Promise<Json | undefined>;
}

/** Other services that hold orders of the shopper. Each converts its answers to the app's form. */
const SOURCES: Record<OrderSource, Source> = {
  hybris: {
    async history() {
      const { email } = await shopper();
      if (!email) return [];
      const { orderHistoryDataList = [] } = (await BLCustomerRepository.getOrderHistoryFromHybris(
        email,
        language(),
      )) as ListedOrders;
      return orderHistoryDataList.map(listedOrder);
    },
    async details(code) {
      const { email } = await shopper();
      return email ? BLCustomerRepository.getOrderFromHybris(email, language(), code) : undefined;
    },
  },
  magento: {
    async history() {
      const { externalId: cid } = await shopper();
      if (!cid) return [];
      const { result = [] } = (await BLCustomerRepository.listCustomerOrderHistoryFromMagento({
        cid,
        page: '1',
        lang: LANG,
      })) as { result?: MagentoListed[] };
      return result.map(fromMagentoList);
    },
    async details(order) {
      const { externalId: cid } = await shopper();
      if (!cid) return undefined;
      const found = await BLCustomerRepository.getOrderFromMagento({ cid, order, lang: LANG });
      return fromMagentoDetails(order, found as MagentoDetails);
    },
  },
};

const marked = (orderSourceType: OrderSource) => (order: Json) => ({ ...order, orderSourceType });

export const orderSources = {
  names: Object.keys(SOURCES) as OrderSource[],
  history: async (source: OrderSource): Promise<Json[]> =>
    (await SOURCES[source].history()).map(marked(source)),
  async details(source: OrderSource, code: string): Promise<Json | undefined> {
    const found = await SOURCES[source].details(code);
    return found && marked(source)(found);
  },
};
