import { View } from 'react-native';
import { Image } from '@/components/image/Image';
import { Text } from '@/components/text/Text';
import type { CartLine } from '@/features/cart/models/CartLine';
import { useTranslation } from '@/i18n/useTranslation';
import { factLine } from '@/i18n/wordList';
import { createStyles } from '@/theme/createStyles';
import { flagOf } from '@/utils/flagOf';
import { priceText } from '@/utils/priceText';

/** An addition to an article: a warranty, a care plan, a gift. */
interface Dependent {
  id?: string;
  name?: string;
  color?: string;
  size?: string;
  imageAsset?: { contentUrl?: string };
  total?: { amount?: number };
  internalAttributes?: { IS_FREE_GIFT_ITEM?: unknown };
}

/** The parts of a package have no price of their own. */
const priceOf = (total: Dependent['total']): string => (total?.amount ? priceText(total.amount) : '');

export function DependentItems({ entry }: { entry: CartLine }) {
  const { t } = useTranslation();
  const items = ((entry.product?.dependentCartItems ?? []) as Dependent[]).filter(({ name }) => name);
  if (items.length === 0) return null;
  return (
    <View style={styles.items} testID="dependentItems">
      <Text type="small" isQuiet>
        {t('myAccount:bundledItems')}
      </Text>
      {items.map(({ id, name, color, size, imageAsset, total, internalAttributes }, at) => (
        <View key={id ?? at} style={styles.row}>
          <Image uri={imageAsset?.contentUrl ?? ''} width={40} height={50} resizeMode="cover" />
          <View style={styles.words}>
            <Text type="small" textType="bold" numberOfLines={2}>
              {name}
            </Text>
            <Text type="small" isQuiet>
              {factLine([color, size])}
            </Text>
          </View>
          <Text type="small">
            {flagOf(internalAttributes?.IS_FREE_GIFT_ITEM) ? t('fodel:freeText') : priceOf(total)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = createStyles(() => ({
  items: { gap: 8, marginTop: 8 },
  row: { flexDirection: 'row', gap: 10 },
  words: { flex: 1 },
}));
