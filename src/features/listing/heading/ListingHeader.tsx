/*
 * Draws up to three rows of equal height: category pills, the two large buttons for order and
 * filters, and a row of filter pills. The design decides whether order and filters appear as large
 * buttons or as pills in the last row. Everything shown comes from props, and presses are passed
 * on to the handlers in choices or fastSwitch, so the header holds no state of its own.
 */
import { View } from 'react-native';
import { Pill } from '@/components/button/Pill';
import { PillRow } from '@/components/button/PillRow';
import { FontIcon } from '@/components/text/FontIcon';
import type { AnyFilter, Filter } from '@/features/search/models/Filter';
import { titlesOfChoices } from '@/features/search/services/titlesOfChoices';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterKeys } from '@/models/FilterKeys';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { SortFilterBar } from '../filters/SortFilterBar';
import type { useListingFacets } from '../filters/useListingFacets';
import type { useListingFilters } from '../filters/useListingFilters';
import type { ListingDesign } from '../hooks/useListingDesign';

/**
 * Shared by the row style and listingHeaderHeight, so the room left by a list matches what is
 * drawn.
 */
const ROW = 50;
/** With more categories than this, a button also opens them as a list. */
const MANY = 5;

interface Props {
  /**
   * Supplies the layout and the titles that the order and filter buttons fall back to.
   */
  design: ListingDesign;
  /** Subcategories to open. */
  categoryFilter?: Filter;
  /**
   * What is read here: the active choices, their number, and the facets that get a pill.
   */
  facets: ReturnType<typeof useListingFacets>;
  /** The switch for products with fast delivery. */
  fastSwitch?: { isOn: boolean; onPress: () => void };
  /**
   * Handlers that open the filter screens and categories, and ask before clearing.
   */
  choices: ReturnType<typeof useListingFilters>;
}

/**
 * Without a choice the title stays as it is, and a single choice is named beside it. With three
 * choices, one is taken off and two remain, so the count is 2 + 1 = 3.
 */
function titleWithChoices(title: string, [choice, ...otherChoices]: string[]): string {
  if (choice === undefined) return title;
  return otherChoices.length === 0
    ? I18nService.t('common:named', { name: title, value: choice })
    : I18nService.t('discovery:chipCount', { title, count: otherChoices.length + 1 });
}

/** Height of the header, for the room that a list leaves above itself. */
export const listingHeaderHeight = ({ hasTwoButtons }: ListingDesign, categoryFilter?: Filter): number =>
  ROW * (1 + Number(Boolean(categoryFilter?.options.length)) + Number(hasTwoButtons));

/** Categories to open, the order, and the facets. */
export function ListingHeader({ design, categoryFilter, facets, fastSwitch, choices }: Props) {
  const { t } = useTranslation();
  const { active, chosenCount } = facets;
  const { openFilters, openOrder } = choices;
  // A facet that the listing doesn't have gives an empty list, so callers can read the first title
  // or the length without a check.
  const titlesOf = (filter?: AnyFilter) => (filter ? titlesOfChoices(filter, active) : []);
  // Undefined while no order is chosen. The button then shows sortTitle, and its pill isn't marked
  // as active.
  const order = titlesOf(facets.findFacet(FilterKeys.Sort))[0];
  const { hasTwoButtons, sortTitle } = design;
  const filterTitle =
    chosenCount > 0
      ? t('discovery:chipCount', { title: design.filterTitle, count: chosenCount })
      : design.filterTitle;
  // The conditions of the first two rows have to agree with listingHeaderHeight, or the list
  // leaves too much or too little room. Categories together with two buttons make 50 * 3 = 150,
  // and the last row alone makes 50.
  return (
    <View style={styles.header}>
      {categoryFilter && categoryFilter.options.length > 0 && (
        <View style={styles.row}>
          <PillRow testID="categoryChips">
            {categoryFilter.options.length > MANY && (
              <Pill
                title={t('discovery:allCategories')}
                onPress={choices.openCategories}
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
                  choices.openCategory(
                    { key: categoryFilter.key, value: String(option.key) },
                    { index: at, name: option.displayTitle, link: option.url },
                  )
                }
                testID={`visualCategorySelector_${at}`}
                testIdTitle={`txtVisualCategorySelector_${option.displayTitle}`}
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
            <Pill title={filterTitle} isActive={chosenCount > 0} onPress={openFilters} testID="btnFilter" />
          )}
          {facets.canClear && (
            <Pill
              title={t('discovery:clearAll')}
              icon={<FontIcon name="clear" size={10} />}
              onPress={choices.askToClearAll}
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
          {fastSwitch && (
            <Pill
              title={t('discovery:fasterOnly')}
              isActive={fastSwitch.isOn}
              onPress={fastSwitch.onPress}
              testID="btnFastDelivery"
            />
          )}
          {facets.filters.map((filter) => {
            const { key, title } = filter;
            // Used for both the label and the active state, so a pill is highlighted exactly when
            // its label shows a choice.
            const titles = titlesOf(filter);
            return (
              <Pill
                key={key}
                title={titleWithChoices(title, titles)}
                hasMenu
                isActive={titles.length > 0}
                onPress={() => choices.openFacet(filter)}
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
 * The row height is fixed so that it can be computed without measuring. The picture's radius is
 * half its side, which makes it a circle.
 */
const styles = createStyles(({ colors }) => ({
  header: { backgroundColor: colors.white },
  row: { height: ROW, justifyContent: 'center' },
  picture: { width: 26, height: 26, borderRadius: 13 },
}));
