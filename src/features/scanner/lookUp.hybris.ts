import { ConceptSelectors } from '@/features/concept/state/ConceptSelectors';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { getState } from '@/store/getState';

/** The code under which the product's page opens; nothing where the shop does not sell it. */
export async function lookUp(code: string): Promise<string | undefined> {
  const { concepts = [] } = ConceptSelectors.getConcepts(getState()) ?? {};
  const count = await AlgoliaService.countProducts({ query: code, facets: [], extraTagFilters: concepts });
  return count > 0 ? code : undefined;
}
