/*
 * Shows a card whose title counts the cancelled entries and whose link folds their rows in and
 * out. A tap on a row is passed to the parent with its entry.
 */
import { useState } from 'react';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import type { CartLine } from '@/features/cart/models/CartLine';
import { OrderItemRow } from '@/features/orders/components/OrderItemRow';
import { useTranslation } from '@/i18n/useTranslation';

interface Props {
  entries: readonly CartLine[];
  /** True when nothing else is left of the order. */
  areAll: boolean;
  onItemPress: (entry: CartLine) => void;
}

/** Cancelled articles of an order, dimmed beside the others. */
export function CancelledProductList({ entries, areAll, onItemPress }: Props) {
  const { t } = useTranslation();
  // Open from the start only when nothing else is left of the order. areAll is read here on the
  // first render alone: a later change adds or removes the sentence above the rows, but does not
  // fold or unfold them.
  const [isOpen, setOpen] = useState(areAll);
  return (
    <Card
      title={`${t('myAccount:cancelledItems')} (${entries.length})`}
      action={
        <Button
          type="link"
          title={t(isOpen ? 'common:showLess' : 'common:viewAll')}
          onPress={() => setOpen(!isOpen)}
          testIdButton="btnCancelledItems"
        />
      }
      testID="cancelledItems"
    >
      {areAll && <Text>{t('myAccount:allItemsCancelled')}</Text>}
      {isOpen &&
        entries.map((entry, at) => (
          <OrderItemRow
            key={`${at}/${entry.entryNumber}/${entry.productCode}`}
            entry={entry}
            onPress={onItemPress}
          />
        ))}
    </Card>
  );
}
