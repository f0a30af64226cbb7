import { I18nService } from '@/i18n/I18nService';
import { priceText } from '@/utils/priceText';
import type { IndividualTransaction } from '../models/walletHistory';
import type { SheetContent } from './WalletSheet';

/** Details of one transaction. */
export function movementDetails(movement: IndividualTransaction): SheetContent {
  const { isSpent, unsignedAmount, formattedOrderNumber, formattedTransactionDate } = movement;
  return {
    title: I18nService.t(isSpent ? 'ovantiPayWallet:moneyOut' : 'ovantiPayWallet:moneyIn'),
    details: [
      ['ovantiPayWallet:amount', priceText(unsignedAmount)],
      ['ovantiPayWallet:when', formattedTransactionDate],
      ['ovantiPayWallet:number', formattedOrderNumber],
    ],
  };
}
