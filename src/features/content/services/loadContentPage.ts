/*
 * Finds the content page for a shop address. The address is first read as a kind and an id, then
 * PAGES picks the loader for that kind, and the loader asks CmsPageService. A kind without a
 * loader rejects the promise before any page is requested.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { type Kind, meaningOf } from '@/navigation/links/meaningOf';
import { isHybris } from '@/root';
import { AmpliencePageType } from '../models/AmpliencePageType';
import type { CMSPage } from '../models/CMSPage';
import { CmsPageService } from './CmsPageService';

const { AmplienceDepartmentPage, AmplienceModularPage, AmplienceStaticPage } = AmpliencePageType;

const OFFERS = 'offers';

type Load = (id: string, url: string) => Promise<CMSPage>;

const ofType =
  (pageType: string): Load =>
  (pageId) =>
    CmsPageService.getEditorsPage({ pageId, pageType });

const department: Load = (pageId) =>
  CmsPageService.getDepartmentCMSPage({ pageId, pageType: AmplienceDepartmentPage });

/**
 * Partial, so a kind may be absent; loadContentPage has to check for that before it calls the
 * loader.
 */
const PAGES: { [Name in Kind]?: Load } = {
  department,
  // Drops the id from the address: offers are the department page with the fixed id 'offers'.
  offers: () => department(OFFERS, ''),
  brand: (_, url) => CmsPageService.getBrandPage(url),
  // Only one root has static pages apart from modular ones.
  staticLanding: ofType(isHybris ? AmplienceStaticPage : AmplienceModularPage),
  modularLanding: ofType(AmplienceModularPage),
  inHouseLanding: (id) => CmsPageService.getInHouseLandingCmsPage(`${ConfigHelper.getSiteId()}-${id}`),
};

/** The editors' page behind an address of the shop. */
export async function loadContentPage(url: string): Promise<CMSPage> {
  const { kind, id } = meaningOf(url, ['staticLanding', 'modularLanding', 'department', 'brand', 'offers']);
  const load = PAGES[kind];
  if (!load) throw new Error(`${kind} has no content page`);
  return load(id, url);
}
