import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { customerId } from '@/features/session/broadleaf/customerId';
import { readModel, readModels, writeModel } from '@/models/model';
import type { StoreModel } from '@/models/StoreModel';
import { withExtra } from '@/utils/withExtra';
import { ClickCollectPOSList } from '../models/ClickCollectPOSList';
import type { Collector } from '../models/Collector';
import { CustomerDefaultPos } from '../models/CustomerDefaultPos';
import { findStore, markDefault } from '../storeList';
import { chosenStores } from './chosenStores';
import { StoreLocatorService } from './StoreLocatorService';

const fetch = async (): Promise<CustomerDefaultPos[]> =>
  chosenStores.applyTo(
    readModels(
      CustomerDefaultPos,
      (await BLCustomerRepository.getDefaultStoreLocation(customerId())) as object[],
    ),
  );

/** The shopper's pickup store, the only one in this root. */
export const defaultStores = {
  fetch,
  /** Broadleaf doesn't store the person who collects. */
  async fetchOffered(concept: string): Promise<ClickCollectPOSList> {
    const [stores, chosenStores] = await withExtra(StoreLocatorService.fetchStores(concept), fetch());
    const code = findStore(stores, chosenStores?.[0]?.defaultPOS.id)?.rmsStoreCode ?? '';
    return readModel(ClickCollectPOSList, {
      pointOfServicess: markDefault(stores, code).map(writeModel),
    });
  },
  async save(_collector: Partial<Collector>, store: StoreModel, _concept?: string): Promise<void> {
    await chosenStores.noteAfter(
      BLCustomerRepository.saveStoreLocationId(customerId(), store.rmsStoreCode),
      store,
    );
  },
};
