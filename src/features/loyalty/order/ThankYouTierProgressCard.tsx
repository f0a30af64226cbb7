import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { LinearGradient } from '@/components/image/LinearGradient';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateToLoyaltyScreen } from '@/navigation/memberScreens';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { pointsValues } from '@/utils/pointsValues';
import { PointsOwner } from '../components/PointsOwner';
import { TierProgress } from '../components/TierProgress';
import { TierWords } from '../components/TierWords';
import { useTierBenefits } from '../hooks/useTierBenefits';
import { OvantiUserTierUtils } from '../tierDesign';
import type { MembershipAfterOrder } from './MembershipAfterOrderTypes';
import { tierTextsAfterOrder } from './tierTextsAfterOrder';

/** Points that an order brought a member, and the distance to the next tier. */
export function ThankYouTierProgressCard({ afterOrder }: { afterOrder: MembershipAfterOrder }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const benefitsOf = useTierBenefits();
  const { tier, points, bonus, isQualifying, isCardHolder } = afterOrder;
  const { title, lead, outlook } = tierTextsAfterOrder(afterOrder, benefitsOf);
  const colour = OvantiUserTierUtils.getTierInk(tier);
  return (
    <Card testID="tierOrderCard">
      <View style={styles.row}>
        <Picture source={Images.ovantiIconNew} resizeMode="contain" style={styles.coin} />
        <View style={styles.fill}>
          <Text type="small" isQuiet>
            {t('myAccount:orderEarned')}
          </Text>
          <Text type="medium" textType="bold" testID="txtOrderPoints">
            {t('checkOut:ovantiPointsText', pointsValues(points))}
            {bonus > 0 && (
              <Text style={styles.bonus}>{` ${t('myAccount:bonusPoints', pointsValues(bonus))}`}</Text>
            )}
          </Text>
          <PointsOwner />
        </View>
      </View>
      <LinearGradient colors={OvantiUserTierUtils.getTierGradient(tier)} towards="end" style={styles.tier}>
        <Text role="heading" type="medium" textType="bold" style={{ color: colour }} testID="txtTierTitle">
          {title}
        </Text>
        {lead && <TierWords {...lead} colour={colour} />}
        {!isCardHolder && (
          <TierProgress
            userTier={tier}
            madeCount={afterOrder.processed}
            missingCount={afterOrder.pending}
            nextTier={afterOrder.nextTier}
          />
        )}
        {outlook && <TierWords {...outlook} colour={colour} />}
      </LinearGradient>
      <Button
        type={isQualifying ? 'filled' : 'ghost'}
        title={t('myAccount:viewMyAccount')}
        onPress={() => navigateToLoyaltyScreen(navigation)}
        testIdButton="btnViewMembership"
      />
      {isQualifying && !isCardHolder && (
        <Text type="small" isQuiet>
          {t('myAccount:tierProgressNote')}
        </Text>
      )}
    </Card>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', gap: 12 },
  coin: { width: 40, height: 40 },
  fill: { flex: 1, gap: 2 },
  bonus: { color: colors.emerald },
  tier: { gap: 10, padding: 16, borderRadius: 14 },
}));
