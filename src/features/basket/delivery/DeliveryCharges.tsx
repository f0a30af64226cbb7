import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { FreeDeliveryWords } from '@/features/cart/components/FreeDeliveryWords';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import type { DeliveryTerms } from './DeliveryTerms';

interface Props {
  isOpen: boolean;
  terms: readonly DeliveryTerms[];
  onClose: () => void;
}

/** Delivery costs, and the amount for free delivery, by kind of goods. */
export function DeliveryCharges({ isOpen, terms, onClose }: Props) {
  const { t } = useTranslation();
  const knownTerms = terms.filter(({ isLoading }) => !isLoading);
  return (
    <BottomSheetModal
      isModalVisible={isOpen}
      onCloseModal={onClose}
      testID="deliveryCharges"
      content={
        <View style={styles.sheet}>
          <Text role="heading" type="large" textType="bold">
            {t('checkOut:shippingCharges')}
          </Text>
          {knownTerms.map(({ isForLargeItems, threshold, missingAmount, charge }) => (
            <View key={String(isForLargeItems)} style={styles.kind}>
              <View style={styles.row}>
                <Text textType="bold" style={styles.fill}>
                  {t(isForLargeItems ? 'checkOut:Concept_Delivery_Standard_1' : 'checkOut:standardDelivery')}
                </Text>
                <Text textType="bold">
                  {missingAmount === 0 || charge === 0 ? t('fodel:freeText') : charge && priceText(charge)}
                </Text>
              </View>
              {charge !== undefined && charge > 0 && threshold > 0 && (
                <Text type="small" isQuiet>
                  {t('discovery:onOrdersBelow', {
                    currentValue: priceText(charge),
                    thresholdValue: priceText(threshold),
                  })}
                </Text>
              )}
              <FreeDeliveryWords missing={missingAmount} isForLargeItems={isForLargeItems} />
            </View>
          ))}
          <Button title={t('common:done')} onPress={onClose} testIdButton="btnChargesDone" />
        </View>
      }
    />
  );
}

const styles = createStyles(({ layout }) => ({
  sheet: { gap: 20, padding: layout.screenPadding },
  kind: { gap: 6 },
  row: { flexDirection: 'row', gap: 12 },
  fill: { flex: 1 },
}));
