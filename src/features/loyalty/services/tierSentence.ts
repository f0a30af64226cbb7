import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import type { Loyalty } from '@/models/Loyalty';
import { DateUtil } from '@/utils/DateUtil';
import type { TierSentence } from '../components/TierWords';
import { OvantiUserTiers, OvantiUserTierUtils } from '../tierDesign';
import { nextTierOf } from './nextTierOf';

/** Sentences about the next evaluation. The tier's name follows. */
const SENTENCES: Partial<Record<string, [dated: TextKey, plain: TextKey]>> = {
  Upgrade: ['myAccount:upgradeTierSubtext', 'myAccount:upgradeTierSubtextDetails'],
  Maintain: ['myAccount:maintainTierSubtext', 'myAccount:maintainTierSubtextDetails'],
  Downgrade: ['myAccount:maintainTierSubtext', 'myAccount:maintainTierSubtextDetails'],
};

/** Tells which tier comes next. Holders of the bank's card keep theirs. */
export function tierSentence({
  isCBCCUser,
  tierActivity,
  lastTierEvaluateDate,
  pendingTranxCount: count,
  tierForMessageDisplay,
  tierStatus,
  nextTierName,
}: Loyalty): TierSentence | undefined {
  const { t } = I18nService;
  if (isCBCCUser) return { text: t('myAccount:exclusivePermanent') };
  const keys = SENTENCES[tierActivity];
  if (!keys || count === undefined) return undefined;
  const date = DateUtil.dayMonthYear(lastTierEvaluateDate);
  const isKept = tierActivity === 'Maintain' && count === 0;
  const key = isKept ? 'myAccount:maintainSubtext' : keys[date ? 0 : 1];
  const nextTier = nextTierOf(tierStatus, nextTierName) || OvantiUserTiers.PLATINUM;
  const tier = tierForMessageDisplay || (tierActivity === 'Upgrade' ? nextTier : tierStatus);
  return {
    text: t(key, { count, pendingTransactionCount: count, date }),
    tierName: t(OvantiUserTierUtils.getUserTierDisplayTextKey(tier)),
  };
}
