import { usePageData } from '@/store/usePageData';
import { credit } from './services/credit';

const nothing = async () => '';

/** The shopper's store credit as text for the account page. */
export function useCredit(isWanted: boolean): string {
  const { data = '' } = usePageData(isWanted ? credit.balance : nothing);
  return data;
}
