import { createReducer } from '@reduxjs/toolkit';
import { keepResponses } from '@/store/requestAction';
import { ConceptActions } from './ConceptActions';

export interface ConceptState {
  delivery: Record<string, unknown> | null;
  /** Read in the Hybris root only. */
  concepts: Record<string, unknown> | null;
  loaders: object;
  error: { delivery?: string };
}

const initialConceptState: ConceptState = { delivery: null, concepts: null, loaders: {}, error: {} };

export const conceptReducer = createReducer(initialConceptState, (builder) =>
  keepResponses(builder, {
    delivery: ConceptActions.getDeliveryAndReturn,
    concepts: ConceptActions.getConcepts,
  }),
);
