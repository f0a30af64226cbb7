import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { TitledSheet } from '@/components/modal/TitledSheet';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { Text } from '@/components/text/Text';
import { commonOption, REFUND_ANYWHERE, REFUND_TO_WALLET } from '@/features/orders/returns/RefundDestination';
import { sourceRefundLabel } from '@/features/orders/waysToPay';
import { OvantiPayWalletActivateModal } from '@/features/ovantiPay/activation/OvantiPayWalletActivateModal';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useParams } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import { RefundDestinationOvantiPay } from '../components/RefundDestinationOvantiPay';
import { RefundNotes } from '../components/RefundNotes';
import { RefundTile } from '../components/RefundTile';
import { type RefundParams, useRefundChoice } from '../useRefundChoice';

const WHY_OVANTI_PAY = [
  'checkOut:quickestRefundWay',
  'ovantiPayWallet:expiryInfoPoint1',
  'ovantiPayWallet:onlineInstoreDesc',
] as const;

function RefundChoice(params: RefundParams) {
  const { t } = useTranslation();
  const choice = useRefundChoice(params);
  const { details, hasFailed, isLookingUp, reloadOptions, state, source, mode, chooseMode, isBusy } = choice;
  const [isExplained, setExplained] = useState(false);
  const hasOptions = details !== undefined && details.refundOptions.length > 0;
  const isWallet = mode === REFUND_TO_WALLET;
  const totalRefund = details && commonOption(details).totalRefund;
  return (
    <>
      <StateAwareComponent
        loading={!details || isLookingUp}
        error={hasFailed ? t('common:genericError') : ''}
        onErrorPress={reloadOptions}
        renderComponent={
          details && (
            <>
              <ScrollView contentContainerStyle={styles.content} testID="refundDestinationSelectionScreen">
                <Text role="heading" type="large" textType="bold">
                  {t('checkOut:whereReceiveMoney')}
                </Text>
                <View role="radiogroup" style={styles.list}>
                  {choice.isWalletOffered && (
                    <RefundDestinationOvantiPay
                      state={state}
                      isOvantiPayUser={details.ovantiUser}
                      isSelected={isWallet}
                      onSelect={() => chooseMode(REFUND_TO_WALLET)}
                      onPressWhyOvantiPay={() => setExplained(true)}
                    />
                  )}
                  {source && (
                    <RefundTile
                      title={t(sourceRefundLabel(source.mode))}
                      isSelected={mode === source.mode}
                      onSelect={() => chooseMode(source.mode)}
                      testID="refundDestinationSource"
                    >
                      <Text type="small" isQuiet>
                        {t('checkOut:sourceRefundTime')}
                      </Text>
                    </RefundTile>
                  )}
                  {choice.hasCredit && (
                    <RefundTile
                      title={t('orderReturnRefund:toMyCredit')}
                      isSelected={mode === REFUND_ANYWHERE}
                      onSelect={() => chooseMode(REFUND_ANYWHERE)}
                      testID="refundDestinationCredit"
                    >
                      <Text type="small" isQuiet>
                        {t('checkOut:creditRefundUse')}
                      </Text>
                    </RefundTile>
                  )}
                </View>
                {hasOptions && <RefundNotes option={commonOption(details)} />}
              </ScrollView>
              <View style={styles.bar}>
                {totalRefund !== undefined && (
                  <View style={styles.total}>
                    <Text style={styles.label}>{t('checkOut:refundAmount')}</Text>
                    <Text type="medium" textType="bold" testID="txtRefundAmount">
                      {priceText(totalRefund)}
                    </Text>
                  </View>
                )}
                <Button
                  title={t(
                    isWallet && !details.ovantiUser ? 'checkOut:activateAndRefund' : 'checkOut:returnItems',
                  )}
                  disabled={mode === ''}
                  isBusy={isBusy}
                  onPress={choice.submit}
                  testIdButton="btnReturnItems"
                />
              </View>
              <TitledSheet
                isVisible={isExplained}
                title={t('checkOut:whyOvantiPay')}
                onClose={() => setExplained(false)}
                testID="whyOvantiPay"
              >
                <Text>{WHY_OVANTI_PAY.map((reason) => t(reason)).join(' ')}</Text>
              </TitledSheet>
            </>
          )
        }
      />
      {/* Outside the loading state, because looking up the number that was verified in it would unmount it. */}
      <OvantiPayWalletActivateModal {...choice.activation} />
    </>
  );
}

/** Asks for the destination of the refund, then sends the return. */
export function RefundDestinationSelectionScreen() {
  const { t } = useTranslation();
  const { request, options } = useParams<'refundDestinationSelectionScreen'>();
  return (
    <ToolbarPage title={t('checkOut:refundDestinationTitle')}>
      {request && options && <RefundChoice request={request} options={options} />}
    </ToolbarPage>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  content: { gap: 20, padding: layout.screenPadding },
  list: { gap: 12 },
  bar: {
    gap: 12,
    padding: layout.screenPadding,
    borderTopWidth: 1,
    borderColor: colors.veryLightGray,
  },
  total: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
}));
