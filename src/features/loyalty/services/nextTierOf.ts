import { OvantiUserTierUtils } from '../tierDesign';

/**
 * The tier that a member's purchases lead to; empty if they only keep the present one. The record may name a next tier
 * even then.
 */
export function nextTierOf(tier: string, next = '', activity = ''): string {
  const { normalizeTier } = OvantiUserTierUtils;
  const isKept = activity === 'Maintain' || activity === 'Downgrade';
  return isKept || !next || normalizeTier(next) === normalizeTier(tier) ? '' : next;
}
