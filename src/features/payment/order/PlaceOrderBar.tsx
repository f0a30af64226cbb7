import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Touchable } from '@/components/button/Touchable';
import { type EmiPlan, planText } from '@/components/payment/EmiPlansView';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { AmountBar } from '@/components/toolbar/AmountBar';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { isCashWay, wayCodes } from '@/features/orders/waysToPay';
import { useTranslation } from '@/i18n/useTranslation';
import { useParams } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { lessText } from '@/utils/priceText';

const { submitButton, submitCashButton, buyNowButton, buyNowCashButton } = ExperimentSelector;

interface Props {
  total: number;
  /** Monthly plan for paying the card's bank back. */
  plan?: EmiPlan;
  wayCode: string;
  /** True while new amounts are loading. Nothing can be paid meanwhile. */
  isChanging: boolean;
  isBusy: boolean;
  onPress: () => void;
  /** Opens the order summary. */
  onSummaryPress?: () => void;
  /** Amount that points pay. */
  pointsUsed?: number;
}

/** The bottom bar with the amount and the button that pays. */
export function PlaceOrderBar({
  total,
  plan,
  wayCode,
  isChanging,
  isBusy,
  onPress,
  onSummaryPress,
  pointsUsed = 0,
}: Props) {
  const { t } = useTranslation();
  const { isFromBasket = true, fromGiftCard } = useParams<'payment'>();
  const isApplePay = total > 0 && wayCode === wayCodes.APPLEPAY;
  const isPaidLater = total <= 0 || isCashWay(wayCode);
  const looks = isPaidLater ? [submitCashButton, buyNowCashButton] : [submitButton, buyNowButton];
  const design = useSelector(looks[isFromBasket ? 0 : 1]);
  const title = isPaidLater ? t('checkOut:PlaceYourOrder') : t('checkOut:payNow');
  return (
    <View>
      {onSummaryPress && (
        <Touchable
          aria-label={t('checkOut:showOrderSummary')}
          onPress={onSummaryPress}
          style={styles.summary}
          testID="btnShowOrderSummary"
        >
          <Text textType="medium">{t('checkOut:showOrderSummary')}</Text>
          <FontIcon name="chevron-down" size={14} />
          {pointsUsed > 0 && (
            <Text type="small" style={styles.points}>
              {`${t('checkOut:ovantisTitle')} ${lessText(pointsUsed)}`}
            </Text>
          )}
        </Touchable>
      )}
      <AmountBar
        amount={total}
        note={plan && planText(plan)}
        isChanging={isChanging}
        isWithoutVat={fromGiftCard}
        title={isApplePay ? t('checkOut:applePay') : title}
        design={isApplePay ? undefined : design}
        icon={isPaidLater || isApplePay ? undefined : 'secure-lock'}
        iconSize={18}
        image={isApplePay ? Images.appleButtonIcon : undefined}
        disabled={isChanging}
        isBusy={isBusy}
        onPress={onPress}
        testID="placeOrderBar"
        testIdAmount="txtAmountToPay"
        testIdButton={isApplePay ? 'btnApplePay' : 'btnPlaceYourOrder'}
        testIdTitle="txtPlaceYourOrderText"
      />
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: layout.screenPadding,
    borderTopWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  points: { marginStart: 'auto', color: colors.green },
}));
