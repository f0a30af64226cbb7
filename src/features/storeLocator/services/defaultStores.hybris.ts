import { ClickCollectService } from './ClickCollectService';

/** The shopper's pickup stores, one for each brand. */
export const defaultStores = {
  fetch: ClickCollectService.fetchDefaultStores,
  /** A brand's stores, with the person who collected last. */
  fetchOffered: ClickCollectService.fetPOSList,
  save: ClickCollectService.updateDefaultPOS,
};
