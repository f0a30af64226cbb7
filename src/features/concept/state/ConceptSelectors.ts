import { createSelector } from '@reduxjs/toolkit';
import { ObjectMapper } from '@/models/ObjectMapper';
import { ConceptList } from '../models/ConceptList';
import { DeliveryData } from '../models/DeliveryData';
import type { ConceptState } from './conceptReducer';

interface State {
  concept?: ConceptState;
}

export const ConceptSelectors = {
  getDeliveryAndReturn: createSelector(
    (state: State) => state.concept?.delivery,
    (delivery) => (delivery ? ObjectMapper.deserialize(DeliveryData, delivery) : null),
  ),
  getConcepts: createSelector(
    (state: State) => state.concept?.concepts,
    (concepts) => (concepts ? ObjectMapper.deserialize(ConceptList, concepts) : null),
  ),
};
