import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { paymentModes } from '@/features/orders/payment/paymentModes';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { priceText } from '@/utils/priceText';

interface Props {
  total: number;
  mode: string;
  /** Other amounts are on their way: nothing is paid before they are here. */
  isChanging: boolean;
  isBusy: boolean;
  onPress: () => void;
}

const hasVat = (): boolean =>
  isHybris ? ConfigHelper.getCountryCode() !== 'in' : ConfigHelper.isVatTerritoryEnabled();

/** Stays at the foot of the step: what is left to pay, and the press that pays it. */
export function PlaceOrderBar({ total, mode, isChanging, isBusy, onPress }: Props) {
  const { t } = useTranslation();
  const isLeft = total > 0;
  const isByPhone = isLeft && mode === paymentModes.APPLEPAY;
  const isLater = !isLeft || mode === paymentModes.COD;
  const title = isByPhone
    ? t('checkOut:applePay')
    : t(isLater ? 'checkOut:PlaceYourOrder' : 'checkOut:payNow');
  return (
    <View style={styles.bar} testID="placeOrderBar">
      <View>
        <Text type="small">
          {t('checkOut:orderTotal')}
          {hasVat() && <Text type="smaller" style={styles.quiet}>{` ${t('checkOut:includingVAT')}`}</Text>}
        </Text>
        <Text type="large" textType="bold" style={isChanging && styles.changing} testID="txtAmountToPay">
          {priceText(total)}
        </Text>
      </View>
      <Button
        title={title}
        icon={isLater || isByPhone ? undefined : 'secure-lock'}
        iconSize={18}
        image={isByPhone ? Images.appleButtonIcon : undefined}
        viewClassName="checkout:ctaButton"
        disabled={isChanging}
        isBusy={isBusy}
        onPress={onPress}
        containerStyle={styles.button}
        testIdButton={isByPhone ? 'btnApplePay' : 'btnPlaceYourOrder'}
        testIdTitle="txtPlaceYourOrderText"
      />
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 10,
    paddingHorizontal: layout.screenPadding,
    borderTopWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  quiet: { color: colors.gray },
  changing: { opacity: 0.4 },
  button: { flex: 1, height: 48 },
}));
