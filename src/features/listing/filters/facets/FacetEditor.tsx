import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { SearchBar } from '@/components/form/SearchBar';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { type AnyFilter, Filter, FilterGroup } from '@/features/search/models/Filter';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { facetsOf, isChoiceOf, optionValue } from '@/features/search/services/facetChoices';
import { isColourFacet, isOrderOrCategory } from '@/features/search/services/facetRules';
import { useTranslation } from '@/i18n/useTranslation';
import { type ActiveFacet, FilterType } from '@/models/FilterKeys';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { createStyles } from '@/theme/createStyles';
import { foldText } from '@/utils/matchesSearch';
import type { FilterChange } from '../useRefineSession';
import { ColourSwatches } from './ColourSwatches';
import { OptionRow } from './OptionRow';
import { PriceRange } from './PriceRange';
import { SizeGroups } from './SizeGroups';

/** Only long lists need a search field. Sizes of several systems always make a long one. */
function shouldShowFilterSearchBar(filter: AnyFilter): boolean {
  const key = filter.key.toLowerCase();
  if (isOrderOrCategory(filter)) return false;
  if (!ConfigHelper.isSearchBarInFilterEnabled()) return false;
  if (ConfigHelper.disallowedFiltersToBeSearched().some((part) => key.includes(part.toLowerCase())))
    return false;
  if (filter instanceof FilterGroup) return true;
  return filter.options.length > ConfigHelper.getFilterThresholdForSearchbar(key, filter.maxThreshold);
}

interface Props {
  filter: AnyFilter;
  active: readonly ActiveFacet[];
  /** `isFound` is true for an option that the shopper has searched for. */
  onChange: (change: FilterChange, option?: FilterOption, isFound?: boolean) => void;
  /** A sheet has no room for a search field. */
  isInSheet?: boolean;
}

const filterOptions = (facet: Filter, text: string): Filter =>
  new Filter(
    facet.key,
    facet.title,
    facet.type,
    facet.options.filter(({ displayTitle }) => foldText(displayTitle).includes(text)),
  );

/** Options under one heading. Each kind of facet has its own control. */
export function FacetEditor({ filter, active, onChange, isInSheet = false }: Props) {
  const { t } = useTranslation();
  const [typedText, setTypedText] = useState('');
  const text = foldText(typedText.trim());
  const facets = facetsOf(filter)
    .map((facet) => (text ? filterOptions(facet, text) : facet))
    .filter(({ options }) => options.length > 0);

  const choiceOf = ({ key }: Filter, option: FilterOption) =>
    active.find((facet) => facet.key === key && isChoiceOf(facet, option));
  const press = (facet: Filter, option: FilterOption) => {
    Keyboard.dismiss();
    const activeChoice = choiceOf(facet, option);
    const isBand = facet.type === FilterType.Multiple;
    onChange(
      {
        facet: activeChoice ?? { key: facet.key, value: optionValue(option) },
        isAdded: !activeChoice,
        isBand,
      },
      option,
      text !== '',
    );
  };

  const [facet] = facets;
  const isRadio = facet?.type === FilterType.Single;
  return (
    <View>
      {!isInSheet && shouldShowFilterSearchBar(filter) && (
        <SearchBar
          searchString={typedText}
          searchHint={t('discovery:searchIn', { facet: filter.title })}
          onChangeText={setTypedText}
          containerStyle={styles.search}
          searchBarStyle={styles.searchBar}
        />
      )}
      {!facet && <Text style={styles.nothing}>{t('discovery:noSuchOption')}</Text>}
      {facet &&
        (filter instanceof FilterGroup ? (
          <SizeGroups
            systems={facets}
            isChosen={(system, option) => choiceOf(system, option) !== undefined}
            onPress={press}
          />
        ) : facet.type === FilterType.Range ? (
          <PriceRange
            filter={facet}
            active={active}
            onChange={(value) => onChange({ facet: { key: facet.key, value }, isAdded: true })}
          />
        ) : (
          <ChoiceGroup role={isRadio ? 'radiogroup' : 'group'} aria-label={filter.title}>
            {isColourFacet(facet.key) ? (
              <ColourSwatches
                options={facet.options}
                isChosen={(option) => choiceOf(facet, option) !== undefined}
                onPress={(option) => press(facet, option)}
              />
            ) : (
              facet.options.map((option, index) => (
                <OptionRow
                  key={option.key}
                  option={option}
                  index={index}
                  isRadio={isRadio}
                  isInSheet={isInSheet}
                  isActive={choiceOf(facet, option) !== undefined}
                  onPress={() => press(facet, option)}
                />
              ))
            )}
          </ChoiceGroup>
        ))}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  search: { marginTop: 8, borderBottomWidth: 0 },
  searchBar: { minHeight: 40, marginHorizontal: layout.screenPadding },
  nothing: { padding: layout.screenPadding, color: colors.gray },
}));
