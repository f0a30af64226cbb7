import type { ModelClass } from '@/models/model';
import { ObjectMapper } from '@/models/ObjectMapper';
import { mergeDeep } from '@/utils/mergeDeep';
import type { Json } from './slotReducer';

/** Made from a copy, so that changes don't reach the store. */
export const readModel =
  <M extends object>(type: ModelClass<M>) =>
  (json: Json | null | undefined): M | null =>
    json ? ObjectMapper.deserialize(type, mergeDeep(json)) : null;
