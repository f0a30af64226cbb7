import { type ModelClass, readModel, writeModel } from './model';

export const ObjectMapper = {
  deserialize: readModel,
  deserializeArray: <M extends object>(type: ModelClass<M>, json: unknown[]): M[] =>
    json.map((item) => readModel(type, item)),
  serialize: writeModel,
};
