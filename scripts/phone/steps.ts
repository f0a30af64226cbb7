import { setTimeout as pause } from 'node:timers/promises';
import { findAccount } from '../../sandbox/people/accounts';
import type { Opening } from './Handset';
import type { Root } from './hostBundles';
import { SANDBOX } from './network';
import type { Target } from './screen';
import type { Phone } from './startPhone';

/** An action of the shopper, or something to wait for. */
export type Step = (phone: Phone) => Promise<void>;
/** A part of the walk: its name and its steps. */
export type Leg = [name: string, ...steps: Step[]];

export const see =
  (target: Target): Step =>
  (phone) =>
    phone.see(target);

export const hasNot =
  (unwanted: Target): Step =>
  async ({ app }) => {
    if (app.screen.has(unwanted)) throw new Error(`There is ${unwanted}, which this phone cannot do`);
  };

export const press =
  (target: Target): Step =>
  (phone) =>
    phone.press(target);

export const fill =
  (field: Target, text: string): Step =>
  (phone) =>
    phone.fill(field, text);

/** Swipes from the edge of the screen, which only iPhones understand. */
export const swipeBack: Step = async ({ app }) => {
  app.screen.swipeBack();
  await pause(40);
};

/** Opens a link from outside while the app is running. */
export const follow =
  (url: string): Step =>
  async ({ app }) =>
    app.emit('url', { url });

/** Lets a native view of a library send an event. */
export const signal =
  (view: RegExp, event: string, facts: object): Step =>
  (phone) =>
    phone.until(() => phone.app.screen.signal(view, event, facts), String(view));

/** Gives all permissions in the phone's settings, and returns to the app. */
export const allowInSettings: Step = async ({ app, store }) => {
  const permissions = store('permissions');
  for (const name of permissions.keys()) permissions.set(name, 'granted');
  for (const state of ['background', 'active']) app.emit('appStateDidChange', { app_state: state });
};

/** Presses any of these buttons until the goal appears. */
export const pass =
  (goal: Target, ...buttons: Target[]): Step =>
  (phone) =>
    phone.until(() => {
      const { screen } = phone.app;
      if (screen.has(goal)) return true;
      // The question about notifications may appear at any time.
      for (const button of ['btnDenyPush', ...buttons]) screen.press(button);
      return false;
    }, String(goal));

/** Expects the root that serves the shopper's country, in the direction of the shopper's language. */
export const shopIn =
  (root: Root, language: string): Step =>
  async ({ app, bundle }) => {
    if (bundle.root !== root) throw new Error(`The host has started ${bundle.root}`);
    if (app.isRTL !== (language === 'ar'))
      throw new Error(`The layout does not fit the language "${language}"`);
  };

/** Lets the Hybris back end refuse the country, which the other root then serves. */
export const refuseCountry: Step = async (phone) => {
  phone.sandbox.shared.settingsOf('commerce').switches.refuseCountry = 'on';
  phone.open();
  await phone.until(() => phone.bundle.root === 'broadleaf', 'start of the other root');
};

/** Lets the shop correct an address, in more lines than its card can show at once. */
export const correctAddress =
  (email: string): Step =>
  async ({ sandbox }) => {
    const [address] = findAccount(sandbox.shared, email)!.addresses;
    address.suggestion = {
      line1: 'Villa 2, Building 3450, '.repeat(4),
      line2: 'Entrance behind the garden, '.repeat(4),
    };
  };

/** Expects that the bar below a product's pictures goes where the shopper goes. */
export const turnPictures: Step = async ({ app, until }) => {
  let shift: number | undefined;
  await until(() => {
    shift = app.screen.showLastPicture();
    return shift !== undefined;
  }, 'bar below the pictures');
  if (Math.sign(shift!) !== (app.isRTL ? -1 : 1))
    throw new Error(`The bar below the pictures moves by ${shift}`);
};

/** Expects that the app has called a host module, such as "CrashReporter.recordTouch" with "btnContinue". */
export const report =
  (event: string, fact?: string): Step =>
  (phone) =>
    phone.until(
      () => phone.reports.some(([name, first]) => name === event && first === fact),
      [event, fact].join(' '),
    );

/** Expects a request with this header. */
export const send =
  (header: string, value: string): Step =>
  (phone) =>
    phone.until(
      () => phone.network.log.some(({ call }) => call.headers?.[header] === value),
      `call with ${header}: ${value}`,
    );

/** Folds or unfolds the phone, and waits for the new layout. Covered buttons are reported after the step. */
export const resize =
  (size: { width: number; height: number }): Step =>
  async ({ app, until }) => {
    app.resize(size);
    await pause(100);
    await until(() => app.screen.covered().length === 0, 'page that fits').catch(() => {});
  };

/** Creates a new activity for the running scripts, as Android does after a change of the text size. */
export const showAgain: Step = async ({ app, until }) => {
  app.hide();
  await until(() => app.screen.texts().length === 0, 'empty screen');
  app.show();
};

/** Ends the processes of all web pages, as phones do when they need memory. */
export const endPages: Step = async ({ app }) => app.endPages();

/** Approves the payment in the bank's app, which informs the shop. */
export const agreeInBankApp: Step = async ({ app, network }) => {
  const page = app.screen.visibleViews().find(({ name }) => name === 'RNCWebView');
  const [, path] = /\w+:\/\/[^/"]+(\/pages\/\w+\/[\w-]+)/.exec(JSON.stringify(page?.props.newSource)) ?? [];
  const { status } = await network.exchange({
    method: 'POST',
    url: `${SANDBOX}${path}`,
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: 'answer=approve',
  });
  if (status >= 400) throw new Error(`The bank answers ${status}`);
};

/** Chooses the language in another app of the group, which shares its choice on an iPhone. */
export const chooseElsewhere =
  (language: string): Step =>
  async ({ store, build }) => {
    const shared = store(build.APP_GROUPS);
    shared.set('locale', JSON.stringify({ ...JSON.parse(String(shared.get('locale'))), language }));
    shared.set('user_selected_language', language);
  };

/**
 * Brings back the direction of the other language. Android stores a change in the background, and loses it if a restart
 * comes first.
 */
export const loseDirection: Step = async ({ app, store }) => void store('system').set('forceRTL', !app.isRTL);

/** Ends the app and starts it again. */
export const startAgain =
  (by?: Opening): Step =>
  async (phone) => {
    const before = phone.app;
    phone.open(by);
    await phone.until(() => phone.app !== before, 'second start');
  };
