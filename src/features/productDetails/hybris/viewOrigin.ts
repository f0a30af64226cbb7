import type { ViewOrigin } from '@/features/product/hybris/slotActions';
import type { ProductParams } from '../ProductParams';

/** The page's origin in the form that product requests report. */
export function viewOrigin({ fromScreen = '', pageInfoGa4 = {} }: ProductParams): ViewOrigin {
  const { listType = '', listId = '', listName = '', listQuery = '' } = pageInfoGa4;
  return {
    screenName: fromScreen,
    listType,
    listID: listId,
    listName,
    listQuery,
    trackBloomreachEvent: true,
  };
}
