import { type ActionCreatorWithPayload, createAction, type PayloadAction } from '@reduxjs/toolkit';
import type { Experience, ExperienceRequest } from './experience';
import { type ExperienceTable, experienceTable } from './experienceTable';

type Rows = ExperienceTable[keyof ExperienceTable];
type Named<Creator> = Creator & { type: string };
type RequestOf<Row> = Row extends { request?: infer Name extends string } ? Name : never;
export type ResultOf<Row> = Row extends { result?: infer Name extends string } ? Name : never;

export type ExperienceActions = {
  [Row in Rows as RequestOf<Row>]: Named<(payload?: ExperienceRequest) => PayloadAction<ExperienceRequest>>;
} & {
  [Row in Rows as ResultOf<Row>]: ActionCreatorWithPayload<Row['off']>;
};

const names = Object.values<Experience>(experienceTable as never).flatMap(({ request, result }) => [
  ...(request ? [request] : []),
  ...(result ? [result] : []),
]);

/** Request and result actions of the table's rows. */
export const experienceActions = Object.fromEntries(
  names.map((name) => [name, createAction(`Experience/${name}`, (payload: unknown = {}) => ({ payload }))]),
) as unknown as ExperienceActions;
