import { ObjectMapper } from '@/models/ObjectMapper';
import type { ConceptList } from '../models/ConceptList';
import type { DeliveryData } from '../models/DeliveryData';

const PREFIX = 'Concepts/';

export const ConceptActionTypes = {
  DELIVERY: {
    FETCH_DELIVERY: `${PREFIX}FETCH_DELIVERY_AND_RETURN`,
    FETCH_DELIVERY_SUCCESS: `${PREFIX}FETCH_DELIVERY_AND_RETURN_SUCCESS`,
    FETCH_DELIVERY_FAILURE: `${PREFIX}FETCH_DELIVERY_AND_RETURN_FAILURE`,
  },
  CONCEPT: {
    FETCH_CONCEPT: `${PREFIX}FETCH_CONCEPT`,
    FETCH_CONCEPT_SUCCESS: `${PREFIX}FETCH_CONCEPT_SUCCESS`,
    FETCH_CONCEPT_FAILURE: `${PREFIX}FETCH_CONCEPT_FAILURE`,
  },
} as const;

const { DELIVERY, CONCEPT } = ConceptActionTypes;

export const ConceptActions = {
  getDeliveryAndReturn: () => ({ type: DELIVERY.FETCH_DELIVERY }),
  getDeliveryAndReturnSuccess: (delivery: DeliveryData) => ({
    type: DELIVERY.FETCH_DELIVERY_SUCCESS,
    payload: ObjectMapper.serialize(delivery),
  }),
  getDeliveryAndReturnFailure: (error: string) => ({ type: DELIVERY.FETCH_DELIVERY_FAILURE, error }),
  getConcept: () => ({ type: CONCEPT.FETCH_CONCEPT }),
  getConceptSuccess: (concepts: ConceptList) => ({
    type: CONCEPT.FETCH_CONCEPT_SUCCESS,
    payload: ObjectMapper.serialize(concepts),
  }),
  getConceptFailure: (error: string) => ({ type: CONCEPT.FETCH_CONCEPT_FAILURE, error }),
};
