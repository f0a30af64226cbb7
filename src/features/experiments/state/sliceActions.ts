import { createAction } from '@reduxjs/toolkit';
import { ObjectMapper } from '@/models/ObjectMapper';

export const PREFIX = 'Recommendations/';

export const action = <Payload = void>(name: string) => createAction<Payload>(PREFIX + name);

export const json = (model: object | null) => model && ObjectMapper.serialize(model);
