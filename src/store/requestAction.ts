import {
  type ActionReducerMapBuilder,
  createAction,
  type PayloadAction,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { writeModel } from '@/models/model';

/** The store holds plain JSON; back ends' responses may be models. */
export function responseJson(response: unknown): unknown {
  if (Array.isArray(response)) return response.map(responseJson);
  const isModel = typeof response === 'object' && response !== null && 'jsonType' in response.constructor;
  return isModel ? writeModel(response) : response;
}

/** The actions with which a request ends. */
export const outcomesOf = <Response>(type: string) => ({
  done: createAction(`${type}_SUCCESS`, (response: Response) => ({ payload: responseJson(response) })),
  failed: createAction<string>(`${type}_FAILURE`),
});

/** The action of a request, with those for its success and its failure. */
export const requestAction = <Payload = void, Response = unknown>(type: string) =>
  Object.assign(createAction<Payload>(type), outcomesOf<Response>(type));

interface RequestActions {
  type: string;
  done: { type: string };
  failed: { type: string };
}

interface Slice {
  loaders: Partial<Record<string, boolean>>;
  error: Partial<Record<string, string>>;
  [place: string]: unknown;
}

/** Makes a slice keep each request's response in its field, with its loading state and its error. */
export function keepResponses<State extends object>(
  builder: ActionReducerMapBuilder<State>,
  requests: Partial<Record<keyof State, RequestActions>>,
): void {
  for (const [place, { type, done, failed }] of Object.entries<RequestActions>(
    requests as Record<string, RequestActions>,
  )) {
    const on = (name: string, change: (slice: Slice, payload: unknown) => void) =>
      builder.addCase(name, (state, action: UnknownAction) =>
        change(state as unknown as Slice, (action as PayloadAction<unknown>).payload),
      );
    on(type, ({ loaders, error }) => {
      loaders[place] = true;
      delete error[place];
    });
    on(done.type, (slice, response) => {
      slice.loaders[place] = false;
      delete slice.error[place];
      slice[place] = response;
    });
    on(failed.type, ({ loaders, error }, message) => {
      loaders[place] = false;
      error[place] = message as string;
    });
  }
}
