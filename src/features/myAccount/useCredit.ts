import { usePageData } from '@/store/usePageData';
import { credit } from './services/credit';

/** The shopper's store credit as text for the account page: undefined until it is known, empty after a failure. */
export function useCredit(isShown: boolean): string | undefined {
  const { data, error } = usePageData(async () => (isShown ? credit.balance() : ''), String(isShown));
  return error ? '' : data;
}
