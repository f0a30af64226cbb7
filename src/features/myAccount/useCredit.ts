import { usePageData } from '@/store/usePageData';
import { credit } from './services/credit';

const nothing = async () => '';

/** What the shop owes the shopper, as the account page shows it. */
export function useCredit(isWanted: boolean): string {
  const { data = '' } = usePageData(isWanted ? credit.balance : nothing);
  return data;
}
