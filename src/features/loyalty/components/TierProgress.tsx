import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { ReadAsOne } from '@/components/wrappers/ReadAsOne';
import { useTranslation } from '@/i18n/useTranslation';
import type { Loyalty } from '@/models/Loyalty';
import { createStyles } from '@/theme/createStyles';
import { nextTierOf } from '../services/nextTierOf';
import { OvantiUserTierUtils } from '../tierDesign';

interface Props {
  userTier: string;
  /** Qualifying purchases. */
  madeCount: number;
  missingCount: number;
  /** Empty when the member can only keep or lose the present tier. */
  nextTier: string;
  isCbccUser?: boolean;
}

const MAX_STEPS = 8;

/** Progress to the next tier, from the member's record, if that has it. */
export const MemberProgress = ({
  loyalty,
  userTier = loyalty.tierStatus,
}: {
  loyalty: Loyalty;
  /** The tier that colours the bars, if it isn't the member's. */
  userTier?: string;
}) => {
  const { processedTranxCount, pendingTranxCount } = loyalty;
  if (processedTranxCount === undefined || pendingTranxCount === undefined) return null;
  return (
    <TierProgress
      userTier={userTier}
      madeCount={processedTranxCount}
      missingCount={pendingTranxCount}
      nextTier={nextTierOf(loyalty.tierStatus, loyalty.nextTierName, loyalty.tierActivity)}
      isCbccUser={loyalty.isCBCCUser}
    />
  );
};

/** One bar for each qualifying purchase, filled once the purchase is made. */
export function TierProgress({ userTier, madeCount, missingCount, nextTier, isCbccUser = false }: Props) {
  const { t } = useTranslation();
  const ink = OvantiUserTierUtils.getTierInk(userTier);
  const isFull = isCbccUser || missingCount === 0;
  const count = Math.min(MAX_STEPS, Math.max(1, madeCount + missingCount));
  const filled = isFull ? count : Math.min(madeCount, count - 1);
  return (
    <ReadAsOne
      role="progressbar"
      aria-label={t('myAccount:tierProgress', { made: madeCount, count: madeCount + missingCount })}
      style={styles.row}
      testID="tierProgress"
    >
      {Array.from({ length: count }, (_, at) => (
        <View key={at} style={[styles.step, { backgroundColor: ink, opacity: at < filled ? 1 : 0.25 }]} />
      ))}
      {nextTier !== '' && !isFull && (
        <Text type="small" textType="bold" style={{ color: ink }}>
          {t(OvantiUserTierUtils.getUserTierDisplayTextKey(nextTier))}
        </Text>
      )}
    </ReadAsOne>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  step: { flex: 1, height: 6, borderRadius: 3 },
}));
