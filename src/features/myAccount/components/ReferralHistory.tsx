import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { type Referral, rewardText } from '@/features/session/referral/useReferral';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { ConceptUtils } from '@/utils/ConceptUtils';
import { DateUtil } from '@/utils/DateUtil';

interface Props {
  referrals: Referral[];
  total: string;
  onShowMore?: () => void;
}

const STATES: Partial<Record<string, TextKey>> = {
  completed: 'myAccount:statusCredited',
  pending: 'myAccount:statusPending',
};

/** A reward's state; empty if the back end names none. */
const stateOf = ({ incentiveStatus = '' }: Referral): string =>
  incentiveStatus.replace(/.*\./, '').toLowerCase();

/** Results of the shopper's invitations. */
export function ReferralHistory({ referrals, total, onShowMore }: Props) {
  const { t } = useTranslation();
  if (referrals.length === 0) return null;
  return (
    <View style={styles.card} testID="referralHistory">
      <Text role="heading" textType="bold">
        {t('myAccount:referralHistory')}
      </Text>
      {referrals.map((referral, place) => (
        <View key={`${referral.orderDate} ${place}`} style={styles.row}>
          <View style={styles.words}>
            <Text>{ConceptUtils.getConceptName(referral.concept)}</Text>
            <Text type="small" isQuiet>
              {DateUtil.dayMonthYear(referral.orderDate) || referral.orderDate}
            </Text>
          </View>
          <View style={styles.end}>
            <Text textType="bold" isQuiet={stateOf(referral) !== 'completed'}>
              {rewardText(referral.incentiveAmount)}
            </Text>
            <Text type="small" isQuiet>
              {stateOf(referral) && t(STATES[stateOf(referral)] ?? 'myAccount:statusCancel')}
            </Text>
          </View>
        </View>
      ))}
      {onShowMore && (
        <Button
          type="link"
          size="small"
          title={t('common:showMore')}
          onPress={onShowMore}
          testIdButton="btnMoreReferrals"
        />
      )}
      {total !== '' && (
        <View style={styles.row}>
          <Text textType="bold">{t('myAccount:totalEarned')}</Text>
          <Text textType="bold">{total}</Text>
        </View>
      )}
    </View>
  );
}

const styles = createStyles(({ card, layout }) => ({
  card: { ...card, marginHorizontal: layout.screenPadding, gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  words: { flex: 1, gap: 2 },
  end: { alignItems: 'flex-end', gap: 2 },
}));
