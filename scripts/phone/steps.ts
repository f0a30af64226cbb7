import type { Opening } from './Handset';
import type { Wanted } from './screen';
import type { Phone } from './startPhone';

/** An action of the shopper, or something to wait for. */
export type Step = (phone: Phone) => Promise<void>;
/** A part of the way by name, with its steps. */
export type Leg = [name: string, ...steps: Step[]];

export const see =
  (wanted: Wanted): Step =>
  (phone) =>
    phone.see(wanted);

export const hasNot =
  (unwanted: Wanted): Step =>
  async ({ app }) => {
    if (app.screen.has(unwanted)) throw new Error(`There is ${unwanted}, which this phone cannot do`);
  };

export const press =
  (wanted: Wanted): Step =>
  (phone) =>
    phone.press(wanted);

export const fill =
  (field: Wanted, text: string): Step =>
  (phone) =>
    phone.fill(field, text);

/** Presses any of these buttons until the goal appears. */
export const pass =
  (goal: Wanted, ...buttons: Wanted[]): Step =>
  (phone) =>
    phone.until(() => {
      const { screen } = phone.app;
      if (screen.has(goal)) return true;
      // The invitation to messages comes at any time.
      for (const button of ['btnDenyPush', ...buttons]) screen.press(button);
      return false;
    }, String(goal));

/** Expects a report of the app to its host, such as "CrashReporter.recordTouch", "btnContinue". */
export const report =
  (event: string, fact: string): Step =>
  (phone) =>
    phone.until(
      () => phone.told.some(([name, first]) => name === event && first === fact),
      `${event} ${fact}`,
    );

/** A call has carried this header. */
export const send =
  (header: string, value: string): Step =>
  (phone) =>
    phone.until(
      () => phone.network.log.some(({ call }) => call.headers?.[header] === value),
      `call with ${header}: ${value}`,
    );

/** Ends the app and starts it again. */
export const startAgain =
  (by?: Opening): Step =>
  async (phone) => {
    const before = phone.app;
    phone.open(by);
    await phone.until(() => phone.app !== before, 'second start');
  };
