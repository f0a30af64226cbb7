import { createReducer } from '@reduxjs/toolkit';

export const initialAreaSelectionState = {};

export const areaSelectionReducer = createReducer(initialAreaSelectionState, () => {});
