/*
 * Posts a page id to the commerce back end and turns the raw answer into a CMSPage or a
 * Department. Both readers go through fetchPage, which waits for the shopper's group hash before
 * it posts, so a page request may be held until a sign-in has settled.
 */
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readModel } from '@/models/model';
import { CMSPage } from '../models/CMSPage';
import { Department } from '../models/Department';
import { userGroupHash } from './userGroups';

async function fetchPage(pageId: string, fields = 'OPTIMIZED'): Promise<unknown> {
  const userGrouphash = await userGroupHash();
  const data = { appId: ConfigHelper.getAppId(), fields, userGrouphash, pageId };
  return CommerceClient.post(CommonService.sitePath('cmsPage'), data);
}

/** Pages that the commerce back end keeps itself. */
export const commercePages = {
  getPage: async (pageId: string, fields?: string): Promise<CMSPage> =>
    readModel(CMSPage, await fetchPage(pageId, fields)),
  getDepartmentList: async (pageId: string): Promise<Department> =>
    readModel(Department, await fetchPage(pageId)),
};
