/*
 * Keeps an empty object as its state, whatever action arrives.
 */
import { createReducer } from '@reduxjs/toolkit';

export const initialRecommendationState = {};

export const recommendationReducer = createReducer(initialRecommendationState, () => {});
