import { useOptionalData } from '@/store/useOptionalData';
import { priceText } from '@/utils/priceText';
import type { Receipt } from '../receipts/Receipt';
import { ReceiptPage } from '../receipts/ReceiptPage';
import { ReceiptPaper } from '../receipts/ReceiptPaper';
import { ReceiptService } from '../receipts/ReceiptService';

function PricedReceipt({ receipt }: { receipt: Receipt }) {
  // The receipt lists the articles even without their amounts.
  const items = useOptionalData(ReceiptService.getPrintedItems, receipt.orderNumber);
  const lines = items?.map(({ name, quantity, totalPrice }) => ({
    name: quantity > 1 ? `${quantity} × ${name}` : name,
    amount: priceText(totalPrice),
  }));
  return <ReceiptPaper receipt={receipt} lines={lines} />;
}

/** The printed receipt with the price of each article. */
export const InvoiceDetailRevampScreen = () => (
  <ReceiptPage title="myAccount:receiptId" Content={PricedReceipt} />
);
