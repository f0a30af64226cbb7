import { requestAction } from '@/store/requestAction';
import type { ConceptList } from '../models/ConceptList';
import type { DeliveryData } from '../models/DeliveryData';

export const ConceptActions = {
  getDeliveryAndReturn: requestAction<void, DeliveryData>('Concepts/FETCH_DELIVERY_AND_RETURN'),
  getConcepts: requestAction<void, ConceptList>('Concepts/FETCH_CONCEPT'),
};
