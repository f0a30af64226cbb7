import { takeLatest } from 'redux-saga/effects';
import { isHybris } from '@/root';
import { request } from '@/store/request';
import { ConceptRepository } from '../services/ConceptRepository';
import { ConceptActions } from './ConceptActions';

const fetchDelivery = request(ConceptActions.getDeliveryAndReturn, {
  isPublic: true,
  call: ConceptRepository.getDeliveryAndReturn,
});

const fetchConcepts = request(ConceptActions.getConcepts, {
  isPublic: true,
  call: ConceptRepository.getConcepts,
});

export function* watchConcept(): Generator {
  yield takeLatest(ConceptActions.getDeliveryAndReturn, fetchDelivery);
  if (isHybris) yield takeLatest(ConceptActions.getConcepts, fetchConcepts);
}
