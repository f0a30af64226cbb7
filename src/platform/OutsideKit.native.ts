import type { HostKits, KitCall } from './HostModules';
import { hostModule } from './hostModule';

type Operations = Record<string, (...facts: unknown[]) => Promise<unknown>>;

const operationsOf = (kit: keyof HostKits): Operations | undefined =>
  hostModule(kit) as Operations | undefined;

/** Tells whether this host app includes the kit. */
export const hasKit = (kit: keyof HostKits): boolean => operationsOf(kit) !== undefined;

const TIMEOUT_MS = 10_000;

/** Asks a kit of another company that the host app carries. */
export async function askKit<Answer>(...[kit, operation, ...facts]: KitCall): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`${kit} did not answer`)), TIMEOUT_MS);
  });
  try {
    return (await Promise.race([operationsOf(kit)?.[operation]?.(...facts), silence])) as Answer;
  } finally {
    clearTimeout(timer);
  }
}

/** Sends data to a kit. Nobody waits for it, and its failures are ignored. */
export const tellKit = (...call: KitCall): void => {
  askKit(...call).catch(() => {});
};
