import { takeLatest } from 'redux-saga/effects';
import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { request } from '@/store/request';
import { ConceptRepository, type ConceptRequest } from '../services/ConceptRepository';
import { ConceptActions, ConceptActionTypes } from './ConceptActions';

const conceptRequest = (): ConceptRequest => {
  const code = ConfigHelper.getConceptName().toUpperCase();
  return {
    // Nuvella sells under Tillo's delivery terms.
    pathParams: { concept: code === 'NUVELLA' ? 'TILLO' : code, ...CommonService.getBasePathParams() },
    params: { appId: ConfigHelper.getAppId() },
  };
};

const fetchDelivery = request({
  name: 'Delivery and return facts',
  isPublic: true,
  call: () => ConceptRepository.getDeliveryAndReturn(conceptRequest()),
  success: ConceptActions.getDeliveryAndReturnSuccess,
  failure: ConceptActions.getDeliveryAndReturnFailure,
});

const fetchConcepts = request({
  name: 'Concept list',
  isPublic: true,
  call: () => ConceptRepository.getConcept(conceptRequest()),
  success: ConceptActions.getConceptSuccess,
  failure: ConceptActions.getConceptFailure,
});

export function* watchConcept(): Generator {
  yield takeLatest(ConceptActionTypes.DELIVERY.FETCH_DELIVERY, fetchDelivery);
  if (isHybris) yield takeLatest(ConceptActionTypes.CONCEPT.FETCH_CONCEPT, fetchConcepts);
}
