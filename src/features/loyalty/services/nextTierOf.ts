import { OvantiUserTierUtils } from '../tierLook';

/** The tier that a member's purchases lead to; empty while they only keep the present one, which the record doesn't say. */
export function nextTierOf(tier: string, next = '', activity = ''): string {
  const { getTierType } = OvantiUserTierUtils;
  const isKept = activity === 'Maintain' || activity === 'Downgrade';
  return isKept || !next || getTierType(next) === getTierType(tier) ? '' : next;
}
