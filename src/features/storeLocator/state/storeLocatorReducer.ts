import { createReducer } from '@reduxjs/toolkit';

export const initialStoreLocatorState = {};

export const storeLocatorReducer = createReducer(initialStoreLocatorState, () => {});
