import { View } from 'react-native';
import { Pill } from '@/components/button/Pill';
import { PillRow } from '@/components/button/PillRow';
import type { Filter } from '@/features/search/models/Filter';
import { useTranslation } from '@/i18n/useTranslation';
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import { createStyles } from '@/theme/createStyles';

const ROW = 50;

interface Props {
  /** Where one can go from here. */
  categoryFilter?: Filter;
  /** The facets that can be chosen from, the most used first. */
  filters: readonly Filter[];
  active: readonly ActiveFacet[];
  /** The filters that the listing opened with cannot be cleared. */
  canClear: boolean;
  /** Only what a store nearby sends at once. */
  fastDelivery?: { isOn: boolean; onPress: () => void };
  onCategorySelectedInPage: (facet: ActiveFacet, index: number) => void;
  onFacetOptionSelect: (facet: ActiveFacet, isActive?: boolean) => void;
}

/** How high the header is, for the room that a list leaves for it. */
export const listingHeaderHeight = (categoryFilter?: Filter): number =>
  ROW * (categoryFilter?.options.length ? 2 : 1);

/** Categories to go on to, the order, and the facets to choose from. */
export function ListingHeader({
  categoryFilter,
  filters,
  active,
  canClear,
  fastDelivery,
  onCategorySelectedInPage,
  onFacetOptionSelect,
}: Props) {
  const { t } = useTranslation();
  const countOf = (key: string) => active.filter((facet) => facet.key === key).length;
  return (
    <View style={styles.header}>
      {categoryFilter && categoryFilter.options.length > 0 && (
        <View style={styles.row}>
          <PillRow testID="categoryChips">
            {categoryFilter.options.map(({ key, displayTitle }, at) => (
              <Pill
                key={key}
                title={displayTitle}
                isSoft
                onPress={() => onCategorySelectedInPage({ key: categoryFilter.key, value: String(key) }, at)}
                testID={`category_${key}`}
              />
            ))}
          </PillRow>
        </View>
      )}
      <View style={styles.row}>
        <PillRow testID="filterBar">
          <Pill
            title={t('discovery:sort')}
            hasMenu
            isActive={countOf(FilterKeys.Sort) > 0}
            onPress={() => onFacetOptionSelect({ key: FilterKeys.Sort, value: FilterKeys.Sort })}
            testID="btnSort"
          />
          {fastDelivery && (
            <Pill
              title={t('discovery:fasterOnly')}
              isActive={fastDelivery.isOn}
              onPress={fastDelivery.onPress}
              testID="btnFastDelivery"
            />
          )}
          {filters.map(({ key, title }) => {
            const count = countOf(key);
            return (
              <Pill
                key={key}
                title={count > 1 ? `${title} (${count})` : title}
                hasMenu
                isActive={count > 0}
                onPress={() => onFacetOptionSelect({ key, value: key })}
                testID={`filter_${key}`}
              />
            );
          })}
          {canClear && (
            <Pill
              title={t('discovery:clearAll')}
              onPress={() => onFacetOptionSelect({ key: 'clearall', value: 'clearall' }, true)}
              testID="btnClearAll"
            />
          )}
        </PillRow>
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  header: { backgroundColor: colors.white },
  row: { height: ROW, justifyContent: 'center' },
}));
