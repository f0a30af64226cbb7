/*
 * Sends the analytics of signing in and signing up under separate keys. `reportStep` sets the
 * dimensions before it reports the event, so the event goes out with the current place and method.
 * For `signUp` from the basket with type `email`, `sign_up_touchpoint` becomes `checkout`,
 * `sign_up_method` becomes `email`, and then `sign_up` is reported.
 */
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import type { SignInType } from '@/storage/tokenStorage';

const KEYS = {
  signIn: { event: 'sign_in', touchpoint: 'sign_in_touchpoint', method: 'sign_in_method' },
  signUp: { event: 'sign_up', touchpoint: 'sign_up_touchpoint', method: 'sign_up_method' },
} as const;

/**
 * Follows the keys of the table, so a new entry there extends the type as well.
 */
export type Entry = keyof typeof KEYS;

/** Place and method of the sign-in, for later events. */
export function setEntryDimensions(entry: Entry, isFromBasket: boolean, type?: SignInType): void {
  const { touchpoint, method } = KEYS[entry];
  const value = isFromBasket ? 'checkout' : 'non_checkout';
  AnalyticsServiceHelper.setCustomDimension({ key: touchpoint, value });
  // Without a type the method keeps the value it had.
  if (type) AnalyticsServiceHelper.setCustomDimension({ key: method, value: type });
}

/** Reports a step of a sign-in or sign-up. */
export function reportStep(
  entry: Entry,
  isFromBasket: boolean,
  { type, action, label }: { type?: SignInType; action: string; label: string },
): void {
  setEntryDimensions(entry, isFromBasket, type);
  report(KEYS[entry].event, action, label);
}
