import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readModel } from '@/models/model';
import { ConceptList } from '../models/ConceptList';
import { DeliveryData } from '../models/DeliveryData';

const { getConcept, getDeliveryAndReturn } = callNames.concepts;

/** Nuvella sells under Tillo's delivery terms. */
function codeOfTerms(): string {
  const code = ConfigHelper.getConceptName().toUpperCase();
  return code === 'NUVELLA' ? 'TILLO' : code;
}

export const ConceptRepository = {
  async getDeliveryAndReturn(): Promise<DeliveryData> {
    const path = CommonService.sitePath(`concepts/${codeOfTerms()}/getDeliveryInfo`);
    const answer = await CommerceClient.get(path, undefined, { apiName: getDeliveryAndReturn });
    return readModel(DeliveryData, answer);
  },

  async getConcepts(): Promise<ConceptList> {
    const path = CommonService.sitePath('concepts');
    const answer = await CommerceClient.get(path, undefined, { apiName: getConcept });
    return readModel(ConceptList, answer);
  },
};
