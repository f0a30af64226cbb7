import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Barcode } from '@/components/image/Barcode';
import { LinearGradient } from '@/components/image/LinearGradient';
import { OnwardSign } from '@/components/list/OnwardSign';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import type { Loyalty } from '@/models/Loyalty';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { DateFormats } from '@/utils/DateFormats';
import { DateUtil } from '@/utils/DateUtil';
import { groupThousands } from '@/utils/money';
import { priceText } from '@/utils/priceText';
import { tierSentence } from '../services/tierSentence';
import { OvantiUserTierUtils, tierTitle } from '../tierDesign';
import { MemberProgress } from './TierProgress';
import { TierWords } from './TierWords';

interface Props {
  loyalty: Loyalty;
  onPress?: () => void;
}

/** The member's card: points and their value, barcode, and progress to the next tier. What isn't known is left out. */
export function MemberCard({ loyalty, onPress }: Props) {
  const { t } = useTranslation();
  const { tierStatus, pointsAvailable, cardNumber, isCBCCUser } = loyalty;
  const tier = ConfigHelper.shouldEnableOvantiTierChanges() && loyalty.isTierBenefitEnabled ? tierStatus : '';
  const colour = { color: OvantiUserTierUtils.getTierInk(tier) };
  const worth = (pointsAvailable ?? 0) * loyalty.pointWorth;
  const hasEnd = !isCBCCUser && !OvantiUserTierUtils.isEntryTier(tier);
  const expiryText = hasEnd
    ? DateUtil.convertDateWithLocale(loyalty.tierExpiryDate, DateFormats.MMMYYYY)
    : '';
  const sentence = tierSentence(loyalty);
  return (
    <LinearGradient
      colors={OvantiUserTierUtils.getTierGradient(tier)}
      towards="end"
      style={[styles.card, { borderColor: OvantiUserTierUtils.getTierBorderColor(tier) }]}
      testID="memberCard"
    >
      <Touchable onPress={onPress} style={styles.top} testID="btnMemberCard">
        <View style={styles.fill}>
          <Text type="small" style={colour}>
            {t('screenTitle:ovanti')}
          </Text>
          {pointsAvailable !== undefined && (
            <View style={styles.row}>
              <Text type="extraLarge" textType="bold" style={colour} testID="txtPoints">
                {groupThousands(String(pointsAvailable))}
              </Text>
              <Text textType="bold" style={colour}>
                {t('checkOut:ovantis', { count: pointsAvailable })}
              </Text>
            </View>
          )}
          {worth > 0 && (
            <Text type="small" style={colour} testID="txtPointsWorth">
              {t('myAccount:pointsWorth', { amount: priceText(worth) })}
            </Text>
          )}
        </View>
        <Picture source={Images.ovantiIconNew} resizeMode="contain" style={styles.coin} />
      </Touchable>
      {cardNumber !== '' && <Barcode code={cardNumber} isOnCard testID="memberBarcode" />}
      {tier !== '' && (
        <Touchable onPress={onPress} style={styles.tier} testID="btnTierDetails">
          <View style={styles.row}>
            <Text textType="bold" style={[colour, styles.title]} testID="txtTier">
              {tierTitle(tier)}
            </Text>
            {expiryText !== '' && (
              <Text type="small" style={colour}>
                {`${t('myAccount:till')} ${expiryText}`}
              </Text>
            )}
            {onPress && (
              <View style={styles.end}>
                <Text type="small" textType="bold" style={colour}>
                  {t('myAccount:details')}
                </Text>
                <OnwardSign size={14} color={colour.color} />
              </View>
            )}
          </View>
          <MemberProgress loyalty={loyalty} />
          {sentence && (
            <TierWords {...sentence} colour={colour.color} type="small" testID="txtTierSentence" />
          )}
        </Touchable>
      )}
    </LinearGradient>
  );
}

const styles = createStyles(() => ({
  card: { borderRadius: 16, borderWidth: 1, padding: 16, gap: 14 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap', gap: 6 },
  title: { flexShrink: 1 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 2, marginStart: 'auto' },
  coin: { width: 40, height: 40 },
  tier: { gap: 8 },
}));
