import { createReducer } from '@reduxjs/toolkit';

export const initialPreCheckoutState = {};

export const preCheckoutReducer = createReducer(initialPreCheckoutState, () => {});
