import { hostModule } from './hostModule';

type Operations = Record<string, (...facts: unknown[]) => Promise<unknown>>;

/** The one way to the kits of other companies that a phone's host app carries. */
export async function askKit<Answer>(kit: string, operation: string, ...facts: unknown[]): Promise<Answer> {
  const answer = await hostModule<Operations>(kit)?.[operation]?.(...facts);
  return answer as Answer;
}
