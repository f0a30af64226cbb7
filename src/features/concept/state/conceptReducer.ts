import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { isHybris } from '@/root';
import { ConceptActionTypes } from './ConceptActions';

type Kind = 'delivery' | 'concepts';

export interface ConceptState {
  delivery: Record<string, unknown> | null;
  /** Read in the Hybris root only. */
  concepts?: Record<string, unknown> | null;
  loaders: { delivery: boolean; concepts?: boolean };
  error: { delivery: string | null; concepts?: string | null };
}

const initialConceptState: ConceptState = {
  delivery: null,
  ...(isHybris && { concepts: null }),
  loaders: { delivery: false, ...(isHybris && { concepts: false }) },
  error: { delivery: null, ...(isHybris && { concepts: null }) },
};

interface Outcome extends UnknownAction {
  payload: Record<string, unknown>;
  error: string;
}

const { DELIVERY, CONCEPT } = ConceptActionTypes;

export const conceptReducer = createReducer(initialConceptState, (builder) => {
  const follow = (kind: Kind, fetch: string, success: string, failure: string) =>
    builder
      .addCase(fetch, (state) => {
        state.loaders[kind] = true;
        state.error[kind] = null;
      })
      .addCase(success, (state, { payload }: Outcome) => {
        state.loaders[kind] = false;
        state[kind] = payload;
      })
      .addCase(failure, (state, { error }: Outcome) => {
        state.loaders[kind] = false;
        state.error[kind] = error;
      });

  follow(
    'delivery',
    DELIVERY.FETCH_DELIVERY,
    DELIVERY.FETCH_DELIVERY_SUCCESS,
    DELIVERY.FETCH_DELIVERY_FAILURE,
  );
  if (isHybris) {
    follow('concepts', CONCEPT.FETCH_CONCEPT, CONCEPT.FETCH_CONCEPT_SUCCESS, CONCEPT.FETCH_CONCEPT_FAILURE);
  }
});
