/*
 * Draws the pills above a listing: a row of categories if there are some, and below it a row with
 * filters, order, fast delivery and the single facets. It holds no state: titles and highlights
 * come from the active facets. Presses leave through two callbacks, one for categories and one
 * that tells its actions apart by the key it gets. The height is also offered as a function, so a
 * list can leave room without measuring.
 */
import { View } from 'react-native';
import { Pill } from '@/components/button/Pill';
import { PillRow } from '@/components/button/PillRow';
import { FontIcon } from '@/components/text/FontIcon';
import type { AnyFilter, Filter } from '@/features/search/models/Filter';
import { SearchButtonType } from '@/features/search/models/SearchButtonType';
import { choicesOf } from '@/features/search/services/facetChoices';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import { createStyles } from '@/theme/createStyles';

/**
 * Height of one row, shared by the row style and `listingHeaderHeight`. Without categories the
 * header takes 50, with at least one it takes 100. A missing filter and an empty one both count as
 * no row, just as in the rendering.
 */
const ROW = 50;

interface Props {
  /** Where one can go from here. */
  categoryFilter?: Filter;
  /** The orders that the list can have. */
  sort?: AnyFilter;
  /** The facets that can be chosen from, the most used first. */
  filters: readonly AnyFilter[];
  /**
   * Both the order's title and the facets' titles are read from this, so it has to include the
   * chosen sort for the sort pill to light up.
   */
  active: readonly ActiveFacet[];
  /** How many filters are in force. */
  chosen: number;
  /** The filters that the listing opened with cannot be cleared. */
  canClear: boolean;
  /** Only what a store nearby sends at once. */
  fastDelivery?: { isOn: boolean; onPress: () => void };
  /**
   * The index is the pill's position among the category options, starting at 0.
   */
  onCategorySelectedInPage: (facet: ActiveFacet, index: number) => void;
  /**
   * Gets a command rather than an option: refine for the filter pill, clearall for clearing, and
   * otherwise a facet key that is repeated as the value. Only clearing passes `isActive`.
   */
  onFacetOptionSelect: (facet: ActiveFacet, isActive?: boolean) => void;
}

/**
 * No choice leaves the bare title, one choice is named, and more are counted. With three choices,
 * `others` holds two, so the count given is 2 + 1 = 3.
 */
function withChoices(title: string, [choice, ...others]: string[]): string {
  if (choice === undefined) return title;
  return others.length === 0
    ? I18nService.t('discovery:chipChoice', { title, choice })
    : I18nService.t('discovery:chipCount', { title, count: others.length + 1 });
}

/** How high the header is, for the room that a list leaves for it. */
export const listingHeaderHeight = (categoryFilter?: Filter): number =>
  ROW * (categoryFilter?.options.length ? 2 : 1);

/** Categories to go on to, the order, and the facets to choose from. */
export function ListingHeader({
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
  // A missing filter gives an empty list, so a listing without orders needs no check of its own.
  const titlesOf = (filter?: AnyFilter) =>
    filter ? choicesOf(filter, active).map(({ title }) => title) : [];
  // Undefined when no order is chosen. The sort pill then falls back to its general title and
  // isn't highlighted.
  const order = titlesOf(sort)[0];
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
            title={
              chosen > 0
                ? t('discovery:chipCount', { title: t('discovery:filter'), count: chosen })
                : t('discovery:filter')
            }
            isActive={chosen > 0}
            onPress={() =>
              onFacetOptionSelect({ key: SearchButtonType.refine, value: SearchButtonType.refine })
            }
            testID="btnFilter"
          />
          {canClear && (
            <Pill
              title={t('discovery:clearAll')}
              icon={<FontIcon name="clear" size={10} />}
              onPress={() => onFacetOptionSelect({ key: 'clearall', value: 'clearall' }, true)}
              testID="btnClearAll"
            />
          )}
          <Pill
            title={order ?? t('discovery:sort')}
            hasMenu
            isActive={order !== undefined}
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
          {filters.map((filter) => {
            const { key, title } = filter;
            // Used for both title and highlight, so a facet pill is active exactly when its title
            // names or counts a choice.
            const choices = titlesOf(filter);
            return (
              <Pill
                key={key}
                title={withChoices(title, choices)}
                hasMenu
                isActive={choices.length > 0}
                onPress={() => onFacetOptionSelect({ key, value: key })}
                testID={`filter_${key}`}
              />
            );
          })}
        </PillRow>
      </View>
    </View>
  );
}

/**
 * The rows have a fixed height rather than growing with their pills, which keeps the calculated
 * header height true.
 */
const styles = createStyles(({ colors }) => ({
  header: { backgroundColor: colors.white },
  row: { height: ROW, justifyContent: 'center' },
}));
