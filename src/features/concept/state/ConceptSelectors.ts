import { createSelector } from '@reduxjs/toolkit';
import { readModel } from '@/models/model';
import { ConceptList } from '../models/ConceptList';
import { DeliveryData } from '../models/DeliveryData';
import type { ConceptState } from './conceptReducer';

interface State {
  concept?: ConceptState;
}

export const ConceptSelectors = {
  getDeliveryAndReturn: createSelector(
    (state: State) => state.concept?.delivery,
    (delivery) => (delivery ? readModel(DeliveryData, delivery) : null),
  ),
  getConcepts: createSelector(
    (state: State) => state.concept?.concepts,
    (concepts) => (concepts ? readModel(ConceptList, concepts) : null),
  ),
};
