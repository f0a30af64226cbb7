import { AppProcess } from './AppProcess';
import { browserStore } from './browser/browserStore';
import type { UpdateOptions } from './ScriptUpdatesTypes';

interface Update {
  label: string;
  isMandatory: boolean;
  /** Simulates an update whose scripts crash before they can report. */
  isBroken: boolean;
}

interface Installation {
  /** The update that runs; the page's own scripts without one. */
  running?: Update;
  previous?: Update;
  isConfirmed: boolean;
  hasStarted: boolean;
  /** Updates that were rolled back, by label: how often, and when last. */
  rollbacks: Record<string, { times: number; at: number }>;
}

const SERVICE = '/svc/updates';
const HOUR = 3_600_000;
const store = browserStore('updates');

const read = (): Installation =>
  JSON.parse(store.get('installation') ?? 'null') ?? { isConfirmed: true, hasStarted: true, rollbacks: {} };
const write = (change: Partial<Installation>): void =>
  store.set('installation', JSON.stringify({ ...read(), ...change }));

/** Rolls back an update that has started once and never reported. */
function rollBackIfBroken(): void {
  const { running, previous, isConfirmed, hasStarted, rollbacks } = read();
  if (isConfirmed || !running) return;
  if (!hasStarted) {
    write({ hasStarted: true });
    return;
  }
  const times = (rollbacks[running.label]?.times ?? 0) + 1;
  write({
    running: previous,
    isConfirmed: true,
    rollbacks: { ...rollbacks, [running.label]: { times, at: Date.now() } },
  });
}
rollBackIfBroken();
const runningLabel = read().running?.label;

function install(update: Update): void {
  write({ running: update, previous: read().running, isConfirmed: false, hasStarted: false });
  AppProcess.restart();
}

function mayTry(
  { label }: Update,
  { delayInHours, maxRetryAttempts }: UpdateOptions['rollbackRetryOptions'],
) {
  const rollback = read().rollbacks[label];
  return !rollback || (rollback.times <= maxRetryAttempts && Date.now() - rollback.at >= delayInHours * HOUR);
}

function installInBackground(update: Update, seconds: number): void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  document.addEventListener('visibilitychange', () => {
    clearTimeout(timer);
    if (document.visibilityState === 'hidden') timer = setTimeout(install, seconds * 1000, update);
  });
}

/** A page always has the newest scripts, so the sandbox simulates updates. */
export const ScriptUpdates = {
  /** The running update; missing while the scripts are those of the build. */
  running: runningLabel,
  async notifyAppReady(): Promise<void> {
    const { running } = read();
    if (running?.isBroken) return AppProcess.restart();
    write({ isConfirmed: true });
    if (!running) return;
    await fetch(`${SERVICE}/ready`, { method: 'POST', body: JSON.stringify({ label: running.label }) });
  },
  async sync(options: UpdateOptions): Promise<void> {
    // A concept without a key never gets updates.
    if (!options.deploymentKey) return;
    const running = read().running?.label ?? '';
    const query = new URLSearchParams({ deploymentKey: options.deploymentKey, running });
    const answer = await fetch(`${SERVICE}/check?${query}`);
    const { update } = answer.ok ? ((await answer.json()) as { update?: Update }) : {};
    if (!update || !mayTry(update, options.rollbackRetryOptions)) return;
    if (update.isMandatory) install(update);
    else installInBackground(update, options.minimumBackgroundDuration);
  },
};
