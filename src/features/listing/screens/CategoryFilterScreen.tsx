import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { NavigationRow } from '@/components/list/NavigationRow';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import { useTranslation } from '@/i18n/useTranslation';
import type { ActiveFacet } from '@/models/FilterKeys';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { prepareCategorySearch } from '../filters/prepareCategorySearch';
import type { RefineParams } from '../filters/RefineParams';

export interface CategoryFilterParams extends Pick<RefineParams, 'searchKey' | 'onCategorySelectedCallback'> {
  currentCategory: string;
}

/** All categories below a listing, with their number of products. */
export function CategoryFilterScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { searchKey, currentCategory, onCategorySelectedCallback } = useParams<'categoryFilter'>();
  const categories = useSelector((state: RootState) => SearchSelector.getCategoryFilter(state, searchKey));
  /** The category's listing replaces this screen, so that going back leads to the first listing. */
  const choose = (facet: ActiveFacet) => {
    navigation.goBack();
    onCategorySelectedCallback?.(prepareCategorySearch(searchKey, facet), facet);
  };
  return (
    <ToolbarPage title={currentCategory || t('discovery:categoriesSmall')}>
      <StateAwareComponent
        empty={!categories}
        renderComponent={
          <ScrollView>
            {categories?.options.map(({ key, displayTitle, count }) => (
              <NavigationRow
                key={key}
                title={displayTitle}
                rightText={String(count)}
                isOnward={false}
                onPress={() => choose({ key: categories.key, value: String(key) })}
                testID={`categoryRow_${key}`}
              />
            ))}
          </ScrollView>
        }
      />
    </ToolbarPage>
  );
}
