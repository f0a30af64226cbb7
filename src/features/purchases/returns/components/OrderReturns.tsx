import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Order } from '@/features/orders/models/Order';
import { openLines, type ReturnMode } from '@/features/orders/returns/openLines';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { RouteNames } from '@/navigation/RouteNames';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { CancelReturnParams } from '../screens/CancelReturnOrderScreen';
import { OrderReturnRefundModal } from './OrderReturnRefundModal';

const BUTTONS: { mode: ReturnMode; title: TextKey; testID: string }[] = [
  { mode: 'cancel', title: 'myAccount:cancelAnItem', testID: 'btnCancelItems' },
  { mode: 'return', title: 'myAccount:returnAnItem', testID: 'btnReturnItems' },
];

const hasReturns = ({ countOfReturnRequests }: Order): boolean =>
  countOfReturnRequests > 0 && ConfigHelper.getNewReturnFlowEnabled();

export const isReturnable = (order: Order): boolean =>
  hasReturns(order) || BUTTONS.some(({ mode }) => openLines(order, mode).length > 0);

/** What can be cancelled or returned of an order, and what has been returned. */
export function OrderReturns({ order }: { order: Order }) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const [isOpen, setOpen] = useState(false);
  const buttons = BUTTONS.filter(({ mode }) => openLines(order, mode).length > 0);
  const open = (currentMode: ReturnMode) =>
    navigate(RouteNames.cancelReturnOrderScreen, {
      orderId: order.code,
      currentMode,
    } satisfies CancelReturnParams);
  return (
    <Card testID="orderReturns">
      {hasReturns(order) && (
        <View style={styles.row}>
          <FontIcon name="delivery" size={22} color={theme.colors.gray} />
          <Text style={styles.words}>
            {t('orderReturnRefund:returnedItem', { count: order.countOfReturnRequests })}
          </Text>
          <Button
            type="link"
            title={t('myAccount:viewReturnRefund')}
            textClassName="checkout:ctaText"
            onPress={() => setOpen(true)}
            testIdButton="btnViewReturnRefund"
          />
        </View>
      )}
      {buttons.length > 0 && (
        <View style={styles.row}>
          {buttons.map(({ mode, title, testID }) => (
            <Button
              key={mode}
              type="ghost"
              size="small"
              title={t(title)}
              viewClassName="checkout:ctaGhost"
              textClassName="checkout:ctaText"
              containerStyle={styles.words}
              onPress={() => open(mode)}
              testIdButton={testID}
            />
          ))}
        </View>
      )}
      {isOpen && <OrderReturnRefundModal orderId={order.code} onClose={() => setOpen(false)} />}
    </Card>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
}));
