import { createReducer } from '@reduxjs/toolkit';

export const initialMyListState = {};

export const myListReducer = createReducer(initialMyListState, () => {});
