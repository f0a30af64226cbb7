import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { useBusyPress } from '@/components/button/useBusyPress';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { RetryNotice } from '@/components/state/RetryNotice';
import { Text } from '@/components/text/Text';
import type { Order } from '@/features/orders/models/Order';
import { orderRequests, type Withdrawal } from '@/features/orders/returns/orderRequests';
import type { ReturnView } from '@/features/orders/returns/ReturnView';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { openOrderedProduct } from '../../openOrderedProduct';
import { ReturnBlock } from './ReturnBlock';

interface Props {
  order: Order;
  onClose: () => void;
}

const FAILURES: Record<Exclude<Withdrawal, 'done'>, TextKey> = {
  refused: 'orderReturnRefund:returnNotCancelled',
  failed: 'common:genericError',
  unknown: 'myAccount:noAnswerYet',
};

type State = Parameters<typeof OrderSelector.orderReturns>[0];

/** All returns of an order with their progress and refund, and buttons to stop them. */
export function ReturnsSheet({ order: { code: orderId, source, site }, onClose }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const returns = useSelector((state: State) => OrderSelector.orderReturns(state, orderId));
  const [state, setState] = useState<'loading' | 'failed' | 'done'>('loading');
  const load = () => {
    setState('loading');
    const callback = ({ status }: { status: boolean }) => setState(status ? 'done' : 'failed');
    dispatch(OrderActions.getOrderReturnDetails({ orderId, callback }));
    // The order's page below shows them too.
    dispatch(OrderActions.getOrderDetails({ orderId, source }));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(load, [orderId]);
  // The shop may delete a return that was withdrawn.
  const isEmpty = returns.length === 0;
  const wasEmpty = useRef(isEmpty);
  useEffect(() => {
    if (isEmpty && !wasEmpty.current) onClose();
    wasEmpty.current = isEmpty;
  }, [isEmpty, onClose]);

  const { isBusy, onPress: withdraw } = useBusyPress(async ({ rma }: ReturnView) => {
    const outcome = await orderRequests.withdraw(orderId, rma);
    if (outcome === 'done') AlertHelper.success({ message: t('myAccount:weHaveReceivedYourCancelRequest') });
    else if (outcome) AlertHelper.error({ message: t(FAILURES[outcome]) });
  });
  const askToWithdraw = (view: ReturnView) =>
    AlertHelper.showAlert(
      t('orderReturnRefund:cancelYourReturn'),
      [
        wordList(view.items.map(({ line }) => line.productName)),
        t('orderReturnRefund:cancelReturnContext'),
      ].join('\n\n'),
      { text: t('orderReturnRefund:cancelReturn'), onPress: () => withdraw(view) },
      { text: t('common:close') },
    );

  return (
    <BottomSheetModal
      isModalVisible
      onCloseModal={onClose}
      testID="returnDetails"
      content={
        <>
          <View style={styles.head}>
            <Text role="heading" type="medium" textType="bold" style={styles.title}>
              {t('orderReturnRefund:orderReturn')}
            </Text>
            <Button type="link" title={t('common:close')} onPress={onClose} testIdButton="btnCloseReturns" />
          </View>
          <ScrollView contentContainerStyle={styles.list}>
            {returns.length === 0 && state === 'failed' && (
              <RetryNotice text={t('common:genericError')} onRetryPress={load} />
            )}
            {returns.map((one, at) => (
              <ReturnBlock
                key={one.rma || at}
                view={one}
                position={at + 1}
                count={returns.length}
                onWithdraw={() => askToWithdraw(one)}
                onItemPress={(line) => {
                  onClose();
                  openOrderedProduct(line, site);
                }}
              />
            ))}
          </ScrollView>
          <LoadingSpinner visible={isBusy || (returns.length === 0 && state === 'loading')} />
        </>
      }
    />
  );
}

const styles = createStyles(({ colors, layout }) => ({
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: layout.screenPadding },
  title: { flex: 1 },
  list: { gap: 8, paddingVertical: 8, backgroundColor: colors.screenBackgroundColor },
}));
