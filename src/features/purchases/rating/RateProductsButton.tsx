import { Button, type ButtonProps } from '@/components/button/Button';
import { useBusyPress } from '@/components/button/useBusyPress';
import { useTranslation } from '@/i18n/useTranslation';

interface Props extends Pick<ButtonProps, 'size' | 'containerStyle'> {
  /** Resolves when the sheet is open. */
  onPress: () => Promise<void>;
}

/** The button for rating products. It is busy while the shopper's earlier ratings are loading. */
export function RateProductsButton({ onPress, ...design }: Props) {
  const { t } = useTranslation();
  const busyPress = useBusyPress(onPress);
  return (
    <Button
      type="ghost"
      title={t('myAccount:rateProducts')}
      {...design}
      {...busyPress}
      testIdButton="btnRateProducts"
    />
  );
}
