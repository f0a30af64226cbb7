import { ReceiptPage } from '../receipts/ReceiptPage';
import { ReceiptPaper } from '../receipts/ReceiptPaper';

/** The printed receipt. */
export const InvoiceDetailScreen = () => <ReceiptPage title="myAccount:receiptId" Content={ReceiptPaper} />;
