import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';

type Steps<Result> = Generator<unknown, Result, never>;

interface Action<Payload> {
  type: string;
  payload?: Payload;
}

/**
 * The worker of a press. A second one for the same thing while the first is under way is the same press: nothing is
 * done twice, and each caller hears once how it went.
 */
export function pressOnce<Payload extends object, Result>(
  keyOf: (payload: Payload) => string,
  work: (payload: Payload) => Steps<Result>,
  tell: (payload: Payload, result: Result) => void,
) {
  const running = new Map<string, Payload[]>();

  return function* worker({ payload }: Action<Payload>): Steps<void> {
    if (!payload) return;
    const key = keyOf(payload);
    const callers = running.get(key);
    if (callers) {
      callers.push(payload);
      return;
    }
    running.set(key, [payload]);
    const result = yield* work(payload);
    const waiting = running.get(key) ?? [];
    running.delete(key);
    for (const caller of waiting) {
      try {
        tell(caller, result);
      } catch (error) {
        Logger.error('The caller of a press failed', messageOf(error));
      }
    }
  };
}
