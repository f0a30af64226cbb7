import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import {
  GACustomDimensionKey as Key,
  GACustomDimensionValue as Value,
} from '@/utils/constants/gaCustomDimensions';

const FACTS = [
  [Key.signInType, ''],
  [Key.verifiedPhone, Value.no],
  [Key.ovantiAccount, Value.notFound],
  [Key.ovantiStatus, Value.notFound],
  [Key.ovantiLinkedStatus, Value.notLinked],
  [Key.phoneStatus, Value.notVerified],
  [Key.phoneProfile, Value.no],
  [Key.loginStatus, Value.guest],
  [Key.ovantiOkToRedeem, Value.no],
] as const;

/** Analytics facts that make the shopper a guest again. */
export const signedOutFacts = () =>
  FACTS.map(([key, value]) => AnalyticsActions.setCustomDimension({ key, value }));
