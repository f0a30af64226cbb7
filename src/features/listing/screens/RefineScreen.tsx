import { type ComponentType, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterKeys } from '@/models/FilterKeys';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { isHybris } from '@/root';
import { FacetList } from '../filters/facets/FacetList';
import { FacetPanes } from '../filters/facets/FacetPanes';
import { ShowProducts } from '../filters/facets/ShowProducts';
import { useLeaveFilters } from '../filters/useLeaveFilters';
import { type RefineScreenState, useRefineScreen } from '../filters/useRefineScreen';

interface Props {
  Body: ComponentType<RefineScreenState>;
  /** Disables the button that would open an empty listing. */
  isDisabledWhenEmpty: boolean;
}

/** All filters of a listing. Only the button at the bottom applies them. */
function Refine({ Body, isDisabledWhenEmpty }: Props) {
  const { t } = useTranslation();
  const refine = useRefineScreen();
  const { navigation, searchKey, session } = refine;
  const { facets, active, totalHits, error } = session;
  const leave = useLeaveFilters(searchKey, active, navigation.goBack);
  const hasFilters = facets.some(({ key }) => key !== FilterKeys.Sort);
  return (
    <ToolbarPage
      title={t('discovery:filters')}
      displayCrossForAll
      testIdTitle="txtLeftText"
      testIdButton="toFilterCross"
      onBack={leave}
      link={
        session.canClear && {
          title: t('discovery:clearAll'),
          onPress: session.clearAll,
          testIdButton: 'btnClearAll',
          testIdTitle: 'txtClearAll',
        }
      }
    >
      <StateAwareComponent
        error={error && t('discovery:listingFailed')}
        onErrorPress={session.retry}
        empty={!hasFilters}
      />
      {hasFilters && (
        // A failure only hides the filters, so that a retry returns to where the shopper was.
        <View style={[styles.filters, error !== '' && styles.hidden]}>
          <Body {...refine} />
          <ShowProducts
            totalHits={totalHits}
            isFastOnly={refine.params.isFastOnly}
            isDisabledWhenEmpty={isDisabledWhenEmpty}
            onPress={refine.showProducts}
          />
        </View>
      )}
    </ToolbarPage>
  );
}

export const RefineScreen = () => <Refine Body={FacetList} isDisabledWhenEmpty={!isHybris} />;
export function RefineRevampScreen() {
  useEffect(() => {
    if (isHybris) AnalyticsServiceHelper.trackScreenName({ ga: 'Refine', screen_class: 'RefineRevamp' });
  }, []);
  return <Refine Body={FacetPanes} isDisabledWhenEmpty />;
}
/** Listings of Bloomreach have a route of their own for their filters. */
export const BLRRefineRevampScreen = RefineRevampScreen;

const styles = StyleSheet.create({ filters: { flex: 1 }, hidden: { display: 'none' } });
