import { ConfigHelper } from '@/config/ConfigHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { RateProductsButton } from './RateProductsButton';
import { reportRatingPress } from './reportRatingPress';

interface Props {
  orderCode: string;
  /** Lines of the order that have arrived. */
  entries: CartLine[];
  onRateProducts: (orderCode: string, entries: CartLine[]) => Promise<void>;
}

/** Asks for a rating of delivered products in the list of orders. */
export function RateListedProducts({ orderCode, entries, onRateProducts }: Props) {
  const { t } = useTranslation();
  if (!ConfigHelper.isRateProductsOptionEnabled() || entries.length === 0) return null;
  return (
    <RateProductsButton
      size="small"
      containerStyle={styles.button}
      onPress={() => {
        reportRatingPress('products', t('myAccount:rateProducts'), orderCode);
        return onRateProducts(orderCode, entries);
      }}
    />
  );
}

const styles = createStyles(() => ({
  button: { alignSelf: 'flex-start' },
}));
