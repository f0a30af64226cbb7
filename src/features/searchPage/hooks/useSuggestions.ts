import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { ConceptSelectors } from '@/features/concept/state/ConceptSelectors';
import type { SearchCriteria } from '@/features/search/models/SearchCriteria';
import type { SuggestionProduct } from '@/features/search/models/SuggestionProduct';
import type {
  OptimisedSuggestions,
  ProductCategory,
  QuerySuggestion,
} from '@/features/search/models/Suggestions';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { countsLiveStock } from '@/features/search/state/listingSearch';
import { isBloomreachSuggesting } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';

const PAUSE = 300;
const SHORTEST = 2;

export interface Suggestions {
  /** The text that the lists belong to; empty while there are none. */
  query: string;
  /** The text of which `totalHits` is known. */
  text: string;
  querySuggestions: QuerySuggestion[];
  suggestions: ProductCategory[];
  topResults: SuggestionProduct[];
  totalHits: number;
  /** Address to open in place of a list. */
  redirectUrlString: string;
}

const nothing: Suggestions = {
  query: '',
  text: '',
  querySuggestions: [],
  suggestions: [],
  topResults: [],
  totalHits: 0,
  redirectUrlString: '',
};

/** A search that leads to a page leaves the lists as they are. */
function mergeAnswer(previous: Suggestions, text: string, answer: OptimisedSuggestions): Suggestions {
  const { querySuggestion, productSuggestion } = answer;
  const redirect = productSuggestion.userData[0]?.redirect;
  if (redirect) return { ...previous, query: previous.query || text, redirectUrlString: redirect };
  return {
    query: text,
    // An answer without an id is empty, which doesn't mean that there are no results.
    text: productSuggestion.queryId && text,
    querySuggestions: querySuggestion.querySuggestions,
    suggestions: productSuggestion.categories,
    topResults: productSuggestion.products,
    totalHits: productSuggestion.total,
    redirectUrlString: '',
  };
}

async function loadSuggestions(
  text: string,
  stock: Pick<SearchCriteria, 'extraTagFilters' | 'isSSEActive'>,
): Promise<OptimisedSuggestions> {
  if (!isBloomreachSuggesting()) {
    return AlgoliaService.getSearchSuggestionsOptimised({ query: text, facets: [], ...stock });
  }
  const { BloomreachSearchService } = await import(
    '@/features/search/services/bloomreach/BloomreachSearchService'
  );
  return BloomreachSearchService.getBLRSuggestions(text);
}

/** Broadleaf's shops count a search when it is submitted. */
function reportTyped(text: string, isSuccess: boolean): void {
  if (isHybris) AnalyticsServiceHelper.trackProductSearch(text, isSuccess);
}

/** Suggestions for the typed text. Answers for older texts are ignored. */
export function useSuggestions() {
  const shops = useSelector(ConceptSelectors.getConcept);
  // The same setting as in the listing, so that both find the same products.
  const isSSEActive = useSelector(countsLiveStock);
  const [searchString, setSearchString] = useState('');
  const [matches, setMatches] = useState(nothing);
  const latestText = useRef('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      latestText.current = '';
      clearTimeout(timer.current);
    },
    [],
  );

  async function fetchSuggestions(text: string): Promise<void> {
    try {
      const extraTagFilters = ConfigHelper.isTagFilterEnabled() ? shops?.concepts : undefined;
      const answer = await loadSuggestions(text, { extraTagFilters, isSSEActive });
      if (latestText.current !== text) return;
      setMatches((previous) => mergeAnswer(previous, text, answer));
      if (answer.productSuggestion.userData[0]?.redirect) return;
      reportTyped(text, true);
    } catch (error) {
      Logger.info('Loading the suggestions failed', error);
      if (latestText.current === text) setMatches({ ...nothing, query: text });
      reportTyped(text, false);
    }
  }

  /** Waits until typing pauses, unless the whole text was chosen at once. */
  function initiateSuggestions(next: string, isImmediate = false): void {
    const text = next.trim();
    setSearchString(next);
    // A trailing space doesn't start a new request.
    if (text === latestText.current) return;
    clearTimeout(timer.current);
    latestText.current = text;
    if (text.length < SHORTEST) {
      setMatches(nothing);
      return;
    }
    // The lists stay until the next ones arrive, but a redirect belongs to its own text.
    setMatches((previous) => ({ ...previous, redirectUrlString: '' }));
    if (isImmediate) fetchSuggestions(text);
    else timer.current = setTimeout(() => fetchSuggestions(text), PAUSE);
  }

  return { searchString, matches, initiateSuggestions };
}
