import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Order } from '@/features/orders/models/Order';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateToLoyaltyScreen } from '@/navigation/memberScreens';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { pointsValues } from '@/utils/pointsValues';
import { useMembership } from '../hooks/useMembership';

/** Points for the order, with a link to all points. */
export function EarnedPoints({ order }: { order: Order }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isMember = useMembership().loyalty?.isLinkedToUser === true;
  const { totalLoyaltyPoints: points, isOfGiftCards } = order;
  const isDue = isHybris ? isMember && points > 0 : !isOfGiftCards && !ConfigHelper.isConceptVoltari();
  if (!isDue) return null;
  const sign = LocaleService.current().isRegionGCC ? Images.ovantiIconNew : Images.varnelRewardsIcon;
  return (
    <Card testID="earnedPoints">
      {isMember && points > 0 && (
        <View style={styles.row}>
          <Picture source={sign} resizeMode="contain" style={styles.coin} testID="icoOvanti" />
          <Text style={styles.fill}>
            {t('myAccount:yourOrderWillEarnYouOvantiPoints', pointsValues(points))}
          </Text>
        </View>
      )}
      <Button
        type="ghost"
        size="small"
        title={t('myAccount:viewMyAccount')}
        onPress={() => navigateToLoyaltyScreen(navigation)}
        testIdButton="btnCheckLoyaltyAccountNow"
        testIdTitle="txtCheckLoyaltyAccountNow"
      />
    </Card>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  coin: { width: 28, height: 28 },
  fill: { flex: 1 },
}));
