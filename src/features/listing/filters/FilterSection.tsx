import { ScrollView, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import type { Filter } from '@/features/search/models/Filter';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { isCategoryFacet, isSizeFacet } from '@/features/search/services/facetRules';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { FilterButton } from './FilterButton';

const MOST_OPTIONS = 10;
const ONE_LINE = 4;

interface Props {
  filter: Filter;
  onFilterSelected: (filter: Filter, option: FilterOption) => void;
  /** All options of the facet. */
  onViewAll: (filter: Filter) => void;
}

/** A facet to choose from, between the products. */
export function FilterSection({ filter, onFilterSelected, onViewAll }: Props) {
  const { t } = useTranslation();
  const { key, title, options } = filter;
  const isCategory = isCategoryFacet(key);
  const isWrapped = options.length >= ONE_LINE || (isCategory && options.length > 1);
  const shownOptions = isSizeFacet(key) ? options : options.slice(0, MOST_OPTIONS);
  const buttons = shownOptions.map((option, index) => (
    <FilterButton
      key={option.key}
      index={index}
      option={option}
      onPress={() => onFilterSelected(filter, option)}
    />
  ));
  return (
    <View style={styles.section} testID={`filterSection_${key}`}>
      <View style={styles.head}>
        <Text type="large" textType="bold" role="heading">
          {t('discovery:filterBy', { value: title })}
        </Text>
        {!isCategory && <Button type="link" title={t('common:viewAll')} onPress={() => onViewAll(filter)} />}
      </View>
      {isWrapped ? (
        <View style={styles.wrapped}>{buttons}</View>
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {buttons}
        </ScrollView>
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  section: {
    marginBottom: 24,
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.whiteSmoke,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 8 },
  wrapped: { flexDirection: 'row', flexWrap: 'wrap' },
}));
