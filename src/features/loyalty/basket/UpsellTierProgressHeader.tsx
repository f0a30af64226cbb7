import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { LinearGradient } from '@/components/image/LinearGradient';
import { Popover } from '@/components/modal/Popover';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { priceText } from '@/utils/priceText';
import { MemberProgress } from '../components/TierProgress';
import { TierWords } from '../components/TierWords';
import { useMembership } from '../hooks/useMembership';
import { OvantiUserTierUtils } from '../tierDesign';
import { tierEventFacts } from '../tierEventFacts';
import { type BasketWorth, basketTierSentence } from './basketTierSentence';

/** Header of the upsell page: the effect of a larger order on the member's tier. */
export function UpsellTierProgressHeader(basket: BasketWorth) {
  const { t } = useTranslation();
  const { loyalty } = useMembership();
  const [isExplaining, setExplaining] = useState(false);
  const icon = useRef<View>(null);
  const words = loyalty && basketTierSentence(loyalty, basket);
  if (!loyalty?.isLinkedToUser || !words) return null;

  const { tierStatus, pendingTranxCount } = loyalty;
  const colour = OvantiUserTierUtils.getTierInk(tierStatus);
  const explain = () => {
    AnalyticsServiceHelper.trackGa4CustomEvent('upsell_popup_clicked', {
      ...tierEventFacts('user_id'),
      basket_value: basket.worth,
      upsell_type: pendingTranxCount === 0 ? 'tier_upgrade' : 'tier_purchase',
      button_clicked: 'info_button',
    });
    setExplaining(true);
  };
  return (
    <LinearGradient
      colors={OvantiUserTierUtils.getTierGradient(tierStatus)}
      towards="end"
      style={styles.band}
      testID="upsellTierHeader"
    >
      <Picture source={Images.ovantiIconNew} resizeMode="contain" style={styles.coin} />
      <View style={styles.fill}>
        <View style={styles.row}>
          <View style={styles.words}>
            <TierWords {...words} colour={colour} type="medium" testID="txtUpsellTier" />
          </View>
          <View ref={icon}>
            <Touchable
              aria-label={t('myAccount:whatCounts')}
              onPress={explain}
              hitSlop={12}
              testID="btnWhatCounts"
            >
              <FontIcon name="Info-circle" size={18} color={colour} />
            </Touchable>
          </View>
        </View>
        <MemberProgress loyalty={loyalty} />
      </View>
      <Popover isVisible={isExplaining} from={icon} onRequestClose={() => setExplaining(false)}>
        <View style={styles.bubble}>
          <Text textType="bold">{t('myAccount:whatCounts')}</Text>
          <Text type="small">
            {`${t('myAccount:whatCountsText', { amount: priceText(basket.threshold ?? 0) })} ${t('myAccount:tierProgressNote')}`}
          </Text>
        </View>
      </Popover>
    </LinearGradient>
  );
}

const styles = createStyles(({ layout }) => ({
  band: { flexDirection: 'row', gap: 12, paddingHorizontal: layout.screenPadding, paddingVertical: 16 },
  coin: { width: 40, height: 40 },
  fill: { flex: 1, gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
  bubble: { gap: 4, padding: 14, maxWidth: 280 },
}));
