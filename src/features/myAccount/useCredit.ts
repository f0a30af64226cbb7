import { usePageData } from '@/store/usePageData';
import { credit } from './services/credit';

const loadNothing = async () => '';

/** The shopper's store credit as text for the account page: undefined until it is known, empty after a failure. */
export function useCredit(isWanted: boolean): string | undefined {
  const { data, error } = usePageData(isWanted ? credit.balance : loadNothing);
  return error ? '' : data;
}
