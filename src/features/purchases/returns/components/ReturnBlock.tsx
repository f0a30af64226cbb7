import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import type { CartLine } from '@/features/cart/models/CartLine';
import type { ReturnView } from '@/features/orders/returns/ReturnView';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { leftToRight } from '@/utils/leftToRight';
import { PickUpAddress } from './PickUpAddress';
import { RefundAmounts } from './RefundAmounts';
import { ReturnedItems } from './ReturnedItems';
import { ReturnProgress } from './ReturnProgress';

interface Props {
  view: ReturnView;
  position: number;
  count: number;
  onWithdraw: () => void;
  onItemPress: (line: CartLine) => void;
}

/** A return of an order. */
export function ReturnBlock({ view, position, count, onWithdraw, onItemPress }: Props) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const [plain, bold] = view.promise;
  const isNumbered = count > 1 || !isHybris;
  return (
    <View style={[styles.block, view.isStopped && styles.stopped]} testID={`return_${view.rma}`}>
      <View style={styles.row}>
        <View style={styles.words}>
          <Text textType="bold">
            {isNumbered
              ? t('orderReturnRefund:returnXofY', { x: position, y: count })
              : t('orderReturnRefund:returnDetails')}
          </Text>
          {view.waybill.length > 1 && (
            <Text type="small" isQuiet>
              {`${t('orderReturnRefund:returnAWB')}: ${leftToRight(view.waybill)}`}
            </Text>
          )}
        </View>
        {view.mayWithdraw && (
          <Button
            type="ghost"
            size="small"
            title={t('orderReturnRefund:cancelReturn')}
            onPress={onWithdraw}
            testIdButton="btnCancelReturn"
          />
        )}
      </View>
      {plain + bold !== '' && (
        <Text>
          {plain}
          <Text textType="bold">{bold}</Text>
        </Text>
      )}
      <ReturnProgress view={view} />
      <ReturnedItems items={view.items} onPress={onItemPress} />
      {view.hasFailed && <PickUpAddress lines={view.address} />}
      {!view.isStopped && !view.hasFailed && (
        <View style={styles.refund}>
          <Touchable
            onPress={() => setOpen(!isOpen)}
            aria-expanded={isOpen}
            style={styles.row}
            testID="btnRefundDetails"
          >
            <Text textType="bold" style={styles.words}>
              {t('orderReturnRefund:refundDetails')}
            </Text>
            <FontIcon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} color={theme.colors.gray} />
          </Touchable>
          {isOpen && <RefundAmounts view={view} />}
          {isOpen && <PickUpAddress lines={view.address} />}
        </View>
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  block: { gap: 14, padding: layout.screenPadding, backgroundColor: colors.white },
  stopped: { opacity: 0.55 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 3 },
  refund: { gap: 12, paddingTop: 14, borderTopWidth: 1, borderColor: colors.veryLightGray },
}));
