/*
 * Keeps the list of categories that have editors' content, and loads that content by id.
 * `loadList` fills a list shared by the whole app, `idFor` looks a category and its filters up in
 * it, and `load` takes the resulting id.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ActiveFacet } from '@/models/FilterKeys';
import { readModels } from '@/models/model';
import { isHybris } from '@/root';
import { singleFlight } from '@/utils/singleFlight';
import { AmpliencePageType } from '../models/AmpliencePageType';
import { CategoryContentItem } from '../models/CategoryContentItem';
import type { CMSPage } from '../models/CMSPage';
import { deliveryIdFor } from '../transform/categoryDelivery';
import { ContentRepository, pageCallName } from './ContentRepository';

const pageType = AmpliencePageType.AmplienceCategoryCLPPage;

/**
 * Undefined means not loaded yet; an empty array means loaded, with no content for any category.
 */
let items: CategoryContentItem[] | undefined;

/** What editors show above the products of some categories. */
export const categoryContent = {
  isLoaded: (): boolean => items !== undefined,
  /** Loads which categories have content. Until then, none has. */
  loadList: singleFlight(async () => {
    const pageId = `${ConfigHelper.getSiteId()}-clpmeta`;
    const name = pageCallName(isHybris ? pageType : '');
    const list = await ContentRepository.getItem<{ items?: object[] }>(pageId, name);
    // An answer without items still counts as loaded. If the request fails, this line isn't
    // reached and the earlier list stays.
    items = readModels(CategoryContentItem, list?.items ?? []);
  }),
  /** The content's id; empty when there is none. */
  idFor: (category: string, filters: readonly ActiveFacet[]): string =>
    deliveryIdFor(category, items ?? [], filters),
  load: (pageId: string): Promise<CMSPage> => ContentRepository.getCategoryContent({ pageId, pageType }),
};
