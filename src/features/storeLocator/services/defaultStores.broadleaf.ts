import { ConfigHelper } from '@/config/ConfigHelper';
import { sellsIn } from '@/config/whereSold';
import { callCustomerService, customerPath } from '@/features/account/broadleaf/callCustomerService';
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

/** The one store of this shop, in the shape of the list that Hybris has for all its brands. */
async function fetch(): Promise<CustomerDefaultPos[]> {
  const store = await callCustomerService<{ name?: string }>(
    'get',
    customerPath(customerId(), '/default-store'),
    {
      params: { lang: ConfigHelper.getLanguage() },
      expects: 'nothing',
      mayBeNone: true,
    },
  );
  const storeName = String(store.name ?? '');
  // Some stores are named after their place.
  const isBrand = sellsIn(storeName.toLowerCase(), ConfigHelper.getCountryCode());
  const name = isBrand ? storeName : ConfigHelper.getConceptName();
  const concept = { code: name.toUpperCase(), name };
  return chosenStores.applyTo(readModels(CustomerDefaultPos, [{ concept, defaultPOS: store }]));
}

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
      callCustomerService(
        'post',
        customerPath(customerId(), `/default-store/${encodeURIComponent(store.rmsStoreCode)}`),
      ),
      store,
    );
  },
};
