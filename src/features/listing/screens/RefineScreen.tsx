import { ScrollView, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ListItem } from '@/components/list/ListItem';
import { AlertModal } from '@/components/modal/AlertModal';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { BackPressHandler } from '@/components/toolbar/BackPressHandler';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import type { AnyFilter } from '@/features/search/models/Filter';
import { choicesOf } from '@/features/search/services/facetChoices';
import { isCategoryFacet } from '@/features/search/services/facetRules';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterKeys, FilterType } from '@/models/FilterKeys';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { isNamedChoice } from '../components/facets/ChoicePills';
import { FacetEditor } from '../components/facets/FacetEditor';
import { ShowProducts } from '../components/facets/ShowProducts';
import { useRefineScreen } from '../hooks/useRefineScreen';
import { useUnappliedChoices } from '../hooks/useUnappliedChoices';

/** The filters of a listing below each other; each opens a screen of its own. */
export function RefineScreen() {
  const { t } = useTranslation();
  const { navigation, params, stack, session, choose, showProducts } = useRefineScreen();
  const { facets, active, totalHits, error } = session;
  const leaving = useUnappliedChoices(stack, active, navigation.goBack);
  const rows = facets.filter(({ key }) => key !== FilterKeys.Sort && !isCategoryFacet(key));

  const open = ({ key, title }: AnyFilter) =>
    navigation.push(routeInStack(RouteNames.searchRefineSelection, navigation), {
      ...params,
      facetKey: key,
      facetTitle: title,
    });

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
            />
          )
        }
      />
      <StateAwareComponent
        error={error && t('discovery:listingFailed')}
        onErrorPress={session.retry}
        empty={rows.length === 0}
        renderComponent={
          <>
            <ScrollView>
              {rows.map((filter, index) =>
                filter.type === FilterType.Range ? (
                  <FacetEditor
                    key={filter.key}
                    filter={filter}
                    active={active}
                    onChange={(made, option) => choose(filter, made, option)}
                  />
                ) : (
                  <ListItem
                    key={filter.key}
                    title={{
                      text: filter.title,
                      textType: 'medium',
                      subTitle: choicesOf(filter, active)
                        .map(({ title }) => title)
                        .join(', '),
                      shouldTruncateSubtitle: true,
                    }}
                    rightContainer={{
                      type: 'icon',
                      iconName: I18nService.select({ ltr: 'chevron-right', rtl: 'chevron-left' }),
                      iconSize: 14,
                    }}
                    onPress={() => open(filter)}
                    testPropString="RefineElements"
                    testPropIndex={index}
                  />
                ),
              )}
            </ScrollView>
            <ShowProducts totalHits={totalHits} isOffAtNone={!isHybris} onPress={showProducts} />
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

const styles = createStyles(({ colors }) => ({ screen: { flex: 1, backgroundColor: colors.white } }));
