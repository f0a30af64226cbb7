import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { ConceptSelectors } from '@/features/concept/state/ConceptSelectors';
import type { SearchCriteria } from '@/features/search/models/SearchCriteria';
import { noSuggestions, type Suggestions } from '@/features/search/models/Suggestions';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { countsLiveStock } from '@/features/search/state/listingSearch';
import { isBloomreachSuggesting, isOnBloomreach } from '@/navigation/links/searchEngines';
import { pause } from '@/platform/pause';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';

const PAUSE = 300;
const SHORTEST = 2;

/** Suggestions and the text that they belong to, which is empty while there are none. */
export interface Matches extends Suggestions {
  query: string;
  /** Address to open in place of a list. */
  redirect: string;
}

const noMatches: Matches = { ...noSuggestions, query: '', redirect: '' };

/** A search that fails, or that leads to a page, leaves the lists as they are. */
function mergeAnswer(previous: Matches, query: string, answer?: Suggestions): Matches {
  const redirect = answer?.userData[0]?.redirect ?? '';
  if (!answer || redirect) return { ...previous, query: previous.query || query, redirect };
  return { ...answer, query, redirect };
}

/** Without an answer nobody knows, and the listing finds out. */
export const hasFoundNothing = ({ queryId, total }: Suggestions): boolean =>
  // Bloomreach's results and suggestions come from different services, so their totals differ.
  !isOnBloomreach() && queryId !== '' && total === 0;

async function loadSuggestions(
  text: string,
  stock: Pick<SearchCriteria, 'extraTagFilters' | 'isSSEActive'>,
): Promise<Suggestions> {
  if (!isBloomreachSuggesting()) {
    return AlgoliaService.getSuggestions({ query: text, facets: [], ...stock });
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
  const shops = useSelector(ConceptSelectors.getConcepts);
  // The same setting as in the listing, so that both find the same products.
  const isSSEActive = useSelector(countsLiveStock);
  const [searchString, setSearchString] = useState('');
  const [matches, setMatches] = useState(noMatches);
  /** Undefined once the page has closed: a spoken text may still come then. */
  const latestText = useRef<string>(undefined);
  const [ignoreEarlier] = useState(lateResponseGuard);
  /** Resolves once the suggestions for the latest text are there, with true if that text finds nothing. */
  const isInVain = useRef(Promise.resolve(false));
  useEffect(() => {
    latestText.current = '';
    return () => {
      latestText.current = undefined;
      ignoreEarlier();
    };
  }, [ignoreEarlier]);

  async function showSuggestions(text: string, delay: number): Promise<boolean> {
    const isCurrent = ignoreEarlier();
    await pause(delay);
    if (!isCurrent()) return false;
    const extraTagFilters = ConfigHelper.isTagFilterEnabled() ? shops?.concepts : undefined;
    const answer = await loadSuggestions(text, { extraTagFilters, isSSEActive }).catch((error) => {
      Logger.info('Loading the suggestions failed', error);
      return undefined;
    });
    if (!isCurrent()) return false;
    setMatches((previous) => mergeAnswer(previous, text, answer));
    if (answer?.userData[0]?.redirect) return false;
    reportTyped(text, answer !== undefined);
    return answer !== undefined && hasFoundNothing(answer);
  }

  /** Waits until typing pauses, unless the whole text was chosen at once. */
  function changeSearchString(next: string, isImmediate = false): void {
    if (latestText.current === undefined) return;
    const text = next.trim();
    setSearchString(next);
    // A trailing space doesn't start a new request.
    if (text === latestText.current) return;
    latestText.current = text;
    if (text.length < SHORTEST) {
      ignoreEarlier();
      isInVain.current = Promise.resolve(false);
      setMatches(noMatches);
      return;
    }
    // The lists stay until the next ones arrive, but a redirect belongs to its own text.
    setMatches((previous) => ({ ...previous, redirect: '' }));
    isInVain.current = showSuggestions(text, isImmediate ? 0 : PAUSE);
  }

  /**
   * Empties the field after a search. Suggestions that are still to come are awaited: they count the search, and tell
   * whether the text is misspelt. Then it stays to be corrected.
   */
  async function endSearch(): Promise<void> {
    const text = latestText.current;
    if (!(await isInVain.current) && latestText.current === text) changeSearchString('');
  }

  return { searchString, matches, changeSearchString, endSearch };
}
