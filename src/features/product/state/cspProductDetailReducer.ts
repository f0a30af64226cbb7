import { createReducer } from '@reduxjs/toolkit';

export const initialCspProductDetailState = {};

export const cspProductDetailReducer = createReducer(initialCspProductDetailState, () => {});
