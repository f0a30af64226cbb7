import { useTranslation } from '@/i18n/useTranslation';
import { useOptionalData } from '@/store/useOptionalData';
import { priceText } from '@/utils/priceText';
import { ReceiptPage } from '../receipts/ReceiptPage';
import { ReceiptPaper } from '../receipts/ReceiptPaper';
import { ReceiptService } from '../receipts/ReceiptService';
import type { PrintedItem } from '../receipts/ReceiptServiceTypes';
import { useReceipt } from '../receipts/useReceipt';

const lineOf = ({ name, quantity, totalPrice }: PrintedItem) => ({
  name: quantity > 1 ? `${quantity} × ${name}` : name,
  amount: priceText(totalPrice),
});

/** The printed receipt with the price of each article. */
export function InvoiceDetailRevampScreen() {
  const { t } = useTranslation();
  const receiptState = useReceipt();
  // The receipt lists the articles even without their amounts.
  const items = useOptionalData(ReceiptService.getPrintedItems, receiptState.receipt?.orderNumber ?? '');
  return (
    <ReceiptPage title={t('myAccount:receiptId')} receiptState={receiptState}>
      {receiptState.receipt && <ReceiptPaper receipt={receiptState.receipt} lines={items?.map(lineOf)} />}
    </ReceiptPage>
  );
}
