import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useLatest } from '@/components/base/useLatest';
import { PriceSlider } from '@/components/form/PriceSlider';
import type { Filter } from '@/features/search/models/Filter';
import { boundsOf, rangeOf } from '@/features/search/services/facetRules';
import { useTranslation } from '@/i18n/useTranslation';
import type { ActiveFacet } from '@/models/FilterKeys';
import { createStyles } from '@/theme/createStyles';

/** A hand on the slider asks once, when it rests. */
const REST = 250;

interface Props {
  filter: Filter;
  active: readonly ActiveFacet[];
  onChange: (range: string) => void;
}

/** One price range, on a slider. */
export function PriceRange({ filter, active, onChange }: Props) {
  const { t } = useTranslation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useLatest(onChange);
  useEffect(() => () => clearTimeout(timer.current), []);

  const chosen = boundsOf(active.find(({ key }) => key === filter.key)?.value ?? '');
  const [min, max] = [filter.getPriceByKey('min'), filter.getPriceByKey('max')];
  const [selectedMin, selectedMax] = chosen ?? [min, max];
  return (
    <View style={styles.whole}>
      <PriceSlider
        options={{ min, max, selectedMin, selectedMax }}
        title={t('discovery:priceRange')}
        updatePriceRange={([low, high]) => {
          clearTimeout(timer.current);
          timer.current = setTimeout(() => latest.current(rangeOf(low, high)), REST);
        }}
      />
    </View>
  );
}

const styles = createStyles(({ layout }) => ({ whole: { paddingHorizontal: layout.screenPadding } }));
