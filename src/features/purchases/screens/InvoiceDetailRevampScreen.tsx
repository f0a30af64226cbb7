import { useEffect, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useParams } from '@/navigation/useAppNavigation';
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
  const held = useReceipt(useParams<{ orderNumber?: string }>().orderNumber);
  const [items, setItems] = useState<PrintedItem[]>();
  const number = held.receipt?.orderNumber;
  useEffect(() => {
    let isCurrent = true;
    setItems(undefined);
    if (number) {
      // The receipt lists the articles even without their amounts.
      ReceiptService.printed(number).then(
        (found) => isCurrent && setItems(found),
        () => undefined,
      );
    }
    return () => {
      isCurrent = false;
    };
  }, [number]);
  return (
    <ReceiptPage title={t('myAccount:receiptId')} held={held}>
      {held.receipt && <ReceiptPaper receipt={held.receipt} lines={items?.map(lineOf)} />}
    </ReceiptPage>
  );
}
