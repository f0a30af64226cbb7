import { hostModule } from './hostModule';

type Operations = Record<string, (...facts: unknown[]) => Promise<unknown>>;

/** Asks a kit of another company that the host app carries. */
export async function askKit<Answer>(kit: string, operation: string, ...facts: unknown[]): Promise<Answer> {
  const answer = await hostModule<Operations>(kit)?.[operation]?.(...facts);
  return answer as Answer;
}

/** Tells a kit something. Nobody waits, and what one kit does with it harms nobody. */
export const tellKit = (kit: string, operation: string, ...facts: unknown[]): void => {
  askKit(kit, operation, ...facts).catch(() => {});
};
