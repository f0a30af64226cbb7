import { useParams } from '@/navigation/useAppNavigation';
import { usePageData } from '@/store/usePageData';
import type { Receipt } from './Receipt';
import { ReceiptService } from './ReceiptService';

interface Params {
  orderNumber?: string;
  /** The receipt, if the previous screen has it. */
  receipt?: Receipt;
}

/** The receipt that the page was opened for. */
export function useReceipt() {
  const { orderNumber = '', receipt: initialReceipt } = useParams<Params>();
  const {
    data: receipt = initialReceipt,
    error,
    isLoading,
    reload,
  } = usePageData(ReceiptService.getReceipt, orderNumber);
  return { receipt, error: receipt ? '' : error, isLoading: isLoading && !receipt, reload };
}
