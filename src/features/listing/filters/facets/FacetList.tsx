import { NavigationRow } from '@/components/list/NavigationRow';
import type { AnyFilter } from '@/features/search/models/Filter';
import { titlesOfChoices } from '@/features/search/services/titlesOfChoices';
import { wordList } from '@/i18n/wordList';
import { FilterKeys, FilterType } from '@/models/FilterKeys';
import { ScrollView } from '@/platform/ScrollView';
import type { RefineScreenState } from '../useRefineScreen';
import { FacetEditor } from './FacetEditor';

/** The filters below each other; each opens a screen of its own. */
export function FacetList({ navigation, params, session, choose }: RefineScreenState) {
  const { facets, active } = session;
  const open = ({ key, title }: AnyFilter) =>
    navigation.push('refineSelection', {
      ...params,
      trial: session.trial,
      facetKey: key,
      facetTitle: title,
    });
  return (
    <ScrollView testID="facetList">
      {facets
        .filter(({ key }) => key !== FilterKeys.Sort)
        .map((filter, index) =>
          filter.type === FilterType.Range ? (
            <FacetEditor
              key={filter.key}
              filter={filter}
              active={active}
              onChange={(...chosen) => choose(filter, ...chosen)}
            />
          ) : (
            <NavigationRow
              key={filter.key}
              title={filter.title}
              textType="medium"
              description={wordList(titlesOfChoices(filter, active))}
              onPress={() => open(filter)}
              testID={`RefineElements${index}`}
            />
          ),
        )}
    </ScrollView>
  );
}
