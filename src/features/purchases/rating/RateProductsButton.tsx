import { useState } from 'react';
import { Button, type ButtonProps } from '@/components/button/Button';
import { useTranslation } from '@/i18n/useTranslation';

interface Props extends Pick<ButtonProps, 'title' | 'size'> {
  /** Resolves when the sheet is open. */
  onPress: () => Promise<void>;
}

/** The button for rating products. It is busy while the shopper's earlier ratings are loading. */
export function RateProductsButton({ title, size, onPress }: Props) {
  const { t } = useTranslation();
  const [isBusy, setBusy] = useState(false);

  async function open(): Promise<void> {
    setBusy(true);
    await onPress();
    setBusy(false);
  }
  return (
    <Button
      type="ghost"
      size={size}
      title={title ?? t('myAccount:rateProducts')}
      isBusy={isBusy}
      onPress={open}
      testIdButton="btnRateProducts"
    />
  );
}
