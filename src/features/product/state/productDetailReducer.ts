import { createReducer } from '@reduxjs/toolkit';

export const initialProductDetailState = {};

export const productDetailReducer = createReducer(initialProductDetailState, () => {});
