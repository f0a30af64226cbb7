import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { PaymentLogoStrip } from '@/components/payment/PaymentLogoStrip';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import { monthlyPaymentKind, openMonthlyPaymentPage } from '../monthlyPage';
import type { PageFacts } from '../pageFacts';

/** Buttons for buying at once or in monthly payments, and the accepted ways to pay. */
export function WaysToBuy({ page, product, variant, navigation }: PageFacts) {
  const { t } = useTranslation();
  const { emiThreshold } = variant.emiData;
  const kind = monthlyPaymentKind();
  const areWaysShown = ConfigHelper.isWaysOfPaymentModuleEnabled() || page.experiments.areWaysToPayShown;
  return (
    <View style={styles.block} testID="viwBuyNow">
      <Button
        type="ghost"
        title={t('common:buyNow')}
        disabled={page.isBusy}
        onPress={page.onBuyNowPress}
        testIdButton="btnBuyNow"
        testIdTitle="txtBuyNow"
      />
      <View style={styles.pay}>
        {areWaysShown && (
          <>
            <Text textType="bold" testID="txtWaysToPay">
              {t('checkOut:waysYouPay')}
            </Text>
            {/* Vendors with their own delivery take no cash. */}
            <PaymentLogoStrip isWithoutCash={product.isDropShip} />
          </>
        )}
        {kind && (
          <LinkText
            type="small"
            onPress={() => openMonthlyPaymentPage(navigation, emiThreshold)}
            style={styles.link}
            testID="txtInstallmentInfo"
          >
            {t('discovery:creditCardInfo', { threshold: priceText(emiThreshold) })}
          </LinkText>
        )}
      </View>
    </View>
  );
}

const styles = createStyles(() => ({
  block: { gap: 20 },
  pay: { gap: 8, alignItems: 'flex-start' },
  link: { textDecorationLine: 'underline', marginVertical: -5 },
}));
