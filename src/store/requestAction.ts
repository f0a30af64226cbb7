import {
  type ActionReducerMapBuilder,
  createAction,
  type PayloadAction,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { ObjectMapper } from '@/models/ObjectMapper';

/** The store holds plain JSON; back ends' answers may be models. */
export function answerJson(answer: unknown): unknown {
  if (Array.isArray(answer)) return answer.map(answerJson);
  const isModel = typeof answer === 'object' && answer !== null && 'jsonType' in answer.constructor;
  return isModel ? ObjectMapper.serialize(answer) : answer;
}

/** The actions with which a request ends. */
export const outcomesOf = <Answer>(type: string) => ({
  done: createAction(`${type}_SUCCESS`, (answer: Answer) => ({ payload: answerJson(answer) })),
  failed: createAction<string>(`${type}_FAILURE`),
});

/** The action of a request, with those for its success and its failure. */
export const requestAction = <Payload = void, Answer = unknown>(type: string) =>
  Object.assign(createAction<Payload>(type), outcomesOf<Answer>(type));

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
export function keepAnswers<State extends object>(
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
    on(done.type, (slice, answer) => {
      slice.loaders[place] = false;
      delete slice.error[place];
      slice[place] = answer;
    });
    on(failed.type, ({ loaders, error }, message) => {
      loaders[place] = false;
      error[place] = message as string;
    });
  }
}
