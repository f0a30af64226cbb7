import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { AlertModal } from '@/components/modal/AlertModal';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { BackPressHandler } from '@/components/toolbar/BackPressHandler';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { Filter } from '@/features/search/models/Filter';
import { isCategoryFacet } from '@/features/search/services/facetRules';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterKeys } from '@/models/FilterKeys';
import { createStyles } from '@/theme/createStyles';
import { CategoryPane } from '../components/facets/CategoryPane';
import { ChoicePills, isNamedChoice } from '../components/facets/ChoicePills';
import { FacetColumn } from '../components/facets/FacetColumn';
import { FacetEditor } from '../components/facets/FacetEditor';
import { ShowProducts } from '../components/facets/ShowProducts';
import { SizeNotice } from '../components/facets/SizeNotice';
import { useKeptFacet } from '../hooks/useKeptFacet';
import { useRefineScreen } from '../hooks/useRefineScreen';
import { useUnappliedChoices } from '../hooks/useUnappliedChoices';

/** All filters of a listing on one screen: the facets on one side, what can be chosen of one on the other. */
export function RefineRevampScreen() {
  const { t } = useTranslation();
  const { navigation, params, stack, session, hasAddedSizes, choose, showProducts } = useRefineScreen();
  const { facets, active, totalHits, error, change } = session;
  const leaving = useUnappliedChoices(stack, active, navigation.goBack);

  // The last category on the way down has none below it, and still leads back up.
  const categories = useKeptFacet(facets, facets.find(({ key }) => isCategoryFacet(key))?.key ?? '');
  const others = facets.filter(({ key }) => key !== FilterKeys.Sort && !isCategoryFacet(key));
  const column = categories ? [categories, ...others] : others;
  const [openKey, setOpenKey] = useState<string>();
  const shown = useKeptFacet(column, openKey ?? column[0]?.key ?? '');
  const category = active.find(({ key }) => isCategoryFacet(key))?.value ?? '';

  const chooseCategory = (value: string) => {
    const facet = { key: categories?.key ?? '', value: value || category };
    change([{ facet, isAdded: value !== '' }]);
  };

  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <BackPressHandler navigation={navigation} onBack={leaving.leave} />
      <NavToolbar
        title={t('discovery:filters')}
        displayCrossForAll
        onClosePress={leaving.leave}
        renderRight={(ink) =>
          active.some(isNamedChoice) && (
            <Button
              type="link"
              title={t('discovery:clearAll')}
              titleStyle={{ color: ink }}
              onPress={session.clearAll}
              testIdButton="btnClearAll"
              testIdTitle="txtClearAll"
            />
          )
        }
      />
      <StateAwareComponent
        error={error && t('discovery:listingFailed')}
        onErrorPress={session.retry}
        empty={column.length === 0}
        renderComponent={
          <>
            <View style={styles.panes}>
              <FacetColumn
                facets={column}
                active={active}
                openKey={shown?.key}
                label={t('discovery:filters')}
                onOpen={setOpenKey}
              />
              <View style={styles.pane}>
                {hasAddedSizes && shown?.key === FilterKeys.Size && <SizeNotice />}
                <ScrollView key={shown?.key} keyboardShouldPersistTaps="handled" testID="facetPane">
                  {shown instanceof Filter && isCategoryFacet(shown.key) ? (
                    <CategoryPane
                      filter={shown}
                      current={category}
                      top={params.pageId}
                      onChoose={chooseCategory}
                    />
                  ) : (
                    shown && (
                      <FacetEditor
                        filter={shown}
                        active={active}
                        onChange={(made, option) => choose(shown, made, option)}
                        canSearch
                      />
                    )
                  )}
                </ScrollView>
              </View>
            </View>
            <View style={styles.foot}>
              <ChoicePills facets={facets} active={active} onRemove={(made) => change([made])} />
              <ShowProducts totalHits={totalHits} isOffAtNone onPress={showProducts} />
            </View>
          </>
        }
      />
      <AlertModal
        visible={leaving.isAsked}
        title={t('discovery:discardChanges')}
        description={t('discovery:filterRemoved')}
        cancelText={t('common:cancel')}
        confirmText={t('common:discard')}
        onCancelPress={leaving.stay}
        onConfirmPress={leaving.discard}
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  panes: { flex: 1, flexDirection: 'row' },
  pane: { flex: 1 },
  foot: { borderTopWidth: 1, borderColor: colors.lightGray, backgroundColor: colors.white },
}));
