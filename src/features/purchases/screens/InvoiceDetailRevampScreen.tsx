import { useOptionalData } from '@/store/useOptionalData';
import { currencyDecimals, formatAmount } from '@/utils/money';
import type { Receipt } from '../receipts/Receipt';
import { ReceiptPage } from '../receipts/ReceiptPage';
import { ReceiptPaper } from '../receipts/ReceiptPaper';
import { ReceiptService } from '../receipts/ReceiptService';
import { receiptPrice } from '../receipts/receiptView';

function PricedReceipt({ receipt }: { receipt: Receipt }) {
  // The receipt lists the articles even without their amounts.
  const items = useOptionalData(ReceiptService.getPrintedItems, receipt.orderNumber);
  const lines = items?.map(({ name, quantity, totalPrice }) => ({
    name: quantity > 1 ? `${quantity} × ${name}` : name,
    amount: receiptPrice(receipt, formatAmount(totalPrice, currencyDecimals(receipt.currencyCode))),
  }));
  return <ReceiptPaper receipt={receipt} lines={lines} />;
}

/** The printed receipt with the price of each article. */
export const InvoiceDetailRevampScreen = () => (
  <ReceiptPage title="myAccount:receiptId" Content={PricedReceipt} />
);
