import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BasketGroupHeader } from '@/components/product/BasketGroupHeader';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Entries } from '@/features/cart/models/Entries';
import { sectionsByConcept } from '@/features/cart/models/entrySections';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { OrderItemRows } from './OrderItemRows';

/** So many of a long list are enough to know it by. */
const FEW = 2;

interface Props {
  entries: readonly Entries[];
  onItemPress?: (entry: Entries) => void;
  areAllShown: boolean;
  /** Shows or hides all but the first. */
  onToggle: () => void;
}

/** Articles that travel together, brand by brand. */
export function OrderItemList({ entries, onItemPress, areAllShown, onToggle }: Props) {
  const { t } = useTranslation();
  const isLong = ConfigHelper.isNewOrderHistoryEnabledOnline() && entries.length > FEW;
  const shown = isLong && !areAllShown ? entries.slice(0, FEW) : entries;
  return (
    <View style={styles.list}>
      {sectionsByConcept(shown).map(({ title: code, concept, data }) => (
        <View key={code} style={styles.list}>
          {code !== '' && (
            <BasketGroupHeader
              source={concept?.imageUrl ? `https:${concept.imageUrl}` : ''}
              title={concept?.name ?? ''}
              code={code}
              containerStyles={styles.brand}
            />
          )}
          <OrderItemRows entries={data} onPress={onItemPress} />
        </View>
      ))}
      {isLong && (
        <Button
          type="link"
          title={t(areAllShown ? 'common:viewLess' : 'common:viewAll')}
          textClassName="checkout:ctaText"
          onPress={onToggle}
          containerStyle={styles.toggle}
          testIdButton="btnViewAll"
        />
      )}
    </View>
  );
}

const styles = createStyles(() => ({
  list: { gap: 12 },
  brand: { paddingTop: 0 },
  toggle: { alignSelf: 'flex-start', paddingHorizontal: 0 },
}));
