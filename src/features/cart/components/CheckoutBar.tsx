import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';

interface Props {
  total: number;
  /** Where the button leads. */
  title?: string;
  isChanging: boolean;
  isReady: boolean;
  isBusy: boolean;
  onCheckoutPress: () => void;
}

const hasVat = (): boolean =>
  isHybris ? ConfigHelper.getCountryCode() !== 'in' : ConfigHelper.isVatTerritoryEnabled();

/** Stays at the foot of the basket and of each step after it: what is to be paid, and the way on. */
export function CheckoutBar({ total, title, isChanging, isReady, isBusy, onCheckoutPress }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.bar} testID="checkoutBar">
      <View>
        <Text type="small" testID="txtCheckoutTotal">
          {t('checkOut:total')}
          {hasVat() && (
            <Text type="smaller" style={styles.vat} testID="lblIncludingVAT">
              {` ${t('checkOut:includingVAT')}`}
            </Text>
          )}
        </Text>
        <Text type="large" textType="bold" style={isChanging && styles.changing} testID="txtPrice">
          {priceText(total)}
        </Text>
      </View>
      <Button
        title={title ?? t('checkOut:proceedToCheckout')}
        viewClassName="checkout:ctaButton"
        disabled={!isReady}
        isBusy={isBusy}
        onPress={onCheckoutPress}
        containerStyle={styles.button}
        testIdButton="btnProceedToCheckoutButton"
        testIdTitle="ttlProceedToCheckoutButton"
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
  vat: { color: colors.gray },
  changing: { opacity: 0.4 },
  button: { flex: 1, height: 48 },
}));
