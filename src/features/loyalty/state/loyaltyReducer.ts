import { createReducer } from '@reduxjs/toolkit';

export const initialLoyaltyState = {};

export const loyaltyReducer = createReducer(initialLoyaltyState, () => {});
