import { useTranslation } from '@/i18n/useTranslation';
import { ReceiptPage } from '../receipts/ReceiptPage';
import { ReceiptPaper } from '../receipts/ReceiptPaper';
import { useReceipt } from '../receipts/useReceipt';

/** The printed receipt. */
export function InvoiceDetailScreen() {
  const { t } = useTranslation();
  const receiptState = useReceipt();
  return (
    <ReceiptPage title={t('myAccount:receiptId')} receiptState={receiptState}>
      {receiptState.receipt && <ReceiptPaper receipt={receiptState.receipt} />}
    </ReceiptPage>
  );
}
