/*
 * Builds one action creator for each request name in the experience table; rows that share a
 * request share its creator.
 */
import { createAction, type PayloadAction } from '@reduxjs/toolkit';
import type { ExperienceRequest } from './experience';
import { experienceRows, type experienceTable } from './experienceTable';

type Table = typeof experienceTable;
type RequestName = NonNullable<Table[keyof Table]['request']>;

/**
 * Called without an argument, it still sends `{}`, because workers ignore an action without a
 * payload.
 */
interface RequestAction {
  (payload?: ExperienceRequest): PayloadAction<ExperienceRequest>;
  type: string;
}

/** The requests of the table's rows. */
export const experienceActions = Object.fromEntries(
  experienceRows.map(({ request }) => [
    request,
    createAction(`Experience/${request}`, (payload: ExperienceRequest = {}) => ({ payload })),
  ]),
) as Record<RequestName, RequestAction>;
