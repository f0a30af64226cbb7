import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { BasketGroupHeader } from '@/components/product/BasketGroupHeader';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import { sectionsByConcept } from '@/features/cart/models/entrySections';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { groupByOffer } from '../models/groupByOffer';
import { OfferGroupRows } from './OrderItemRows';

/** Number of articles that a long list shows at first. */
const INITIAL_COUNT = 2;

interface Props {
  entries: readonly CartLine[];
  onItemPress?: (entry: CartLine) => void;
  /** The page has the switch, which may open several lists. */
  areAllShown?: boolean;
  onToggle?: () => void;
}

/** Articles grouped by brand. Articles of one offer count as one, under the brand of the first. */
export function OrderItemList({ entries, onItemPress, areAllShown = false, onToggle }: Props) {
  const { t } = useTranslation();
  const areLogosShown =
    useSelector(ExperimentSelector.areOrderLogosShown) ?? ConfigHelper.shouldShowConceptLogosInCartFlow();
  const groups = groupByOffer(entries);
  const isLong = ConfigHelper.isNewOrderHistoryEnabledOnline() && groups.length > INITIAL_COUNT;
  const shownGroups = isLong && !areAllShown ? groups.slice(0, INITIAL_COUNT) : groups;
  const groupByFirstEntry = new Map(shownGroups.map((group) => [group.entries[0], group]));
  return (
    <View style={styles.list}>
      {sectionsByConcept([...groupByFirstEntry.keys()]).map(({ title: code, concept, data }) => (
        <View key={code} style={styles.list}>
          {areLogosShown && code !== '' && (
            <BasketGroupHeader
              source={concept?.imageUrl ?? ''}
              title={concept?.name ?? ''}
              code={code}
              containerStyles={styles.brand}
            />
          )}
          <OfferGroupRows groups={data.map((first) => groupByFirstEntry.get(first)!)} onPress={onItemPress} />
        </View>
      ))}
      {isLong && (
        <Button
          type="link"
          title={t(areAllShown ? 'common:showLess' : 'common:viewAll')}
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
