import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import type { SignInType } from '@/storage/tokenStorage';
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
  email: Value.email,
  facebook: Value.fb,
  apple: Value.apple,
} as const;

export type Entry = keyof typeof KEYS;

/** Place and method of the sign-in, for later events. */
export function setEntryDimensions(entry: Entry, isFromBasket: boolean, type?: SignInType): void {
  const { touchpoint, method } = KEYS[entry];
  const value = isFromBasket ? Value.checkout : Value.nonCheckout;
  AnalyticsServiceHelper.setCustomDimension({ key: touchpoint, value });
  if (type) AnalyticsServiceHelper.setCustomDimension({ key: method, value: METHODS[type] });
}

/** Reports a step of a sign-in or sign-up. */
export function reportStep(
  entry: Entry,
  isFromBasket: boolean,
  { type, action, label }: { type?: SignInType; action: string; label: string },
): void {
  setEntryDimensions(entry, isFromBasket, type);
  report(GAEvents[entry], action, label);
}
