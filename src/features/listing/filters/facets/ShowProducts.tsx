import { Button } from '@/components/button/Button';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** Number of products with these filters, once it is known. */
  totalHits?: number;
  /** Only what has fast delivery will be listed, which the search can't count. */
  isFastOnly?: boolean;
  /** Disables the button when no products are left. */
  isDisabledWhenEmpty?: boolean;
  onPress: () => void;
}

/** The button that ends choosing. It shows how many products are left. */
export function ShowProducts({ totalHits, isFastOnly, isDisabledWhenEmpty = false, onPress }: Props) {
  const { t } = useTranslation();
  const isOff = isDisabledWhenEmpty && (isHybris || ConfigHelper.shouldDisableApplyFilterIfNoProducts());
  return (
    <Button
      title={
        totalHits === undefined || isFastOnly
          ? t('discovery:showProducts')
          : t('discovery:showTotalProduct', { count: totalHits })
      }
      disabled={isOff && totalHits === 0}
      onPress={onPress}
      containerStyle={styles.button}
      testIdButton="btnShowTotalProductsButton"
      testIdTitle="ttlShowTotalProductsButton"
    />
  );
}

const styles = createStyles(({ layout }) => ({
  button: { marginHorizontal: layout.screenPadding, marginVertical: 12 },
}));
