import {
  GACustomDimensionKey as Key,
  GACustomDimensionValue as Value,
} from '@/utils/constants/gaCustomDimensions';

/** Analytics dimensions of a guest, which replace the shopper's after a sign-out. */
export const guestDimensions = [
  { key: Key.signInType, value: '' },
  { key: Key.verifiedPhone, value: Value.no },
  { key: Key.ovantiAccount, value: Value.notFound },
  { key: Key.ovantiStatus, value: Value.notFound },
  { key: Key.ovantiLinkedStatus, value: Value.notLinked },
  { key: Key.phoneStatus, value: Value.notVerified },
  { key: Key.phoneProfile, value: Value.no },
  { key: Key.loginStatus, value: Value.guest },
  { key: Key.ovantiOkToRedeem, value: Value.no },
];
