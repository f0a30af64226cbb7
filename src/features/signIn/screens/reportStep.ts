import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { type SignInKind, SignInType } from '@/features/session/AuthConstants';
import {
  GACustomDimensionKey as Key,
  GACustomDimensionValue as Value,
} from '@/utils/constants/gaCustomDimensions';
import { GAEvents } from '@/utils/constants/gaEvents';

const KEYS = {
  signIn: { touchpoint: Key.signInTouchpoint, method: Key.signInMethod },
  signUp: { touchpoint: Key.signUpTouchpoint, method: Key.signUpMethod },
} as const;

const METHODS = {
  [SignInType.email]: Value.email,
  [SignInType.facebook]: Value.fb,
  [SignInType.apple]: Value.apple,
} as const;

export type Entry = keyof typeof KEYS;

/** Place and method of the sign-in, for later events. */
export function setEntryDimensions(entry: Entry, isFromBasket: boolean, type?: SignInKind): void {
  const { touchpoint, method } = KEYS[entry];
  const value = isFromBasket ? Value.checkout : Value.nonCheckout;
  AnalyticsServiceHelper.setCustomDimension({ key: touchpoint, value });
  if (type) AnalyticsServiceHelper.setCustomDimension({ key: method, value: METHODS[type] });
}

/** Reports a step of a sign-in or sign-up. */
export function reportStep(
  entry: Entry,
  isFromBasket: boolean,
  { type, action, label }: { type?: SignInKind; action: string; label: string },
): void {
  setEntryDimensions(entry, isFromBasket, type);
  report(GAEvents[entry], action, label);
}
