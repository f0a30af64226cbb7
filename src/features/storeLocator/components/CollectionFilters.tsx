import { View } from 'react-native';
import { Checkbox } from '@/components/form/Checkbox';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import { pointColor } from '../collectionPoints';

interface Props {
  shows: { stores: boolean; stations: boolean };
  /** Price of collecting at a partner's. The group's own stores are free. */
  cost: number;
  onToggle: (kind: 'stores' | 'stations') => void;
}

/** Switches for the kinds of places, with their price where it differs. */
export function CollectionFilters({ shows, cost, onToggle }: Props) {
  const { t } = useTranslation();
  const withCost = (name: string, price: string) => (cost === 0 ? name : `${name} (${price})`);
  return (
    <View style={styles.row}>
      <Checkbox
        selected={shows.stores}
        label={withCost(t('fodel:stores'), t('fodel:freeText').toUpperCase())}
        checkboxColor={pointColor(false)}
        onPress={() => onToggle('stores')}
        testID="chkStores"
      />
      <Checkbox
        selected={shows.stations}
        label={withCost(t('fodel:pickUpPoints'), `+${priceText(cost)}`)}
        checkboxColor={pointColor(true)}
        onPress={() => onToggle('stations')}
        testID="chkPoints"
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 20,
    paddingHorizontal: 16,
    paddingBottom: 10,
    backgroundColor: colors.white,
  },
}));
