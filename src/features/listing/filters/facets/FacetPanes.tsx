import { useState } from 'react';
import { View } from 'react-native';
import { Filter } from '@/features/search/models/Filter';
import { categoryFacetKey, isCategoryFacet, isOrderOrCategory } from '@/features/search/services/facetRules';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterKeys } from '@/models/FilterKeys';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { refineTracker } from '../../reports/refineTracker';
import { useKeptFacet } from '../useKeptFacet';
import type { RefineScreenState } from '../useRefineScreen';
import { CategoryPane } from './CategoryPane';
import { ChoicePills } from './ChoicePills';
import { FacetColumn } from './FacetColumn';
import { FacetEditor } from './FacetEditor';
import { SizeNotice } from './SizeNotice';

/** Filters on one side, the options of one filter on the other. */
export function FacetPanes({ params, session, hasAddedSizes, choose }: RefineScreenState) {
  const { t } = useTranslation();
  const { facets, active, change } = session;

  // The lowest category has no subcategories, but must still lead back to its parent.
  const categories = useKeptFacet(facets, categoryFacetKey());
  const otherFacets = facets.filter((facet) => !isOrderOrCategory(facet));
  const column = categories ? [categories, ...otherFacets] : otherFacets;
  const [openKey, setOpenKey] = useState<string>();
  const openFacet = useKeptFacet(column, openKey ?? column[0]?.key ?? '');
  const category = active.find(({ key }) => isCategoryFacet(key))?.value ?? '';

  const chooseCategory = (filter: Filter, value: string) => {
    const facet = { key: categoryFacetKey(), value: value || category };
    const categoryChange = { facet, isAdded: value !== '' };
    const option = filter.options.find(({ key }) => key === value);
    refineTracker.chosen(params.pageInfoGa4, filter, categoryChange, option);
    change([categoryChange]);
  };

  return (
    <>
      <View style={styles.panes}>
        <FacetColumn
          facets={column}
          active={active}
          openKey={openFacet?.key}
          label={t('discovery:filters')}
          onOpen={setOpenKey}
        />
        <View style={styles.pane}>
          {hasAddedSizes && openFacet?.key === FilterKeys.Size && <SizeNotice />}
          <ScrollView key={openFacet?.key} testID="facetPane">
            {openFacet instanceof Filter && isCategoryFacet(openFacet.key) ? (
              <CategoryPane
                filter={openFacet}
                current={category}
                top={params.pageId}
                onChoose={(value) => chooseCategory(openFacet, value)}
              />
            ) : (
              openFacet && (
                <FacetEditor
                  filter={openFacet}
                  active={active}
                  onChange={(...chosen) => choose(openFacet, ...chosen)}
                />
              )
            )}
          </ScrollView>
        </View>
      </View>
      <View style={styles.foot}>
        <ChoicePills facets={facets} active={active} onRemove={(made) => change([made])} />
      </View>
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  panes: { flex: 1, flexDirection: 'row' },
  pane: { flex: 1 },
  foot: { borderTopWidth: 1, borderColor: colors.lightGray },
}));
