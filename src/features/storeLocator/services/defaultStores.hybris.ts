import { createUserCall, userPath } from '@/features/session/services/userCalls';
import { readModel, readModels } from '@/models/model';
import type { StoreModel } from '@/models/StoreModel';
import { ClickCollectPOSList } from '../models/ClickCollectPOSList';
import type { Collector } from '../models/Collector';
import { CustomerDefaultPos } from '../models/CustomerDefaultPos';
import { chosenStores } from './chosenStores';

const getStores = createUserCall('get', 'getClickAndCollectStores', userPath('/getCustomerDefaultPOS'));
const getStoresOfBrand = createUserCall('get', 'getPOSPerConcept', userPath('/getPOSPerConcept'));
const chooseStore = createUserCall('post', 'updateDefaultPOS', userPath('/updateDefaultPOS'));

/** The shopper's pickup stores, one for each brand. */
export const defaultStores = {
  async fetch(): Promise<CustomerDefaultPos[]> {
    const { customerdefaultPOSList = [] } = await getStores<{
      customerdefaultPOSList?: object[];
    }>({ params: { fields: 'BASIC' } });
    return chosenStores.applyTo(readModels(CustomerDefaultPos, customerdefaultPOSList));
  },
  /** A brand's stores, with the person who collected last. */
  fetchOffered: async (conceptCode: string): Promise<ClickCollectPOSList> =>
    readModel(ClickCollectPOSList, await getStoresOfBrand({ params: { fields: 'BASIC', conceptCode } })),
  async save(
    { customerName, mobileNumber: customerMobile, email: customerEmail }: Collector,
    store: StoreModel,
    conceptCode: string,
  ): Promise<void> {
    const data = {
      customerContact: { customerEmail, customerMobile, customerName },
      conceptCode,
      name: store.name,
    };
    await chosenStores.noteAfter(chooseStore({ data }), store, conceptCode);
  },
};
