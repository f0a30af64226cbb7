import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { visitNumber } from '@/store/visitNumber';
import { createStyles } from '@/theme/createStyles';
import { ordersAwaitingCode, type UnconfirmedOrder } from './services/ordersAwaitingCode';

/** Leads a guest back to the page where the order's code is entered, because the order isn't sent without it. */
export function OrderCodeReminder() {
  const { t } = useTranslation();
  const [order, setOrder] = useState<UnconfirmedOrder>();
  const visit = useSelector(visitNumber);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the orders are deleted when a member signs out.
  useEffect(() => {
    ordersAwaitingCode.findFirst().then(setOrder);
  }, [visit]);

  return (
    order && (
      <View style={styles.strip} testID="orderCodeReminder">
        <View style={styles.words}>
          <Text textType="bold">{t('myAccount:otpTopInfoLabel')}</Text>
          <Text type="small">{t('checkOut:codGenericDeliveryInfoMessageBeforeConfirmation')}</Text>
        </View>
        <Button
          size="small"
          title={t('checkOut:enterCode')}
          onPress={() => ordersAwaitingCode.openPage(order)}
          testIdButton="btnEnterOrderCode"
        />
      </View>
    )
  );
}

const styles = createStyles(({ colors, layout }) => ({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.yellowLight,
  },
  words: { flex: 1 },
}));
