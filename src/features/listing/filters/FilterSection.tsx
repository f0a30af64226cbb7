import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import type { Filter } from '@/features/search/models/Filter';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { isCategoryFacet, isSizeFacet } from '@/features/search/services/facetRules';
import { useTranslation } from '@/i18n/useTranslation';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';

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
    <Button
      key={option.key}
      title={option.displayTitle}
      textType="medium"
      size="small"
      onPress={() => onFilterSelected(filter, option)}
      containerStyle={styles.button}
      titleStyle={styles.buttonTitle}
      testIdButton={`filterOption_${index}`}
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
  button: {
    minHeight: 32,
    marginEnd: 12,
    marginBottom: 12,
    paddingHorizontal: 8,
    backgroundColor: colors.white,
    boxShadow: '0 1px 1.2px rgba(0,0,0,0.16)',
  },
  buttonTitle: { color: colors.black, fontSize: 14, lineHeight: 20 },
}));
