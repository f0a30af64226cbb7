import { ConfigHelper } from '@/config/ConfigHelper';
import type { SearchResponse } from '@/features/search/models/SearchResponse';
import { categoryNames } from '@/features/search/services/categoryNames';
import type { StoredCriteria } from '@/features/search/state/SearchState';
import { I18nService } from '@/i18n/I18nService';
import type { ActiveFacet } from '@/models/FilterKeys';
import { getBRFacetKey } from '@/navigation/links/bloomreachFacets';
import { capitalizeFirstLetter } from '@/utils/capitals';
import type { ListingParams } from '../ListingParams';

/** The query that finds all products. */
const EVERYTHING = '*';

/** Brands and sellers. The second search engine has names of its own for them. */
const OWNERS = ['manufacturerName', 'concept'];
const isOwner = ({ key }: ActiveFacet): boolean =>
  OWNERS.some((name) => key.startsWith(name) || key === getBRFacetKey(`${name}.en`));

/** The brand or seller that all products are from; empty with several, or none. */
function nameOfOwner(active: readonly ActiveFacet[]): string {
  const [owner, ...others] = active.filter(isOwner);
  return owner && others.length === 0 ? owner.value : '';
}

/** The listing's title. The opener's title wins, unless the listing's engine names categories itself. */
export function titleOfListing(
  { pageTitle, navigationNode }: ListingParams,
  { engine, query = '' }: StoredCriteria,
  answer: SearchResponse | undefined,
  category: string,
  active: readonly ActiveFacet[],
): string {
  const isBloomreach = engine === 'bloomreach';
  const titles = [pageTitle, answer?.categoryName];
  const names = [...(isBloomreach ? titles.reverse() : titles), navigationNode?.title];
  const title =
    [...names, capitalizeFirstLetter(query)].find((name) => name && name !== EVERYTHING) ||
    (answer
      ? categoryNames.of(category) || nameOfOwner(active) || I18nService.t('discovery:allProducts')
      : '');
  if (!isBloomreach || !answer) return title;
  const { correctedQuery } = answer;
  const isCorrected = correctedQuery !== '' && !title.toLowerCase().includes(correctedQuery.toLowerCase());
  return (
    (isCorrected ? `${title} (${correctedQuery})` : title) + ConfigHelper.bloomreachSearchTitleExtraInfo()
  );
}
