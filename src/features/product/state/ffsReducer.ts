import { createReducer } from '@reduxjs/toolkit';

export const initialFfsState = {};

export const ffsReducer = createReducer(initialFfsState, () => {});
