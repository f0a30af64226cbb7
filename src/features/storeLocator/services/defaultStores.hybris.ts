import { ClickCollectService } from './ClickCollectService';

/** Where the shopper collects: one store for each brand. */
export const defaultStores = {
  fetch: ClickCollectService.fetchDefaultStores,
  /** A brand's stores, and who collected last. */
  fetchOffered: ClickCollectService.fetPOSList,
  save: ClickCollectService.updateDefaultPOS,
};
