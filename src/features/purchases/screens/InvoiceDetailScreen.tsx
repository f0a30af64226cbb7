import { useTranslation } from '@/i18n/useTranslation';
import { ReceiptPage } from '../receipts/ReceiptPage';
import { ReceiptPaper } from '../receipts/ReceiptPaper';
import { useReceipt } from '../receipts/useReceipt';

/** The printed receipt. */
export function InvoiceDetailScreen() {
  const { t } = useTranslation();
  const held = useReceipt();
  return (
    <ReceiptPage title={t('myAccount:receiptId')} held={held}>
      {held.receipt && <ReceiptPaper receipt={held.receipt} />}
    </ReceiptPage>
  );
}
