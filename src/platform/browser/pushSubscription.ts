import { browserStore } from './browserStore';

const store = browserStore('push');

/** The shopper's answer to the phone's question, and whether the app has switched messages off since. */
export const pushSubscription = {
  wasAsked: (): boolean => store.get('answer') !== undefined,
  isAllowed: (): boolean => store.get('answer') === 'yes',
  answered: (isAllowed: boolean): void => store.set('answer', isAllowed ? 'yes' : 'no'),
  isOn: (): boolean => pushSubscription.isAllowed() && store.get('subscription') !== 'off',
  turn: (isOn: boolean): void => store.set('subscription', isOn ? 'on' : 'off'),
};
