import { CommerceClient } from '@/api/CommerceClient';
import type { BasePathParams } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { ObjectMapper } from '@/models/ObjectMapper';
import { ConceptList } from '../models/ConceptList';
import { DeliveryData } from '../models/DeliveryData';

export interface ConceptRequest {
  pathParams: BasePathParams & { concept: string };
  params: { appId: string };
}

export const ConceptRepository = {
  async getDeliveryAndReturn({ pathParams, params }: ConceptRequest): Promise<DeliveryData> {
    const { siteId, language, concept } = pathParams;
    const path = `v2/${siteId}/${language}/concepts/${concept}/getDeliveryInfo`;
    const apiName = HybrisApiNames.concepts.getDeliveryAndReturn;
    return ObjectMapper.deserialize(
      DeliveryData,
      await CommerceClient.instance.get(path, params, { apiName }),
    );
  },

  async getConcept({ pathParams, params }: ConceptRequest): Promise<ConceptList> {
    const path = `v2/${pathParams.siteId}/${pathParams.language}/concepts`;
    const apiName = HybrisApiNames.concepts.getConcept;
    return ObjectMapper.deserialize(
      ConceptList,
      await CommerceClient.instance.get(path, params, { apiName }),
    );
  },
};
