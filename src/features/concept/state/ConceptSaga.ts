import { takeLatest } from 'redux-saga/effects';
import { isHybris } from '@/root';
import { request } from '@/store/request';
import { ConceptRepository } from '../services/ConceptRepository';
import { ConceptActions, ConceptActionTypes } from './ConceptActions';

const fetchDelivery = request({
  name: 'Delivery and return facts',
  isPublic: true,
  call: ConceptRepository.getDeliveryAndReturn,
  success: ConceptActions.getDeliveryAndReturnSuccess,
  failure: ConceptActions.getDeliveryAndReturnFailure,
});

const fetchConcepts = request({
  name: 'Concept list',
  isPublic: true,
  call: ConceptRepository.getConcept,
  success: ConceptActions.getConceptSuccess,
  failure: ConceptActions.getConceptFailure,
});

export function* watchConcept(): Generator {
  yield takeLatest(ConceptActionTypes.DELIVERY.FETCH_DELIVERY, fetchDelivery);
  if (isHybris) yield takeLatest(ConceptActionTypes.CONCEPT.FETCH_CONCEPT, fetchConcepts);
}
