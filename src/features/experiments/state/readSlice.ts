import { createSelector } from '@reduxjs/toolkit';
import { type ModelClass, readModel } from '@/models/model';
import { initialRecommendationState, type RecommendationState } from './recommendationReducer';

export interface State {
  recommendations?: unknown;
}

const sliceOf = (state: State): RecommendationState =>
  (state.recommendations as RecommendationState | undefined) ?? initialRecommendationState;

export const fromSlice =
  <Value>(read: (slice: RecommendationState) => Value) =>
  (state: State): Value =>
    read(sliceOf(state));

export const modelFromSlice = <M extends object>(
  type: ModelClass<M>,
  read: (slice: RecommendationState) => Record<string, unknown> | null,
) => createSelector(fromSlice(read), (json) => (json ? readModel(type, json) : null));
