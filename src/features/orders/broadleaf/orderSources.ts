import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import type { Profile } from '@/features/account/models/Profile';
import { requestProfile } from '@/features/session/state/profileLoading';
import { UserSelector } from '@/features/session/state/UserSelector';
import { getState } from '@/store/getState';
import type { OrderSource } from '../models/OrderSource';
import { type ListedOrders, readListedOrder } from '../services/readHybrisOrder';
import { type MagentoDetails, type MagentoListed, readMagentoListed, readMagentoOrder } from './magentoOrder';

type Json = Record<string, unknown>;

const loadShopper = async (): Promise<Profile> =>
  UserSelector.getUserProfile(getState()) ?? (await requestProfile()).profile;

interface Source {
  /** All orders that it has of the shopper, newest first. */
  fetchHistory: () => Promise<Json[]>;
  /** Loads an order; nothing when the service doesn't know it. */
  fetchOrder: (code: string) => Promise<Json | undefined>;
}

/** Other services that hold orders of the shopper. Each converts its answers to the app's form. */
const SOURCES: Record<OrderSource, Source> = {
  hybris: {
    async fetchHistory() {
      const { email } = await loadShopper();
      if (!email) return [];
      const { orderHistoryDataList = [] } = (await BLCustomerRepository.getOrderHistoryFromHybris(
        email,
      )) as ListedOrders;
      return orderHistoryDataList.map(readListedOrder);
    },
    async fetchOrder(code) {
      const { email } = await loadShopper();
      return email ? BLCustomerRepository.getOrderFromHybris(email, code) : undefined;
    },
  },
  magento: {
    async fetchHistory() {
      const { externalId: cid } = await loadShopper();
      if (!cid) return [];
      const { result = [] } = (await BLCustomerRepository.listCustomerOrderHistoryFromMagento(cid)) as {
        result?: MagentoListed[];
      };
      return result.map(readMagentoListed);
    },
    async fetchOrder(order) {
      const { externalId: cid } = await loadShopper();
      if (!cid) return undefined;
      const response = await BLCustomerRepository.getOrderFromMagento(cid, order);
      return readMagentoOrder(order, response as MagentoDetails);
    },
  },
};

const addSource = (orderSourceType: OrderSource) => (order: Json) => ({ ...order, orderSourceType });

export const orderSources = {
  names: Object.keys(SOURCES) as OrderSource[],
  fetchHistory: async (source: OrderSource): Promise<Json[]> =>
    (await SOURCES[source].fetchHistory()).map(addSource(source)),
  async fetchOrder(source: OrderSource, code: string): Promise<Json | undefined> {
    const order = await SOURCES[source].fetchOrder(code);
    return order && addSource(source)(order);
  },
};
