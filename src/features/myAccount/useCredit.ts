import { useEffect } from 'react';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { credit } from './services/credit';
import { useOwnData } from './useOwnData';

const nothing = async () => '';

/** What the shop owes the shopper, as the account page shows it: read anew with each return to the page. */
export function useCredit(isWanted: boolean): string {
  const navigation = useAppNavigation();
  const { data = '', reload } = useOwnData(isWanted ? credit.balance : nothing);
  useEffect(() => navigation.addListener('focus', reload), [navigation, reload]);
  return data;
}
