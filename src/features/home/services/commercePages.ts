import { CommerceClient } from '@/api/CommerceClient';
import type { BasePathParams } from '@/api/CommonService';
import { ObjectMapper } from '@/models/ObjectMapper';
import { CMSPage } from '../models/CMSPage';
import { Department } from '../models/Department';

export interface CommercePageRequest {
  pathParams: BasePathParams;
  /** `appId`, `pageId`, `fields` and `userGrouphash`. */
  data: Record<string, string | undefined>;
}

function ask({ pathParams, data }: CommercePageRequest): Promise<unknown> {
  const { siteId, language } = pathParams;
  return CommerceClient.post(`v2/${siteId}/${language}/cmsPage`, data);
}

const page = async (request: CommercePageRequest): Promise<CMSPage> =>
  ObjectMapper.deserialize(CMSPage, await ask(request));

/** Pages that the commerce back end keeps itself. */
export const commercePages = {
  getConceptSpecificCmsPage: page,
  getDepartmentCMS: page,
  getInHouseLandingCmsPage: page,
  getDepartmentListOnBoarding: page,
  getDepartmentList: async (request: CommercePageRequest): Promise<Department> =>
    ObjectMapper.deserialize(Department, await ask(request)),
};
