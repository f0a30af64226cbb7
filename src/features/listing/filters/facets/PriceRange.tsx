import { useEffect } from 'react';
import { View } from 'react-native';
import { useLatest } from '@/components/base/useLatest';
import { PriceSlider } from '@/components/form/PriceSlider';
import type { Filter } from '@/features/search/models/Filter';
import { boundsOf, rangeOf } from '@/features/search/services/facetRules';
import { useTranslation } from '@/i18n/useTranslation';
import type { ActiveFacet } from '@/models/FilterKeys';
import { createStyles } from '@/theme/createStyles';
import { delayedChoice } from '../delayedChoice';

interface Props {
  filter: Filter;
  active: readonly ActiveFacet[];
  onChange: (range: string) => void;
}

/** A slider for a price range. */
export function PriceRange({ filter, active, onChange }: Props) {
  const { t } = useTranslation();
  const latest = useLatest(onChange);
  // Leaving the facet applies a pending choice at once.
  useEffect(() => delayedChoice.applyNow, []);

  const chosenRange = boundsOf(active.find(({ key }) => key === filter.key)?.value ?? '');
  const [min, max] = [filter.getPriceByKey('min'), filter.getPriceByKey('max')];
  const [selectedMin, selectedMax] = chosenRange ?? [min, max];
  return (
    <View style={styles.whole}>
      <PriceSlider
        options={{ min, max, selectedMin, selectedMax }}
        title={t('discovery:priceRange')}
        onMove={([low, high]) => delayedChoice.schedule(() => latest.current(rangeOf(low, high)))}
      />
    </View>
  );
}

const styles = createStyles(({ layout }) => ({ whole: { paddingHorizontal: layout.screenPadding } }));
