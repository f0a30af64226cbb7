import { createAction } from '@reduxjs/toolkit';
import { writeModel } from '@/models/model';

export const PREFIX = 'Recommendations/';

export const action = <Payload = void>(name: string) => createAction<Payload>(PREFIX + name);

export const json = (model: object | null) => model && writeModel(model);
