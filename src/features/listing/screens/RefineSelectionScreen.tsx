/*
 * Shows one filter on a page of its own, with an editor for its options and a button that shows
 * the products. The route's params name the filter, and the refine session supplies its facets,
 * active choices and hit count. Choices go back to the session, which feeds the editor and the
 * button again.
 */
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { facetsOf } from '@/features/search/services/facetChoices';
import { titlesOfChoices } from '@/features/search/services/titlesOfChoices';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { ScrollView } from '@/platform/ScrollView';
import { isHybris } from '@/root';
import { FacetEditor } from '../filters/facets/FacetEditor';
import { ShowProducts } from '../filters/facets/ShowProducts';
import { SizeNotice } from '../filters/facets/SizeNotice';
import { useKeptFacet } from '../filters/useKeptFacet';
import { useRefineScreen } from '../filters/useRefineScreen';

/** Options of one facet. Going back hands the choice to the screen of all filters, which applies it later. */
export function RefineSelectionScreen() {
  const { t } = useTranslation();
  const { params, session, hasAddedSizes, choose, showProducts } = useRefineScreen();
  const { facets, active, totalHits, error } = session;
  // Can be undefined. The title then comes from the route's params and the page shows its empty
  // state.
  const filter = useKeptFacet(facets, params.facetKey ?? '');
  // Also proves that the filter exists, which the clear link below relies on. With nothing chosen,
  // the link is false.
  const isChosen = filter !== undefined && titlesOfChoices(filter, active).length > 0;
  return (
    <ToolbarPage
      title={filter?.title ?? params.facetTitle}
      testIdTitle="txtLeftText"
      link={
        isChosen && {
          title: t('common:clear'),
          // One filter can cover several facets, so the keys of all of them are cleared together.
          onPress: () => session.clearFacets(facetsOf(filter).map(({ key }) => key)),
          testIdButton: 'btnClearAll',
        }
      }
    >
      <StateAwareComponent
        error={error && t('discovery:listingFailed')}
        onErrorPress={session.retry}
        empty={!filter}
        renderComponent={
          filter && (
            <>
              {hasAddedSizes && <SizeNotice />}
              <ScrollView>
                <FacetEditor
                  filter={filter}
                  active={active}
                  onChange={(...chosen) => choose(filter, ...chosen)}
                />
              </ScrollView>
              <ShowProducts
                totalHits={totalHits}
                isFastOnly={params.isFastOnly}
                isDisabledWhenEmpty={!isHybris}
                onPress={showProducts}
              />
            </>
          )
        }
      />
    </ToolbarPage>
  );
}
