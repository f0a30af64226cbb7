import { View } from 'react-native';
import { Pill } from '@/components/button/Pill';
import { PillRow } from '@/components/button/PillRow';
import { FontIcon } from '@/components/text/FontIcon';
import type { AnyFilter, Filter } from '@/features/search/models/Filter';
import { SearchButtonType } from '@/features/search/models/SearchButtonType';
import { choicesOf } from '@/features/search/services/choicesOf';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { SortFilterBar } from '../filters/SortFilterBar';
import type { CategoryChip } from '../filters/useListingFilters';
import type { ListingLook } from '../hooks/useListingLook';

const ROW = 50;
/** Categories that are quicker found in a list. */
const MANY = 5;

const { category } = SearchButtonType;

interface Props {
  look: ListingLook;
  /** Categories to go on to. */
  categoryFilter?: Filter;
  /** The orders that the list can have. */
  sort?: AnyFilter;
  /** The facets that can be chosen from, the most used first. */
  filters: readonly AnyFilter[];
  active: readonly ActiveFacet[];
  /** Number of active filters. */
  chosen: number;
  /** The filters that the listing opened with cannot be cleared. */
  canClear: boolean;
  /** The switch for products that a nearby store sends at once. */
  fastDelivery?: { isOn: boolean; onPress: () => void };
  onCategorySelectedInPage: (facet: ActiveFacet, chip: CategoryChip) => void;
  onFacetOptionSelect: (facet: ActiveFacet, isActive?: boolean) => void;
}

function withChoices(title: string, [choice, ...others]: string[]): string {
  if (choice === undefined) return title;
  return others.length === 0
    ? I18nService.t('common:named', { name: title, value: choice })
    : I18nService.t('discovery:chipCount', { title, count: others.length + 1 });
}

/** Height of the header, for the room that a list leaves above itself. */
export const listingHeaderHeight = ({ hasTwoButtons }: ListingLook, categoryFilter?: Filter): number =>
  ROW * (1 + Number(Boolean(categoryFilter?.options.length)) + Number(hasTwoButtons));

/** Categories to open, the order, and the facets. */
export function ListingHeader({
  look,
  categoryFilter,
  sort,
  filters,
  active,
  chosen,
  canClear,
  fastDelivery,
  onCategorySelectedInPage,
  onFacetOptionSelect,
}: Props) {
  const { t } = useTranslation();
  const titlesOf = (filter?: AnyFilter) =>
    filter ? choicesOf(filter, active).map(({ title }) => title) : [];
  const order = titlesOf(sort)[0];
  const { hasTwoButtons, sortTitle } = look;
  const filterTitle =
    chosen > 0 ? t('discovery:chipCount', { title: look.filterTitle, count: chosen }) : look.filterTitle;
  const openFilters = () =>
    onFacetOptionSelect({ key: SearchButtonType.refine, value: SearchButtonType.refine });
  const openOrder = () => onFacetOptionSelect({ key: FilterKeys.Sort, value: FilterKeys.Sort });
  return (
    <View style={styles.header}>
      {categoryFilter && categoryFilter.options.length > 0 && (
        <View style={styles.row}>
          <PillRow testID="categoryChips">
            {categoryFilter.options.length > MANY && (
              <Pill
                title={t('discovery:allCategories')}
                onPress={() => onFacetOptionSelect({ key: category, value: category })}
                testID="btnAllCategories"
              />
            )}
            {categoryFilter.options.map((option, at) => (
              <Pill
                key={option.key}
                title={option.displayTitle}
                isSoft
                icon={option.picture !== '' && <Picture source={option.picture} style={styles.picture} />}
                onPress={() =>
                  onCategorySelectedInPage(
                    { key: categoryFilter.key, value: String(option.key) },
                    { index: at, name: option.displayTitle, link: option.url },
                  )
                }
                testID={`category_${option.key}`}
              />
            ))}
          </PillRow>
        </View>
      )}
      {hasTwoButtons && (
        <View style={styles.row}>
          <SortFilterBar
            sortTitle={order ?? sortTitle}
            filterTitle={filterTitle}
            onSortPress={openOrder}
            onFilterPress={openFilters}
          />
        </View>
      )}
      <View style={styles.row}>
        <PillRow testID="filterBar">
          {!hasTwoButtons && (
            <Pill title={filterTitle} isActive={chosen > 0} onPress={openFilters} testID="btnFilter" />
          )}
          {canClear && (
            <Pill
              title={t('discovery:clearAll')}
              icon={<FontIcon name="clear" size={10} />}
              onPress={() => onFacetOptionSelect({ key: 'clearall', value: 'clearall' }, true)}
              testID="btnClearAll"
            />
          )}
          {!hasTwoButtons && (
            <Pill
              title={order ?? sortTitle}
              hasMenu
              isActive={order !== undefined}
              onPress={openOrder}
              testID="btnSort"
            />
          )}
          {fastDelivery && (
            <Pill
              title={t('discovery:fasterOnly')}
              isActive={fastDelivery.isOn}
              onPress={fastDelivery.onPress}
              testID="btnFastDelivery"
            />
          )}
          {filters.map((filter) => {
            const { key, title } = filter;
            const choices = titlesOf(filter);
            return (
              <Pill
                key={key}
                title={withChoices(title, choices)}
                hasMenu
                isActive={choices.length > 0}
                onPress={() => onFacetOptionSelect({ key, value: title })}
                testID={`filter_${key}`}
              />
            );
          })}
        </PillRow>
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  header: { backgroundColor: colors.white },
  row: { height: ROW, justifyContent: 'center' },
  picture: { width: 26, height: 26, borderRadius: 13 },
}));
