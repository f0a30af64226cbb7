import type { BasePathParams } from '@/api/CommonService';
import { HybrisClient } from '@/api/HybrisClient';
import { ObjectMapper } from '@/models/ObjectMapper';
import { CMSPage } from '../models/CMSPage';
import { Department } from '../models/Department';

export interface CommercePageRequest {
  pathParams: BasePathParams & { departmentId?: string };
  /** `appId`, `pageId`, `fields`, `userGrouphash`, and `concept` for a department's own page. */
  data: Record<string, string | undefined>;
}

function ask({ pathParams, data }: CommercePageRequest): Promise<unknown> {
  const { siteId, language, departmentId } = pathParams;
  const department = departmentId ? `/departments/${encodeURIComponent(departmentId)}` : '';
  return HybrisClient.instance.post(`v2/${siteId}/${language}${department}/cmsPage`, data);
}

const page = async (request: CommercePageRequest): Promise<CMSPage> =>
  ObjectMapper.deserialize(CMSPage, await ask(request));

/** Pages that the commerce back end keeps itself. */
export const commercePages = {
  getConceptSpecificCmsPage: page,
  getDepartmentPage: page,
  getDepartmentCMS: page,
  getInHouseLandingCmsPage: page,
  getDepartmentListOnBoarding: page,
  getDepartmentList: async (request: CommercePageRequest): Promise<Department> =>
    ObjectMapper.deserialize(Department, await ask(request)),
  /** As the home slice keeps it. */
  getCmsPage: async (request: CommercePageRequest): Promise<Record<string, unknown>> =>
    ObjectMapper.serialize(await page(request)),
};
