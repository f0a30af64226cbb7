import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import { isLinkImpossible } from '@/features/loyalty/services/linkFailures';
import { type CashbackState, cashbackState, readCashback } from '@/features/orders/cashback/readCashback';
import type { Order } from '@/features/orders/models/Order';
import { ReturnService } from '@/features/orders/returns/ReturnService';
import { OvantiPayWalletActivateModal } from '@/features/ovantiPay/activation/OvantiPayWalletActivateModal';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { priceText } from '@/utils/priceText';
import { ContactLink } from './ContactLink';

const TEXTS: Record<CashbackState, [title: TextKey, text: TextKey]> = {
  pending: ['orderReturnRefund:cashbackPending', 'orderReturnRefund:cashbackPendingText'],
  credited: ['orderReturnRefund:cashbackCredited', 'orderReturnRefund:cashbackCreditedText'],
  failed: ['orderReturnRefund:cashbackFailed', 'orderReturnRefund:cashbackFailedText'],
};

/** State of an order's cashback, with the shopper's next step. Waits until the membership is known. */
export function OrderCashback({ order }: { order: Order }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { loyalty } = useMembership();
  // Hybris sends it with the order, Broadleaf on request.
  const { data } = usePageData(
    async (code) => (order.source ? undefined : ReturnService.getCashback(code)),
    order.code,
  );
  const cashback = readCashback(data?.cashbackInfo ?? order.cashbackInfo);
  const [isActivating, setActivating] = useState(false);
  const state = cashbackState(cashback?.statusCode);
  if (!cashback || !loyalty) return null;
  if (!state) return <View testID="CashbackContainer" />;
  const [title, usualText] = TEXTS[state];
  // Gift cards have no return period.
  const text =
    state === 'pending' && order.isOfGiftCards ? 'ovantiPayWallet:cashbackWillBeCredit' : usualText;

  const cannotLink = isLinkImpossible(loyalty.memberLinkingStatus);
  const canActivate = !cannotLink && !loyalty.isLinkedToUser;
  const isFailed = state === 'failed';
  return (
    <Card>
      <View style={styles.block} testID="CashbackContainer">
        <View style={styles.row}>
          <FontIcon
            name={isFailed ? 'cancel' : 'tick'}
            size={18}
            color={isFailed ? theme.colors.errorRed : theme.colors.emerald}
          />
          <Text textType="bold" style={styles.title}>
            {t(title)}
          </Text>
          <Text textType="bold">{priceText(cashback.amount)}</Text>
        </View>
        <Text type="small" isQuiet>
          {t(canActivate && !isFailed ? 'orderReturnRefund:cashbackForWallet' : text)}
        </Text>
        {cannotLink && !loyalty.isAccountCreationInProgress && (
          <ContactLink title={t('myAccount:contactUs')} testID="btnCashback" />
        )}
        {!cannotLink && (
          <Button
            type="link"
            size="small"
            title={t(canActivate ? 'ovantiPayWallet:activateCTA' : 'ovantiPayWallet:viewWallet')}
            containerStyle={styles.link}
            onPress={() => (canActivate ? setActivating(true) : navigation.navigate('ovantiPayWalletScreen'))}
            testIdButton="btnCashback"
          />
        )}
      </View>
      <OvantiPayWalletActivateModal isVisible={isActivating} onDismiss={() => setActivating(false)} />
    </Card>
  );
}

const styles = createStyles(() => ({
  block: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
  link: { alignSelf: 'flex-start', paddingHorizontal: 0 },
}));
